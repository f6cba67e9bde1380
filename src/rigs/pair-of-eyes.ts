import { symbol } from '../library';
import { onSheet } from '../library/sheet';
import { chain, identity, type Matrix, translation } from '../stage/matrix';
import type { Child } from '../stage/symbol';
import { type Blink, eye, type Lids } from './eye';

/** The drawings of one eye, each in the eye's own space. */
interface Drawn {
  brow: string;
  /** How much higher than its own space says. */
  browUp?: number;
  /** By the name that both together have as a symbol: open, half shut and shut, or just open and shut. */
  lids: Record<string, string>;
  /** The skin that comes down with the lid, half and whole. Without it nothing of the eye is drawn while it is shut. */
  skin?: readonly [half: string, whole: string];
  pupil: string;
  white: string;
  /** A soft shade round the eye. */
  around?: string;
}

interface Pair {
  frames: number;
  blink: Blink;
  /** How each eye's own space lies in the clip. */
  eyes: Record<string, Matrix>;
  drawn: Drawn;
  /** The eye's opening: half its width and height. */
  opening: readonly [rx: number, ry: number];
  /** The same eyes with both pupils aside, in clips of their own. */
  aside?: Record<string, Gaze>;
}

type Gaze = readonly [x: number, y: number];

const ellipse = ([a, , , d, e, f]: Matrix, [rx, ry]: Pair['opening']): string => {
  const across = Math.abs(a) * rx;
  return `M${e - across} ${f}A${across} ${d * ry} 0 0 1 ${e + across} ${f}A${across} ${d * ry} 0 0 1 ${e - across} ${f}Z`;
};

/** Both eyes of somebody in one clip. Pupils face the same way in both, whichever way the eye is drawn. */
export function pairOfEyes(name: string, { frames, blink, eyes, drawn, opening, aside }: Pair): void {
  const { brow, browUp = 0, lids, skin, pupil, white, around } = drawn;
  const both = <Part extends Child | Lids>(place: (at: Matrix) => Part, part = ''): Record<string, Part> =>
    Object.fromEntries(Object.entries(eyes).map(([side, at]) => [`${side}${part}`, place(at)]));
  const put = (id: string) => (at: Matrix) => onSheet(id, identity(), at);

  for (const [lid, id] of Object.entries(lids)) symbol(lid, () => ({ children: both(put(id)) }));
  const [open, half, shut = half] = Object.keys(lids);
  for (const [clip, [x, y]] of Object.entries<Gaze>({ [name]: [0, 0], ...aside }))
    eye(clip, () => ({
      frames,
      blink,
      opening: Object.values(eyes)
        .map((at) => ellipse(at, opening))
        .join(''),
      layers: {
        ...both((at) => onSheet(brow, identity(), chain(at, translation(0, -browUp))), 'Brow'),
        lids: [{ of: open }, { of: half }, { of: shut }],
        ...(skin && both<Lids>((at) => [null, put(skin[0])(at), put(skin[1])(at)], 'Skin')),
        ...both<Lids>((at) => {
          const space: Matrix = [Math.abs(at[0]), 0, 0, at[3], at[4] + x, at[5] + y];
          const looking: Child = { ...put(pupil)(space), mask: 'opening' };
          return [looking, looking, null];
        }, 'Pupil'),
        ...both<Lids>((at) => [put(white)(at), put(white)(at), null], 'White'),
        ...(around && both(put(around), 'Around')),
      },
    }));
}
