/** How somebody's voice is built, and how steady it is. */
export interface Person {
  /** The length of throat and mouth: 1 is a woman, more is smaller. */
  size: number;
  /** Hz from which on the voice gets softer and softer. */
  tilt: number;
  /** Times the pitch: where the folds swing most. */
  open: number;
  /** How much the pitch wanders slowly … */
  flutter: number;
  /** … and jumps from beat to beat. */
  jitter: number;
  /** How much the loudness changes from beat to beat. */
  shimmer: number;
  /** An old or frightened person's trembling. */
  tremor?: number;
  /** Air mixed into the high harmonics. */
  mist: number;
  /** Its slow beats would crackle, so their sharp peaks are spread. */
  deep?: boolean;
}

export const pemby: Person = {
  size: 1.3,
  tilt: 2600,
  open: 1.05,
  flutter: 0.012,
  jitter: 0.009,
  shimmer: 0.07,
  mist: 1,
};
export const girl: Person = {
  size: 1.2,
  tilt: 1900,
  open: 0.95,
  flutter: 0.012,
  jitter: 0.009,
  shimmer: 0.07,
  mist: 1.1,
};
export const granny: Person = {
  size: 0.97,
  deep: true,
  tilt: 1500,
  open: 0.85,
  flutter: 0.012,
  jitter: 0.012,
  shimmer: 0.12,
  tremor: 0.014,
  mist: 1.2,
};
export const grandpa: Person = {
  size: 0.82,
  deep: true,
  tilt: 1000,
  open: 0.8,
  flutter: 0.012,
  jitter: 0.012,
  shimmer: 0.12,
  tremor: 0.006,
  mist: 1,
};
