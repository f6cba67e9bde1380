import sheets from './sheets.json';

/** A picture as its sheet in `art/` describes it. */
interface Picture {
  /** Its size at scale 1. The file may have more pixels, or fewer. */
  width: number;
  height: number;
  /** The part of its own space that the picture covers. */
  box: { x: number; y: number; width: number; height: number };
  /** The joint it turns about, in its own space; its middle, if it has none. */
  pivot: { x: number; y: number };
  /** The file is mirrored left to right, and has to be placed mirrored. */
  flip: boolean;
  /** The map from its own space to the whole figure or scene on the sheet. */
  at: [a: number, b: number, c: number, d: number, e: number, f: number];
}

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
    box: { x, y, width: boxWidth, height: boxHeight },
    pivot: { x: pivotX, y: pivotY },
    flip: flip === 1,
    at: [a, b, c, d, e, f],
  };
}
