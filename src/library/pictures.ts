import sheets from './sheets.json';

/** A picture as its sheet in `art/` describes it. */
interface Picture {
  /** Its size at scale 1. The file may have more pixels, or fewer. */
  width: number;
  height: number;
  /** The part of its width that its main thing fills, as shares from the left; all of it by default. */
  filled?: readonly [from: number, to: number];
  /** The part of its own space that the picture covers. */
  box: { x: number; y: number; width: number; height: number };
  /** The joint it turns about, in its own space; its middle, if it has none. */
  pivot: { x: number; y: number };
  /** The file is mirrored left to right, and has to be placed mirrored. */
  flip: boolean;
  /** The map from its own space to the whole figure or scene on the sheet. */
  at: [a: number, b: number, c: number, d: number, e: number, f: number];
}

/** Pictures that are wider than their main thing, and the part that it fills. It keeps its size as it changes hands. */
const FILLED: Record<string, readonly [from: number, to: number]> = {
  _490: [0.1, 0.9], // a burger, on its paper
  BANGLAS12: [0.02, 0.8], // a necklace, with bangles beside it
  Bitmap49: [0.23, 0.77], // the crown of flowers, and …
  gflower: [0.02, 0.72], // … the same on its stall
  basketdrag: [0, 0.84], // a basket, with leaves that stick out
  _29: [0.16, 0.84], // a ring of flowers
  asdjasdas: [0.33, 0.67], // a row of corn and …
  dsdfh: [0.25, 0.75], // … one of tomatoes, of which the player takes a heap
};

const table: Record<string, string | undefined> = sheets;

export const pictureIds = Object.keys(sheets);
export const isPicture = (id: string): boolean => id in sheets;

const known: Record<string, Picture> = Object.create(null);
export const picture = (id: string): Picture => (known[id] ??= read(id));

function read(id: string): Picture {
  const row = table[id];
  if (!row) throw new Error(`There is no picture "${id}"`);
  const [width, height, x, y, boxWidth, boxHeight, a, b, c, d, e, f, flip, ...joint] = row.split(' ').map(Number);
  const [pivotX, pivotY] = joint.length ? joint : [x + boxWidth / 2, y + boxHeight / 2];
  return {
    width,
    height,
    filled: FILLED[id],
    box: { x, y, width: boxWidth, height: boxHeight },
    pivot: { x: pivotX, y: pivotY },
    flip: flip === 1,
    at: [a, b, c, d, e, f],
  };
}
