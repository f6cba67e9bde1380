// Four people. `size` is the length of the throat and mouth (1 is a woman, more is smaller); the rest says how the
// voice behaves.
export const pemby = { size: 1.3, tilt: 2600, open: 1.05, flutter: 0.012, jitter: 0.009, shimmer: 0.07, mist: 1 };
export const girl = { size: 1.2, tilt: 1900, open: 0.95, flutter: 0.012, jitter: 0.009, shimmer: 0.07, mist: 1.1 };
export const granny = {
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
export const grandpa = {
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
