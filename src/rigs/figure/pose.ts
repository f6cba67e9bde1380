import type { Game } from '../../game';
import { type Line, popsIn } from '../../library/caption';
import { placeOf } from '../../library/sheet';
import { chain, type Matrix, rotation, translation } from '../../stage/matrix';
import type { Child, Place, SymbolDefinition } from '../../stage/symbol';
import { onFrames, placesByFrame } from '../../stage/timeline';
import { bodyOf } from './body';
import { type Figure, type Piece, SIDES, type Side, type Tone } from './figure';
import type { Skeleton } from './skeleton';
import { type Movement, postures } from './stance';
import type { Swap, Swaps } from './swap';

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

export interface Pose extends Movement, Pick<SymbolDefinition<Game>, 'labels' | 'masks' | 'stops' | 'scripts'> {
  /** By piece: one swap, or several for different frames. Elsewhere it shows its `looks`. */
  wears?: Swaps;
  /** What a person's eyes, mouth and hands are like in this pose. Elsewhere the figure's own pieces show. */
  looks?: Swaps;
  /** While it is spoken, mouth and head go along, unless `speaks` says when. */
  says?: Line;
  /** How it is said, if not gladly. */
  tone?: Tone;
  /** The head looks to the other side; only for a while, as in '16-133'. */
  headTurned?: true | string;
  /** Frames on which an arm is in front of everything below its elbow, as in '4-20'. */
  front?: Partial<Record<Side, string>>;
  carries?: Record<string, Carried>;
  /** Stands still before the body and its resting arms, as a table does. The head and arms in front lie over it. */
  table?: Record<string, Child>;
  /** Whatever else belongs to the picture, in front of the figure or behind it. */
  before?: Record<string, Child>;
  behind?: Record<string, Child>;
}

/** From front to back. What both hands hold in front of everything lies between them and the forearms. */
const LAYERS = ['hands', 'held', 'forearms', 'head', 'table', 'near', 'body', 'legs', 'back', 'far'] as const;
type Layer = (typeof LAYERS)[number];

/** Turns a pose, said as a difference from the figure at rest, into a symbol. */
export function posed(figure: Figure, given: Pose): SymbolDefinition<Game> {
  const { frames, wears = {}, looks = {}, front = {}, carries = {}, says, tone = 'glad', headTurned = [] } = given;
  const speaks = given.speaks ?? (says && `${says.full}-${says.to}`);
  const { table = {}, before, behind, labels, masks, stops, scripts } = given;
  const turned = onFrames(headTurned === true ? '0-' : headTurned, frames);
  const stances = postures(figure, { ...given, speaks });
  const body = bodyOf(figure, stances, turned);
  const bones = stances.map(body.bones);
  const layers = Object.fromEntries(LAYERS.map((layer) => [layer, {}])) as Record<Layer, Record<string, Child>>;
  layers.table = table;

  /** Puts a child into its layer; on the frames on which its arm is in front, into the one there. */
  const put = (layer: Layer, name: string, child: Child, arm?: Side, ahead: Layer = 'hands') => {
    const shown = onFrames(child.on ?? '0-', frames);
    const comes = arm && front[arm] ? onFrames(front[arm], frames) : [];
    const inFront = shown.map((on, frame) => on && comes[frame] === true);
    const inPlace = shown.map((on, frame) => on && !comes[frame]);
    if (inFront.includes(true)) layers[ahead][name] = { ...child, on: inFront };
    if (inPlace.includes(true)) layers[layer][name in layers[ahead] ? `${name}Back` : name] = { ...child, on: inPlace };
  };

  /** A piece of the figure or, on their frames, what the pose shows in its place; the first that fits. */
  const piece = (
    layer: Layer,
    name: string,
    own: Piece,
    bone: (now: Skeleton) => Matrix,
    ...front: [Side?, Layer?]
  ) => {
    const free = new Array<boolean>(frames).fill(true);
    const talks = figure.speech?.[tone];
    const speech = name === 'mouth' && speaks && talks ? [{ of: talks, sync: 0, on: speaks }] : [];
    const swaps: Swap[] = [...[wears[name] ?? []].flat(), ...speech, ...[looks[name] ?? []].flat(), {}];
    for (const [
      index,
      { of = own.of, frame = own.frame, sync, free: plays, on = '0-', at = own.rest },
    ] of swaps.entries()) {
      const shown = onFrames(on, frames).map((wanted, frame) => wanted && free[frame]);
      for (const [frame, taken] of shown.entries()) if (taken) free[frame] = false;
      const hangs = (now: Skeleton) => chain(bone(now), at);
      const moves = (frame: number) => placeOf(hangs(bones[frame]));
      const child: Child = {
        of,
        on: shown,
        hangs,
        moves,
        ...(plays ? { free: plays } : sync === undefined ? { frame } : { sync }),
      };
      put(layer, `${name}${index || ''}`, child, ...front);
    }
  };

  const spaces: Record<Carried['with'], (now: Skeleton) => Matrix> = {
    nearHand: ({ near }) => chain(near.hand, figure.near.hand.rest),
    farHand: ({ far }) => chain(far.hand, figure.far.hand.rest),
    hands(now) {
      const [near, far] = [spaces.nearHand(now), spaces.farHand(now)];
      return translation((near[4] + far[4]) / 2, (near[5] + far[5]) / 2);
    },
    head: ({ head }) => head,
    body: ({ body }) => body,
  };
  /** What it carries with a hand, or wears on head or body: over it, or under it. */
  const things = (layer: Layer, holder: Carried['with'], over: boolean, arm?: Side) => {
    // What somebody wears isn't handed over.
    const held = holder !== 'head' && holder !== 'body';
    for (const [name, { with: by, over: above = false, level, ...child }] of Object.entries(carries)) {
      if (by !== holder || above !== over) continue;
      const places = placesByFrame(child, frames);
      const hangs = (now: Skeleton, frame: number) => {
        const space = spaces[holder](now);
        const { at, scale, turn } = places[frame];
        const inside = chain(translation(...at), rotation(turn), [scale[0], 0, 0, scale[1], 0, 0]);
        return chain(level ? translation(space[4], space[5]) : space, inside);
      };
      const moves = (frame: number): Place => ({ ...placeOf(hangs(bones[frame], frame)), alpha: places[frame].alpha });
      put(layer, name, { thing: held, ...child, hangs, moves }, arm, over ? 'hands' : 'held');
    }
  };

  for (const side of SIDES) {
    const {
      hand,
      forearm,
      upper,
      lies = figure.frontal ? 'across' : side === 'near' ? 'before' : 'behind',
    } = figure[side];
    const outer = lies === 'behind' ? 'far' : 'near';
    // An arm that rests behind the body comes before it as a whole.
    const shoulder = () =>
      lies === 'before'
        ? piece('near', `${side}Upper`, upper, (now) => now[side].upper)
        : piece('far', `${side}Upper`, upper, (now) => now[side].upper, side, 'near');
    const sleeve = () => piece(outer, `${side}Forearm`, forearm, (now) => now[side].forearm, side, 'forearms');
    if (figure.rolledSleeves) shoulder();
    if (figure.sleeves) sleeve();
    things(outer, `${side}Hand`, true, side);
    piece(outer, `${side}Hand`, hand, (now) => now[side].hand, side);
    things(outer, `${side}Hand`, false, side);
    if (!figure.sleeves) sleeve();
    if (!figure.rolledSleeves) shoulder();

    if (figure.stiffLegs) piece('legs', `${side}Leg`, figure.stiffLegs[side].leg, (now) => now.stiffLegs![side]);
    if (!figure.legs) continue;
    const { foot, shin, thigh } = figure.legs[side];
    const shoe = () => piece('legs', `${side}Foot`, foot, ({ legs }) => legs![side].hand);
    if (!figure.sleeves) shoe();
    piece('legs', `${side}Shin`, shin, ({ legs }) => legs![side].forearm);
    piece('legs', `${side}Thigh`, thigh, ({ legs }) => legs![side].upper);
    if (figure.sleeves) shoe();
  }
  things('near', 'hands', false, 'near');
  for (const part of ['head', 'body'] as const) {
    things(part, part, true);
    const hips = part === 'body' ? figure.hips : undefined;
    for (const [name, own] of Object.entries(hips ?? {})) piece(part, name, own, (now) => now.hips);
    for (const [name, own] of Object.entries(figure[part])) piece(part, name, own, (now) => now[part]);
    things(part, part, false);
  }
  for (const [name, own] of Object.entries(figure.back ?? {})) piece('back', name, own, ({ head }) => head);

  const children = Object.assign(
    {},
    says && { words: popsIn(says) },
    before,
    ...LAYERS.map((layer) => layers[layer]),
    behind,
  );
  return { frames, labels, masks, stops, scripts, children, body };
}
