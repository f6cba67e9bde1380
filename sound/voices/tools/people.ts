/** A person's voice. */
export interface Person {
  /** Multiplies the formants: 1 for a woman's mouth, more if it is smaller. */
  formantScale: number;
  /** How much the pitch drifts. */
  flutter: number;
  /** How much the voice trembles, from age or fear. */
  tremor?: number;
  /** How much noise is in the high harmonics. */
  breathiness: number;
  /** Spreads the sharp peaks of a low voice, which would crackle. */
  spreadPeaks?: boolean;
}

export const pemby: Person = {
  formantScale: 1.36,
  flutter: 0.005,
  breathiness: 1,
};
export const girl: Person = {
  formantScale: 1.25,
  flutter: 0.005,
  breathiness: 1.1,
};
export const granny: Person = {
  formantScale: 0.95,
  spreadPeaks: true,
  flutter: 0.005,
  tremor: 0.014,
  breathiness: 1.2,
};
export const grandpa: Person = {
  formantScale: 0.86,
  spreadPeaks: true,
  flutter: 0.005,
  tremor: 0.006,
  breathiness: 1,
};
