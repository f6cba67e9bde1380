import { symbol } from '../library';
import { onSheet } from '../library/sheet';
import { chain, identity, type Matrix, translation } from '../stage/matrix';
import type { Child } from '../stage/symbol';
import { type Blink, eye, type Lids } from './eye';

/** The same for both eyes, or one for each, drawn in the eye's own space. */
type Drawing = string | readonly [string, string];
/** Drawings by the name of the symbol that shows both eyes. */
type Named = Record<string, Drawing>;

interface Drawn {
  brow: Drawing;
  /** How much higher the brows are than on their sheet. */
  browUp?: number;
  /** Open, half shut and shut, or just open and shut. */
  lids: Named;
  lowerLids?: Named;
  /** The skin of a half shut and a shut eye. */
  skin?: readonly [half: Drawing, whole: Named];
  pupil: Drawing;
  white: Drawing | Named;
  /** A soft shade round the eye. */
  around?: Drawing;
}

interface Pair {
  frames: number;
  blink: Blink;
  /** The map from each eye's own space to the clip. */
  eyes: Record<string, Matrix>;
  drawn: Drawn;
  /** The eye's opening: half its width and height. */
  opening: readonly [rx: number, ry: number];
  /** Further clips of the same eyes, by name, with both pupils moved. */
  aside?: Record<string, Gaze>;
}

type Gaze = readonly [x: number, y: number];

const ellipse = ([a, , , d, e, f]: Matrix, [rx, ry]: Pair['opening']): string => {
  const across = Math.abs(a) * rx;
  return `M${e - across} ${f}A${across} ${d * ry} 0 0 1 ${e + across} ${f}A${across} ${d * ry} 0 0 1 ${e - across} ${f}Z`;
};

const isNamed = (drawing: Drawing | Named): drawing is Named => typeof drawing === 'object' && !('length' in drawing);

/** Makes a clip of both eyes. Pupils aren't mirrored in a mirrored eye. */
export function pairOfEyes(name: string, { frames, blink, eyes, drawn, opening, aside }: Pair): void {
  const { brow, browUp = 0, lids, lowerLids, skin, pupil, white, around } = drawn;
  const both = (part: string, drawing: Drawing | Named, place = (eye: Matrix) => eye): Record<string, Child> =>
    isNamed(drawing)
      ? { [part]: { of: Object.keys(drawing)[0] } }
      : Object.fromEntries(
          Object.entries(eyes).map(([side, eye], index) => [
            side + part,
            onSheet(typeof drawing === 'string' ? drawing : drawing[index], identity(), place(eye)),
          ]),
        );
  /** Chooses for each layer what shows as the lids go down. */
  const followLids = (layers: Record<string, Child>, shown: (layer: Child) => Lids): Record<string, Lids> =>
    Object.fromEntries(Object.entries(layers).map(([part, layer]) => [part, shown(layer)]));

  for (const drawing of [lids, lowerLids, skin?.[1], white])
    if (drawing && isNamed(drawing))
      for (const [pair, each] of Object.entries(drawing)) symbol(pair, () => ({ children: both('', each) }));
  const [open, half, shut = half] = Object.keys(lids);
  for (const [clip, [x, y]] of Object.entries<Gaze>({ [name]: [0, 0], ...aside })) {
    const looking = ([a, , , d, e, f]: Matrix): Matrix => [Math.abs(a), 0, 0, d, e + x, f + y];
    eye(clip, () => ({
      frames,
      blink,
      opening: Object.values(eyes)
        .map((eye) => ellipse(eye, opening))
        .join(''),
      layers: {
        ...both('Brow', brow, (eye) => chain(eye, translation(0, -browUp))),
        lids: [{ of: open }, { of: half }, { of: shut }],
        ...(lowerLids && both('LowerLids', lowerLids)),
        ...(skin && followLids(both('HalfSkin', skin[0]), (layer) => [null, layer, null])),
        ...(skin && followLids(both('Skin', skin[1]), (layer) => [null, null, layer])),
        ...followLids(both('Pupil', pupil, looking), (layer) => {
          const masked = { ...layer, mask: 'opening' };
          return [masked, masked, null];
        }),
        ...followLids(both('White', white), (layer) => [layer, layer, null]),
        ...(around && both('Around', around)),
      },
    }));
  }
}
