import type { Definition } from '../../library';
import { type Line, popsIn } from '../../library/caption';
import { placeOf } from '../../library/sheet';
import { chain, type Matrix, rotation, scaling, translation } from '../../stage/matrix';
import type { Child, Place } from '../../stage/symbol';
import { onFrames, placesByFrame } from '../../stage/timeline';
import { bodyOf } from './body';
import { type Figure, type Piece, SIDES, type Side, type Tone } from './figure';
import { type InFront, type Layer, Layers } from './layers';
import type { Skeleton } from './skeleton';
import { type Movement, postures } from './stance';
import { type Swaps, share } from './swap';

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

export interface Pose extends Movement, Pick<Definition, 'labels' | 'masks' | 'stops' | 'scripts' | 'returns'> {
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

/** The space in which something moves with a part of the body. */
function spaceOf(figure: Figure, part: Carried['with'], now: Skeleton): Matrix {
  if (part === 'head' || part === 'body') return now[part];
  const hand = (side: Side) => chain(now[side].hand, figure[side].hand.rest);
  if (part !== 'hands') return hand(part === 'nearHand' ? 'near' : 'far');
  const [near, far] = SIDES.map(hand);
  return translation((near[4] + far[4]) / 2, (near[5] + far[5]) / 2);
}

type PutPiece = (layer: Layer, name: string, own: Piece, bone: (now: Skeleton) => Matrix, inFront?: InFront) => void;
type PutThings = (layer: Layer, part: Carried['with'], over: boolean, inFront?: InFront) => void;

/** All that a figure is made of and what it carries, front to back within each layer. */
function arrange(figure: Figure, piece: PutPiece, things: PutThings): void {
  for (const arm of SIDES) {
    const {
      hand,
      forearm,
      upper,
      lies = figure.frontal ? 'across' : arm === 'near' ? 'before' : 'behind',
    } = figure[arm];
    const outer = lies === 'behind' ? 'far' : 'near';
    // One that rests behind the body comes before it as a whole.
    const comes: InFront | undefined = lies === 'before' ? undefined : { arm, in: 'near' };
    const shoulder = () => piece(comes ? 'far' : 'near', `${arm}Upper`, upper, (now) => now[arm].upper, comes);
    const sleeve = () => piece(outer, `${arm}Forearm`, forearm, (now) => now[arm].forearm, { arm, in: 'forearms' });
    if (figure.rolledSleeves) shoulder();
    if (figure.sleeves) sleeve();
    things(outer, `${arm}Hand`, true, { arm, in: 'hands' });
    piece(outer, `${arm}Hand`, hand, (now) => now[arm].hand, { arm, in: 'hands' });
    things(outer, `${arm}Hand`, false, { arm, in: 'held' });
    if (!figure.sleeves) sleeve();
    if (!figure.rolledSleeves) shoulder();
  }
  things('near', 'hands', false, { arm: 'near', in: 'held' });
  for (const side of SIDES) {
    if (figure.stiffLegs) piece('legs', `${side}Leg`, figure.stiffLegs[side].leg, (now) => now.stiffLegs![side]);
    if (!figure.legs) continue;
    const { foot, shin, thigh } = figure.legs[side];
    const shoe = () => piece('legs', `${side}Foot`, foot, ({ legs }) => legs![side].hand);
    if (!figure.sleeves) shoe();
    piece('legs', `${side}Shin`, shin, ({ legs }) => legs![side].forearm);
    piece('legs', `${side}Thigh`, thigh, ({ legs }) => legs![side].upper);
    if (figure.sleeves) shoe();
  }
  for (const part of ['head', 'body'] as const) {
    things(part, part, true);
    if (part === 'body')
      for (const [name, own] of Object.entries(figure.hips ?? {})) piece(part, name, own, (now) => now.hips);
    for (const [name, own] of Object.entries(figure[part])) piece(part, name, own, (now) => now[part]);
    things(part, part, false);
  }
  for (const [name, own] of Object.entries(figure.back ?? {})) piece('back', name, own, ({ head }) => head);
}

/** Turns a pose, said as a difference from the figure at rest, into a symbol. */
export function posed(figure: Figure, given: Pose): Definition {
  const { frames, wears = {}, looks = {}, front = {}, carries = {}, says, tone = 'glad', headTurned = [] } = given;
  const { table = {}, before, behind, labels, masks, stops, scripts, returns } = given;
  const speaks = given.speaks ?? (says && `${says.full}-${says.to}`);
  const stances = postures(figure, { ...given, speaks });
  const body = bodyOf(figure, stances, onFrames(headTurned === true ? '0-' : headTurned, frames));
  const bones = stances.map(body.bones);
  const layers = new Layers(frames, front);

  const talks = speaks && figure.speech?.[tone];
  const speech: Swaps = talks ? { mouth: { of: talks, sync: 0, on: speaks } } : {};
  /** A piece of the figure, or what the pose shows in its place. */
  const piece: PutPiece = (layer, name, own, bone, inFront) => {
    const swaps = [wears, speech, looks].flatMap((all) => all[name] ?? []);
    for (const [index, { on, of = own.of, frame, sync, free, at = own.rest }] of share(swaps, frames).entries()) {
      const hangs = (now: Skeleton) => chain(bone(now), at);
      const moves = (frame: number) => placeOf(hangs(bones[frame]));
      const plays = free ? { free } : sync === undefined ? { frame: frame ?? own.frame } : { sync };
      layers.put(layer, `${name}${index || ''}`, { of, on, hangs, moves, ...plays }, inFront);
    }
  };
  /** What moves with a part of the body: over it, or under it. */
  const things: PutThings = (layer, part, over, inFront) => {
    // What somebody wears isn't handed over.
    const thing = part !== 'head' && part !== 'body';
    for (const [name, { with: by, over: above = false, level, ...child }] of Object.entries(carries)) {
      if (by !== part || above !== over) continue;
      const places = placesByFrame(child, frames);
      const hangs = (now: Skeleton, frame: number) => {
        const space = spaceOf(figure, part, now);
        const { at, scale, turn } = places[frame];
        const inside = chain(translation(...at), rotation(turn), scaling(...scale));
        return chain(level ? translation(space[4], space[5]) : space, inside);
      };
      const moves = (frame: number): Place => ({ ...placeOf(hangs(bones[frame], frame)), alpha: places[frame].alpha });
      layers.put(layer, name, { thing, ...child, hangs, moves }, inFront);
    }
  };

  arrange(figure, piece, things);
  for (const [name, child] of Object.entries(table)) layers.put('table', name, child);

  const children = { ...(says && { words: popsIn(says) }), ...before, ...layers.children, ...behind };
  return { frames, labels, masks, stops, scripts, returns, children, body };
}
