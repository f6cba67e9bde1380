import type { Game } from '../game';
import { placeOf } from '../library/sheet';
import { apply, chain, identity, type Matrix, type Point, rotation, translation } from '../stage/matrix';
import type { Child, Place, SymbolDefinition } from '../stage/symbol';
import { onFrames, placesByFrame, type Settled } from '../stage/timeline';

/** A piece of a figure: a symbol whose origin is its joint, held at a frame, and where the resting figure has it. */
export interface Piece {
  of: string;
  frame?: number;
  /** From the piece's own space to the figure's. */
  rest: Matrix;
}

export interface Arm {
  /** Front to back: the hand over the forearm over the upper arm. */
  hand: Piece;
  forearm: Piece;
  upper: Piece;
  /** Before the body, as near arms do; behind it, as far ones; or across, from a shoulder behind it. */
  lies?: 'before' | 'behind' | 'across';
}

export interface Leg {
  /** Front to back: the foot over the shin over the thigh. */
  foot: Piece;
  shin: Piece;
  thigh: Piece;
}

/** What a figure is made of, from the head over the near arm and the body to the far arm. Places are in the space of its pose. */
export interface Figure {
  /** The head turns about it. */
  neck: Point;
  /** The body leans and stretches about it. */
  foot: Point;
  /** Front to back. */
  head: Record<string, Piece>;
  body: Record<string, Piece>;
  /** Moves with the head, but behind the body. */
  back?: Record<string, Piece>;
  near: Arm;
  far: Arm;
  /** For those who walk; others stand on what their body shows. */
  legs?: Record<Side, Leg>;
  /** Long sleeves and trousers lie over hands and feet. */
  sleeves?: true;
  /** Seen from the front: both shoulders are behind the body, and both forearms before it. */
  frontal?: true;
  /** Rolled-up sleeves lie over the forearms. */
  rolledSleeves?: true;
}

type Side = 'near' | 'far';
type Layer = 'head' | 'body' | 'legs' | 'back' | Side;
type Limb = Side | `${Side}Leg`;
type Parts<Of extends Limb> = `${Of}${'Hand' | 'Forearm' | 'Upper'}`;
type Bone = 'head' | 'body' | 'hands' | Parts<Limb>;

/** How an arm differs from hanging at rest. */
export interface ArmStance {
  /** Where the wrist goes, in the space of the pose; the elbow follows. */
  to?: readonly [x: number, y: number];
  /** Moves the wrist from where it rests, or from where the pose holds it. */
  by?: readonly [x: number, y: number];
  /** Turns the hand, in degrees from the way it hangs at rest. */
  turn?: number;
  /** 0: the elbow points to the side where it is at rest; 1: to the other; between, towards the one who looks. */
  elbow?: number;
}

/** How a leg differs from standing at rest. */
export interface LegStance {
  /** Moves the ankle from where it stands; the knee follows. */
  by?: readonly [x: number, y: number];
  /** Turns the foot, in degrees from the way it stands at rest. */
  turn?: number;
  /** As an arm's elbow. */
  knee?: number;
}

/** How a figure differs from rest. What a key doesn't name moves on evenly to the next key that does. */
export interface Stance {
  head?: { x?: number; y?: number; turn?: number };
  /** `lean` slants the body over its feet, `stretch` 0.01 makes it a hundredth taller. */
  body?: { x?: number; y?: number; turn?: number; lean?: number; stretch?: number };
  near?: ArmStance;
  far?: ArmStance;
  nearLeg?: LegStance;
  farLeg?: LegStance;
}

/** A thing that a figure wears or carries. */
export interface Carried extends Omit<Child, 'skew' | 'reg' | 'moves'> {
  /**
   * What it moves with. Its place is in that hand's own space, or in the pose's for head and body.
   * Both hands hold it level, and its place starts from the middle between the wrists.
   */
  with: 'nearHand' | 'farHand' | 'hands' | 'head' | 'body';
  /** Lies over the hand, head or body; else under it. */
  over?: true;
  /** Stays level however the hand turns. */
  level?: true;
}

/** Another piece in place of one of the figure's, on the frames given or always. */
export interface Swap extends Pick<Child, 'of' | 'frame' | 'sync' | 'on'> {
  at?: Matrix;
}

/** The same all the time, or by the frames from which on it holds. */
export type Timed<Name> = Name | Record<number, Name>;

const isTimed = <Name extends string | number>(value: Timed<Name>): value is Record<number, Name> =>
  typeof value === 'object';

/** One swap for each span of frames that wants something else. */
export function spans<Name extends string | number>(
  value: Timed<Name> | undefined,
  swap: (name: Name) => Swap,
): Swap[] {
  if (value === undefined) return [];
  if (!isTimed(value)) return [swap(value)];
  const starts = Object.keys(value).map(Number);
  return starts.map((from, index) => ({
    ...swap(value[from]),
    on: `${from}-${starts[index + 1] === undefined ? '' : starts[index + 1] - 1}`,
  }));
}

export interface Pose extends Pick<SymbolDefinition<Game>, 'labels' | 'masks' | 'stops' | 'scripts'> {
  frames: number;
  /** By piece: one swap, or several for different frames. Elsewhere the figure's own piece shows. */
  wears?: Record<string, Swap | Swap[]>;
  /** How the arms are held all along, if not hanging. Keys say how she moves from there, and 'rest' leads back to it. */
  arms?: Partial<Record<Side, ArmStance>>;
  keys?: Record<number, Stance | 'rest'>;
  /** The head looks to the other side; only for a while, as in '16-133'. */
  headTurned?: true | string;
  /** Frames on which the head goes along with what is said, as in '11-86'. */
  speaks?: string;
  /** Frames on which an arm is in front of everything below its elbow, as in '4-20'. */
  front?: Partial<Record<Side, string>>;
  carries?: Record<string, Carried>;
  /** Stands still before the body and its resting arms, as a table does. The head and arms in front lie over it. */
  table?: Record<string, Child>;
  /** Whatever else belongs to the picture, in front of the figure or behind it. */
  before?: Record<string, Child>;
  behind?: Record<string, Child>;
}

const PARAMETERS = [
  'headX',
  'headY',
  'headTurn',
  'bodyX',
  'bodyY',
  'bodyTurn',
  'bodyLean',
  'bodyStretch',
  'nearX',
  'nearY',
  'nearTurn',
  'nearElbow',
  'farX',
  'farY',
  'farTurn',
  'farElbow',
  'nearLegX',
  'nearLegY',
  'nearLegTurn',
  'nearLegElbow',
  'farLegX',
  'farLegY',
  'farLegTurn',
  'farLegElbow',
] as const;
type Parameter = (typeof PARAMETERS)[number];
type Parameters = Record<Parameter, number>;

const wristOf = (arm: Arm): Point => ({ x: arm.hand.rest[4], y: arm.hand.rest[5] });

const hanging = Object.fromEntries(PARAMETERS.map((name) => [name, 0])) as Parameters;

/** `rest` is what a stance differs from. */
function parametersOf(figure: Figure, stance: Stance | 'rest', rest: Parameters): Partial<Parameters> {
  if (stance === 'rest') return rest;
  const { head, body } = stance;
  const named: Partial<Parameters> = {
    headX: head?.x,
    headY: head?.y,
    headTurn: head?.turn,
    bodyX: body?.x,
    bodyY: body?.y,
    bodyTurn: body?.turn,
    bodyLean: body?.lean,
    bodyStretch: body?.stretch,
  };
  for (const side of ['near', 'far'] as const) {
    const arm = stance[side];
    const wrist = wristOf(figure[side]);
    if (arm?.by) [named[`${side}X`], named[`${side}Y`]] = [rest[`${side}X`] + arm.by[0], rest[`${side}Y`] + arm.by[1]];
    if (arm?.to) [named[`${side}X`], named[`${side}Y`]] = [arm.to[0] - wrist.x, arm.to[1] - wrist.y];
    named[`${side}Turn`] = arm?.turn;
    named[`${side}Elbow`] = arm?.elbow;
    const leg = stance[`${side}Leg`];
    named[`${side}LegX`] = leg?.by?.[0];
    named[`${side}LegY`] = leg?.by?.[1];
    named[`${side}LegTurn`] = leg?.turn;
    named[`${side}LegElbow`] = leg?.knee;
  }
  return named;
}

/** A wave between 0 and 1 that begins at 0. */
const wave = (part: number): number => (1 - Math.cos(part * 2 * Math.PI)) / 2;

/** What keeps a figure alive while its pose holds: whoever stays for more than a second breathes, whoever speaks nods. */
function enliven(all: Parameters[], speaks: readonly boolean[]): void {
  const breaths = Math.round(all.length / 26);
  let spoken = 0;
  for (const [frame, now] of all.entries()) {
    if (all.length > 30) {
      const breath = wave((frame / (all.length - 1)) * breaths);
      now.bodyStretch += 0.01 * breath;
      now.headTurn += 1.2 * breath;
    }
    spoken = speaks[frame] ? spoken + 1 : 0;
    now.headY += 2 * wave(spoken / 12);
    now.headTurn -= 1.8 * Math.sin((spoken / 31) * 2 * Math.PI);
  }
}

/** Every parameter on every frame, moving evenly between the keys that name it. */
function tracksOf(figure: Figure, { frames, arms = {}, keys = {} }: Pose): Parameters[] {
  const held = Object.entries(parametersOf(figure, arms, hanging)).filter(([, value]) => value !== undefined);
  const rest: Parameters = { ...hanging, ...Object.fromEntries(held) };
  const stops = Object.entries(keys).map(([frame, stance]) => ({
    frame: Number(frame),
    ...parametersOf(figure, stance, rest),
  }));
  return Array.from({ length: frames }, (_, frame) => {
    const now = {} as Parameters;
    for (const name of PARAMETERS) {
      const named = stops.filter((stop) => stop[name] !== undefined);
      const next = named.find((stop) => stop.frame >= frame);
      const last = named.findLast((stop) => stop.frame <= frame) ?? { frame: 0, [name]: rest[name] };
      const from = last[name] ?? 0;
      const part = next && next.frame > last.frame ? (frame - last.frame) / (next.frame - last.frame) : 0;
      now[name] = from + ((next?.[name] ?? from) - from) * part;
    }
    return now;
  });
}

type Bones = Record<Bone, Matrix>;

const distance = (a: Point, b: Point): number => Math.hypot(b.x - a.x, b.y - a.y);
const direction = (from: Point, to: Point): number => (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
const pointOf = (matrix: Matrix): Point => ({ x: matrix[4], y: matrix[5] });

/** Where each bone is, as the map that takes a resting piece there. */
function bones(figure: Figure, now: Parameters, headTurned: boolean): Bones {
  const { neck, foot } = figure;
  const body = chain(
    translation(foot.x + now.bodyX, foot.y + now.bodyY),
    rotation(now.bodyTurn),
    [1, 0, -Math.tan((now.bodyLean * Math.PI) / 180), 1 + now.bodyStretch, 0, 0],
    translation(-foot.x, -foot.y),
  );
  // The head sits on the neck and keeps its shape, however the body stretches.
  const top = apply(body, neck.x, neck.y);
  const head = chain(
    translation(top.x + now.headX, top.y + now.headY),
    rotation(now.headTurn + now.bodyTurn),
    [headTurned ? -1 : 1, 0, 0, 1, 0, 0],
    translation(-neck.x, -neck.y),
  );
  const arms = { ...limb(figure.near, 'near', now, body), ...limb(figure.far, 'far', now, body) };
  const near = pointOf(chain(arms.nearHand, figure.near.hand.rest));
  const far = pointOf(chain(arms.farHand, figure.far.hand.rest));
  const { legs, frontal } = figure;
  const stands = { frontal };
  const legBones = legs && {
    ...limb(asArm(legs.near), 'nearLeg', now, body, stands),
    ...limb(asArm(legs.far), 'farLeg', now, body, stands),
  };
  return { ...arms, ...legBones, hands: translation((near.x + far.x) / 2, (near.y + far.y) / 2), head, body } as Bones;
}

/** Legs bend as arms do. */
const asArm = ({ foot, shin, thigh }: Leg): Arm => ({ hand: foot, forearm: shin, upper: thigh });

/**
 * Hangs an arm from its shoulder so that its wrist comes to where it is wanted, as far as it reaches.
 * An elbow between its two sides comes towards the viewer, which shortens both halves of the arm.
 * The shoulder moves with the body, and so does a wrist. Of a leg, an ankle stays where it stands, even if the leg has to
 * stretch for it, and from the front a knee always comes towards the viewer.
 */
function limb<Side extends Limb>(
  arm: Arm,
  side: Side,
  now: Parameters,
  body: Matrix,
  stands?: { frontal?: true },
): Record<Parts<Side>, Matrix> {
  const [shoulder, elbow, wrist] = [arm.upper, arm.forearm, arm.hand].map(({ rest }) => pointOf(rest));
  const upper = distance(shoulder, elbow);
  const fore = distance(elbow, wrist);
  const from = apply(body, shoulder.x, shoulder.y);
  const resting = stands ? wrist : apply(body, wrist.x, wrist.y);
  const wanted = { x: resting.x + now[`${side}X`], y: resting.y + now[`${side}Y`] };
  const longest = stands ? Infinity : upper + fore - 0.01;
  const reach = Math.min(Math.max(distance(from, wanted), Math.abs(upper - fore) + 0.5), longest);
  const along = (upper ** 2 + reach ** 2 - fore ** 2) / (2 * reach);
  const aside = stands?.frontal ? 0 : Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  const restSide = Math.sign(direction(shoulder, elbow) - direction(shoulder, wrist)) || 1;
  const towards = chain(translation(from.x, from.y), rotation(direction(from, wanted)));
  const elbowAt = apply(towards, along, aside * restSide * (1 - 2 * now[`${side}Elbow`]));
  const wristAt = apply(towards, reach, 0);

  /** Lays a bone that rests from a to b between two other points. */
  const lay = (a: Point, b: Point, from: Point, to: Point): Matrix =>
    chain(
      translation(from.x, from.y),
      rotation(direction(from, to)),
      [distance(from, to) / distance(a, b), 0, 0, 1, 0, 0],
      rotation(-direction(a, b)),
      translation(-a.x, -a.y),
    );
  return {
    [`${side}Upper`]: lay(shoulder, elbow, from, elbowAt),
    [`${side}Forearm`]: lay(elbow, wrist, elbowAt, wristAt),
    [`${side}Hand`]: chain(
      translation(wristAt.x, wristAt.y),
      rotation(now[`${side}Turn`]),
      translation(-wrist.x, -wrist.y),
    ),
  } as Record<Parts<Side>, Matrix>;
}

/** Something carried, and where in its holder's space it is on each frame. */
interface Held {
  over: boolean;
  level: boolean;
  places: readonly Settled[];
}

/** Turns a pose, said as a difference from the figure at rest, into a symbol. */
export function pose(figure: Figure, given: Pose): SymbolDefinition<Game> {
  const { frames, wears = {}, front = {}, carries = {}, table, before, behind, labels, masks, stops, scripts } = given;
  const tracks = tracksOf(figure, given);
  enliven(tracks, given.speaks ? onFrames(given.speaks, frames) : []);
  const turned = onFrames(given.headTurned === true ? '0-' : (given.headTurned ?? []), frames);
  const stances = tracks.map((now, frame) => bones(figure, now, turned[frame] === true));
  // Arms in front of everything: what both hands hold lies between them and the forearms.
  const ahead: Record<'hands' | 'held' | 'forearms', Record<string, Child>> = { hands: {}, held: {}, forearms: {} };
  const layers: Record<Layer, Record<string, Child>> = {
    near: {},
    head: {},
    body: {},
    legs: {},
    back: {},
    far: {},
  };
  const always = onFrames('0-', frames);
  const never = always.map(() => false);

  /** Puts a child into its layer, or to the front on the frames on which its arm is there. */
  const put = (layer: Layer, name: string, child: Child, bone: Bone, rest: Matrix, held?: Held) => {
    const moves = (frame: number): Place => {
      const holder = chain(stances[frame][bone], rest);
      if (!held) return placeOf(holder);
      const { at, scale, turn, alpha } = held.places[frame];
      const inside = chain(translation(...at), rotation(turn), [scale[0], 0, 0, scale[1], 0, 0]);
      return { ...placeOf(chain(held.level ? translation(holder[4], holder[5]) : holder, inside)), alpha };
    };
    const shown = onFrames(child.on ?? always, frames);
    const side = bone === 'hands' ? 'near' : (['near', 'far'] as const).find((side) => bone.startsWith(side));
    const comes =
      side && front[side] && layer !== 'legs' && !bone.endsWith('Upper') ? onFrames(front[side], frames) : never;
    const inPlace = shown.map((on, frame) => on && !comes[frame]);
    const inFront = shown.map((on, frame) => on && comes[frame]);
    const between = bone.endsWith('Forearm') ? 'forearms' : held && !held.over ? 'held' : 'hands';
    if (inFront.includes(true)) ahead[between][name] = { ...child, moves, on: inFront };
    if (inPlace.includes(true))
      layers[layer][`${name}${name in ahead[between] ? 'Back' : ''}`] = { ...child, moves, on: inPlace };
  };

  /** A piece of the figure or, on their frames, what the pose wears in its place; the first that fits shows. */
  const piece = (layer: Layer, name: string, bone: Bone, own: Piece) => {
    const free = [...always];
    const swaps = ([] as Swap[]).concat(wears[name] ?? [], {});
    for (const [index, { of = own.of, frame = own.frame, sync, on, at = own.rest }] of swaps.entries()) {
      const shown = onFrames(on ?? always, frames).map((wanted, at) => wanted && free[at]);
      for (const [at, taken] of shown.entries()) if (taken) free[at] = false;
      const child: Child = { of, on: shown, ...(sync === undefined ? { frame } : { sync }) };
      put(layer, `${name}${index || ''}`, child, bone, at);
    }
  };

  /** What it carries with that bone, over it or under it. */
  const things = (layer: Layer, bone: Bone, over: boolean, hand?: Piece) => {
    for (const [name, { with: holder, over: above = false, level = false, ...child }] of Object.entries(carries)) {
      if (holder === bone && above === over)
        put(layer, name, child, bone, hand?.rest ?? identity(), { over, level, places: placesByFrame(child, frames) });
    }
  };

  for (const side of ['near', 'far'] as const) {
    const { hand, forearm, upper } = figure[side];
    const { lies = figure.frontal ? 'across' : side === 'near' ? 'before' : 'behind' } = figure[side];
    const outer = lies === 'behind' ? 'far' : 'near';
    const shoulder = () => piece(lies === 'before' ? 'near' : 'far', `${side}Upper`, `${side}Upper`, upper);
    if (figure.rolledSleeves) shoulder();
    const sleeve = () => piece(outer, `${side}Forearm`, `${side}Forearm`, forearm);
    if (figure.sleeves) sleeve();
    things(outer, `${side}Hand`, true, hand);
    piece(outer, `${side}Hand`, `${side}Hand`, hand);
    things(outer, `${side}Hand`, false, hand);
    if (!figure.sleeves) sleeve();
    if (!figure.rolledSleeves) shoulder();

    if (!figure.legs) continue;
    const { foot, shin, thigh } = figure.legs[side];
    const shoe = () => piece('legs', `${side}Foot`, `${side}LegHand`, foot);
    if (!figure.sleeves) shoe();
    piece('legs', `${side}Shin`, `${side}LegForearm`, shin);
    piece('legs', `${side}Thigh`, `${side}LegUpper`, thigh);
    if (figure.sleeves) shoe();
  }
  things('near', 'hands', false);
  for (const bone of ['head', 'body'] as const) {
    things(bone, bone, true);
    for (const [name, own] of Object.entries(figure[bone])) piece(bone, name, bone, own);
    things(bone, bone, false);
  }
  for (const [name, own] of Object.entries(figure.back ?? {})) piece('back', name, 'head', own);
  const { head, near, body, legs, back, far } = layers;
  return {
    frames,
    labels,
    masks,
    stops,
    scripts,
    children: {
      ...before,
      ...ahead.hands,
      ...ahead.held,
      ...ahead.forearms,
      ...head,
      ...table,
      ...near,
      ...body,
      ...legs,
      ...back,
      ...far,
      ...behind,
    },
  };
}
