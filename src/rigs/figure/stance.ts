import { interpolate, onFrames } from '../../stage/timeline';
import type { Figure, Side } from './figure';

// How a figure differs from rest: as it is written down, and as numbers on every frame.

type Pair = readonly [x: number, y: number];

export interface ArmStance {
  /** Where the wrist goes, in the space of the pose. It also moves with the body, and the elbow follows. */
  to?: Pair;
  /** Moves the wrist from its resting place, or from its place in `arms`. */
  by?: Pair;
  /** Turns the hand, in degrees from the way it hangs at rest. */
  turn?: number;
  /** 0: the elbow points to its resting side; 1: to the other side; in between, towards the viewer. */
  elbow?: number;
  /** Changes the arm's length: 0.2 makes it a fifth longer, -0.2 a fifth shorter. */
  longer?: number;
}

export interface LegStance {
  /** Moves the ankle from its resting place, and the knee follows; or moves a stiff leg. */
  by?: Pair;
  /** Turns the foot or a stiff leg, in degrees from the way it stands at rest. */
  turn?: number;
  /** Like an arm's `elbow`. */
  knee?: number;
}

/** What changes at a key. Other values move on to the next key that names them. 'rest' brings one limb back. */
export interface Stance {
  head?: { x?: number; y?: number; turn?: number };
  /**
   * `lean` slants the body over its feet, in degrees; `stretch` 0.01 makes it 1 % taller; `bend` turns it at the waist,
   * if it has one, in degrees.
   */
  body?: { x?: number; y?: number; turn?: number; lean?: number; stretch?: number; bend?: number };
  near?: ArmStance | 'rest';
  far?: ArmStance | 'rest';
  nearLeg?: LegStance | 'rest';
  farLeg?: LegStance | 'rest';
}

/**
 * Raises and lowers the hands of a gesture again and again while a line is spoken, as in
 * `keys: { 0: 'rest', ...emphasis(telling, 9, 136), 145: 'rest' }`.
 */
export function emphasis(gesture: Stance, from: number, to: number, every = 19): Record<number, Stance> {
  const raised = (arm: Stance['near']): Stance['near'] =>
    typeof arm === 'object' && arm.to ? { ...arm, to: [arm.to[0], arm.to[1] - 13], turn: (arm.turn ?? 0) + 11 } : arm;
  const up = { ...gesture, near: raised(gesture.near), far: raised(gesture.far) };
  const keys: Record<number, Stance> = {};
  for (let beat = 0; from + beat * every < to; beat++) keys[from + beat * every] = beat % 2 ? up : gesture;
  return { ...keys, [to]: gesture };
}

/** How a figure moves through a pose. */
export interface Movement {
  frames: number;
  /** Where the arms rest in this pose, if they don't hang: keys move them from there, and 'rest' brings them back. */
  arms?: Pick<Stance, Side>;
  keys?: Record<number, Stance | 'rest'>;
  /** Frames on which mouth and head move with speech, as in '11-86'. With false the pose moves them itself. */
  speaks?: string | false;
  /** How far legs that hang from a chair swing, in degrees. */
  swings?: number;
}

/** How a limb differs from rest: its end, its joint's side (`elbow` or `knee`), and its length. */
export type Bend = { x: number; y: number; turn: number; joint: number; longer: number };

/** All values of a figure on one frame. */
export type Posture = {
  head: { x: number; y: number; turn: number };
  body: { x: number; y: number; turn: number; lean: number; stretch: number; bend: number };
  near: Bend;
  far: Bend;
  nearLeg: Bend;
  farLeg: Bend;
};

type Numbers = Record<string, Record<string, number | undefined>>;

const limbAtRest: Bend = { x: 0, y: 0, turn: 0, joint: 0, longer: 0 };
const postureAtRest: Posture = {
  head: { x: 0, y: 0, turn: 0 },
  body: { x: 0, y: 0, turn: 0, lean: 0, stretch: 0, bend: 0 },
  near: limbAtRest,
  far: limbAtRest,
  nearLeg: limbAtRest,
  farLeg: limbAtRest,
};

/** Converts a stance to numbers. 'rest' and an arm's `by` start from `rest`. */
function toNumbers(figure: Figure, stance: Stance | 'rest', rest: Posture): Numbers {
  if (stance === 'rest') return rest;
  const arm = (side: Side) => {
    const said = stance[side] ?? {};
    if (said === 'rest') return rest[side];
    const { to, by, turn, elbow: joint, longer } = said;
    const [, , , , restX, restY] = figure[side].hand.rest;
    if (to) return { x: to[0] - restX, y: to[1] - restY, turn, joint, longer };
    if (by) return { x: rest[side].x + by[0], y: rest[side].y + by[1], turn, joint, longer };
    return { turn, joint, longer };
  };
  const leg = (side: 'nearLeg' | 'farLeg') => {
    const said = stance[side] ?? {};
    if (said === 'rest') return rest[side];
    return { x: said.by?.[0], y: said.by?.[1], turn: said.turn, joint: said.knee };
  };
  return {
    head: { ...stance.head },
    body: { ...stance.body },
    near: arm('near'),
    far: arm('far'),
    nearLeg: leg('nearLeg'),
    farLeg: leg('farLeg'),
  };
}

/** Computes each value of a posture anew. */
const mapValues = (posture: Posture, value: (part: string, name: string, now: number) => number): Posture =>
  Object.fromEntries(
    Object.entries(posture).map(([part, values]) => [
      part,
      Object.fromEntries(Object.entries(values).map(([name, now]) => [name, value(part, name, now)])),
    ]),
  ) as Posture;

/** Computes the figure's posture on every frame. */
export function postures(figure: Figure, { frames, arms = {}, keys = {}, speaks, swings }: Movement): Posture[] {
  const held = toNumbers(figure, arms, postureAtRest);
  const rest = mapValues(postureAtRest, (part, name, now) => held[part][name] ?? now);
  const stops = Object.entries(keys).map(([frame, stance]) => ({
    frame: Number(frame),
    said: toNumbers(figure, stance, rest),
  }));
  const tracks = new Map<string, number[]>();
  mapValues(rest, (part, name, start) => {
    const named = stops.flatMap(({ frame, said }) => {
      const to = said[part][name];
      return to === undefined ? [] : { frame, to };
    });
    tracks.set(`${part} ${name}`, interpolate(start, named, frames));
    return start;
  });
  const all = Array.from({ length: frames }, (_, frame) =>
    mapValues(rest, (part, name) => tracks.get(`${part} ${name}`)![frame]),
  );
  enliven(all, speaks ? onFrames(speaks, frames) : [], swings);
  return all;
}

/** A wave between 0 and 1 that begins at 0. */
const wave = (part: number): number => (1 - Math.cos(part * 2 * Math.PI)) / 2;

/** Keeps a figure alive while it holds its pose: it breathes if that takes over a second, and nods as it speaks. */
function enliven(all: Posture[], speaks: readonly boolean[], swings = 0): void {
  const breaths = Math.round(all.length / 26);
  let spoken = 0;
  for (const [frame, { head, body, nearLeg, farLeg }] of all.entries()) {
    const breathed = (frame / (all.length - 1)) * breaths;
    if (swings) {
      nearLeg.turn += swings * Math.sin(breathed * 2 * Math.PI);
      // A third of a swing later.
      farLeg.turn += swings * Math.sin((breathed - 1 / 3) * 2 * Math.PI);
    }
    if (all.length > 30) {
      const breath = wave(breathed);
      body.stretch += 0.01 * breath;
      head.turn += 1.2 * breath;
    }
    spoken = speaks[frame] ? spoken + 1 : 0;
    head.y += 2 * wave(spoken / 12);
    head.turn -= 1.8 * Math.sin((spoken / 31) * 2 * Math.PI);
  }
}
