import { onSheet } from '../library/sheet';
import { chain, identity, type Matrix, translation } from '../stage/matrix';
import type { Child } from '../stage/symbol';
import { type Blink, eye, type Lids } from './eye';

/** The drawings of one eye, each in the eye's own space. */
interface Drawn {
  brow: string;
  /** How much higher than its own space says. */
  browUp?: number;
  lids: readonly [open: string, half: string, shut: string];
  /** The skin that comes down with the lid, half and whole. Without it nothing of the eye is drawn while it is shut. */
  skin?: readonly [half: string, whole: string];
  pupil: string;
  white: string;
}

export interface Pair {
  frames: number;
  blink: Blink;
  /** How each eye's own space lies in the clip. */
  eyes: Record<string, Matrix>;
  drawn: Drawn;
  /** The eye's opening: half its width and height. */
  opening: readonly [rx: number, ry: number];
  /** Both pupils aside, in the clip. */
  gaze?: readonly [x: number, y: number];
}

const ellipse = ([a, , , d, e, f]: Matrix, [rx, ry]: Pair['opening']): string => {
  const across = Math.abs(a) * rx;
  return `M${e - across} ${f}A${across} ${d * ry} 0 0 1 ${e + across} ${f}A${across} ${d * ry} 0 0 1 ${e - across} ${f}Z`;
};

/** Both eyes of somebody in one clip. Pupils face the same way in both, whichever way the eye is drawn. */
export function pairOfEyes(name: string, { frames, blink, eyes, drawn, opening, gaze = [0, 0] }: Pair): void {
  const { brow, browUp = 0, lids, skin, pupil, white } = drawn;
  eye(name, () => {
    const layers: Record<string, Child | Lids> = {};
    for (const [side, at] of Object.entries(eyes)) {
      const put = (id: string): Child => onSheet(id, identity(), at);
      const looking: Child = {
        ...onSheet(pupil, identity(), [Math.abs(at[0]), 0, 0, at[3], at[4] + gaze[0], at[5] + gaze[1]]),
        mask: 'opening',
      };
      const whole = put(white);
      layers[`${side} brow`] = onSheet(brow, identity(), chain(at, translation(0, -browUp)));
      layers[`${side} lid`] = [put(lids[0]), put(lids[1]), put(lids[2])];
      if (skin) layers[`${side} skin`] = [null, put(skin[0]), put(skin[1])];
      layers[`${side} pupil`] = [looking, looking, null];
      layers[`${side} white`] = [whole, whole, null];
    }
    return {
      frames,
      blink,
      opening: Object.values(eyes)
        .map((at) => ellipse(at, opening))
        .join(''),
      layers,
    };
  });
}
