/** An affine map as canvases take it: x' = a x + c y + e, y' = b x + d y + f. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

export interface Point {
  x: number;
  y: number;
}

export const identity = (): Matrix => [1, 0, 0, 1, 0, 0];

/** The map that first applies `inner`, then `outer`; written into `into`, which may be `inner`, but not `outer`. */
export function multiply(outer: Matrix, inner: Matrix, into: Matrix): Matrix {
  // By index: destructuring an array needs an iterator, which is too slow for painting.
  const { 0: a, 1: b, 2: c, 3: d, 4: e, 5: f } = inner;
  into[0] = outer[0] * a + outer[2] * b;
  into[1] = outer[1] * a + outer[3] * b;
  into[2] = outer[0] * c + outer[2] * d;
  into[3] = outer[1] * c + outer[3] * d;
  into[4] = outer[0] * e + outer[2] * f + outer[4];
  into[5] = outer[1] * e + outer[3] * f + outer[5];
  return into;
}

export const apply = (m: Matrix, x: number, y: number): Point => ({
  x: m[0] * x + m[2] * y + m[4],
  y: m[1] * x + m[3] * y + m[5],
});

export const translation = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y];

export function rotation(degrees: number): Matrix {
  const turn = (degrees * Math.PI) / 180;
  return [Math.cos(turn), Math.sin(turn), -Math.sin(turn), Math.cos(turn), 0, 0];
}

export const scaling = (x: number, y = x): Matrix => [x, 0, 0, y, 0, 0];

/** Combines maps. The last one applies first. */
export const chain = (...maps: Matrix[]): Matrix =>
  maps.reduceRight((inner, outer) => multiply(outer, inner, identity()), identity());

/** Applies a rotation or scaling about a point, then moves that point to `to`. */
export const about = ({ x, y }: Point, map: Matrix, to: Point = { x, y }): Matrix =>
  chain(translation(to.x, to.y), map, translation(-x, -y));

/** The scale of a map: 2 means twice as large. */
export const sizeOf = ([a, b, c, d]: Matrix): number => Math.sqrt(Math.abs(a * d - b * c));

/** Whether a map mirrors things. */
export const mirrored = ([a, b, c, d]: Matrix): boolean => a * d < b * c;

export function invert([a, b, c, d, e, f]: Matrix): Matrix {
  const det = a * d - b * c;
  return [d / det, -b / det, -c / det, a / det, (c * f - d * e) / det, (b * e - a * f) / det];
}

/** The point that `m` maps to (x, y), or undefined where `m` flattens everything to a line. */
export const unapply = (m: Matrix, x: number, y: number): Point | undefined =>
  sizeOf(m) < 1e-6 ? undefined : apply(invert(m), x, y);
