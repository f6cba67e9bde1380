import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';

const font = { size: 17, pitch: 21, face: "700 17px 'Baloo 2'" };

/** A speech box with what somebody says, its lines centred. `box` stretches it: 1 is about 200 units wide and 105 high. */
export function caption(
  name: string,
  lines: readonly string[],
  box: { scale: Place['scale']; mirrored?: true } = { scale: 1 },
): void {
  const [across, down] = typeof box.scale === 'number' ? [box.scale, box.scale] : (box.scale ?? [1, 1]);
  const first = -((lines.length - 1) * font.pitch) / 2 + font.size / 3 - 6 * down;
  symbol(name, {
    children: {
      words: {
        text: {
          font: font.face,
          colour: '#000033',
          align: 'center',
          lines: lines.map((text, line) => ({ text, x: 0, y: first + line * font.pitch })),
        },
      },
      box: { of: 'textbox', scale: [box.mirrored ? -across : across, down] },
    },
  });
}

/** A caption that grows out of small and clear, stays while the line is spoken, and is gone after `to`. */
export function popsIn(of: string, at: readonly [x: number, y: number], from: number, to: number, scale = 1): Child {
  const small = { x: at[0], y: at[1] + 25, scale: scale * 0.2, alpha: 0 };
  return {
    of,
    ...small,
    on: `${from}-${to}`,
    keys: { [from]: { ...small, jump: true }, [Math.min(from + 6, to)]: { at, scale, alpha: 1 } },
  };
}
