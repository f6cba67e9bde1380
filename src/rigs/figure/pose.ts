import type { Definition } from '../../library';
import { type Line, makeCaption } from '../../library/caption';
import { placeOf } from '../../library/sheet';
import { chain, type Matrix, rotation, scaling, translation } from '../../stage/matrix';
import type { Child, Place } from '../../stage/symbol';
import { onFrames, placesByFrame } from '../../stage/timeline';
import { bodyOf } from './body';
import { type Figure, type Piece, SIDES, type Side, type Tone } from './figure';
import { type InFront, type Layer, Layers } from './layers';
import type { Skeleton } from './skeleton';
import { type Movement, postures } from './stance';
import { type Swaps, shareFrames } from './swap';

/** A thing that a figure wears or carries. */
export interface Carried extends Omit<Child, 'skew' | 'reg' | 'moves'> {
  /**
   * The part that it moves with. Its place is in that hand's own space; for head and body, in the pose's.
   * In both hands it stays level, and its place is relative to the middle between the wrists.
   */
  with: 'nearHand' | 'farHand' | 'hands' | 'head' | 'body';
  /** Lies over the hand, head or body instead of under it. Things in both hands can't. */
  over?: true;
  /** Doesn't turn with the hand. */
  level?: true;
}

export interface Pose extends Movement, Pick<Definition, 'labels' | 'masks' | 'stops' | 'scripts' | 'returns'> {
  /** By piece: one swap, or several for different frames. On other frames `looks` apply. */
  wears?: Swaps;
  /** Eyes, mouth and hands for this pose. Other pieces are the figure's own. */
  looks?: Swaps;
  /** The spoken line. Mouth and head move with it, unless `speaks` gives other frames. */
  says?: Line;
  /** The feeling in the line, 'glad' by default. */
  tone?: Tone;
  /** The head looks to the other side, always or on some frames, as in '16-133'. */
  headTurned?: true | string;
  /** Frames on which an arm, from the elbow down, is in front of the whole figure, as in '4-20'. */
  front?: Partial<Record<Side, string>>;
  carries?: Record<string, Carried>;
  /** Stands in front of the body and its resting arms, as a table does, but behind the head and arms that are in front. */
  table?: Record<string, Child>;
  /** Other children, in front of the figure or behind it. */
  inFront?: Record<string, Child>;
  behind?: Record<string, Child>;
}

/** The space of a part of the body, in which things move with it. */
function spaceOf(figure: Figure, part: Carried['with'], now: Skeleton): Matrix {
  if (part === 'head' || part === 'body') return now[part];
  const hand = (side: Side) => chain(now[side].hand, figure[side].hand.rest);
  if (part !== 'hands') return hand(part === 'nearHand' ? 'near' : 'far');
  const [near, far] = SIDES.map(hand);
  return translation((near[4] + far[4]) / 2, (near[5] + far[5]) / 2);
}

type PutPiece = (layer: Layer, name: string, own: Piece, bone: (now: Skeleton) => Matrix, inFront?: InFront) => void;
type PutThings = (layer: Layer, part: Carried['with'], over: boolean, inFront?: InFront) => void;

/** Places a figure's pieces and the things it carries, front to back within each layer. */
function arrange(figure: Figure, piece: PutPiece, things: PutThings): void {
  for (const arm of SIDES) {
    const {
      hand,
      forearm,
      upper,
      lies = figure.frontal ? 'across' : arm === 'near' ? 'inFront' : 'behind',
    } = figure[arm];
    const outer = lies === 'behind' ? 'far' : 'near';
    // On `front` frames, an upper arm that rests behind the body is in front of it, too.
    const comes: InFront | undefined = lies === 'inFront' ? undefined : { arm, in: 'near' };
    const upperArm = () => piece(comes ? 'far' : 'near', `${arm}Upper`, upper, (now) => now[arm].upper, comes);
    const sleeve = () => piece(outer, `${arm}Forearm`, forearm, (now) => now[arm].forearm, { arm, in: 'forearms' });
    if (figure.rolledSleeves) upperArm();
    if (figure.sleeves) sleeve();
    things(outer, `${arm}Hand`, true, { arm, in: 'hands' });
    piece(outer, `${arm}Hand`, hand, (now) => now[arm].hand, { arm, in: 'hands' });
    things(outer, `${arm}Hand`, false, { arm, in: 'held' });
    if (!figure.sleeves) sleeve();
    if (!figure.rolledSleeves) upperArm();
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

/** Turns a pose, which only says how it differs from the resting figure, into a symbol. */
export function makePose(figure: Figure, given: Pose): Definition {
  const { frames, wears = {}, looks = {}, front = {}, carries = {}, says, headTurned = [] } = given;
  const { table = {}, behind, labels, masks, stops, scripts, returns } = given;
  const speaks = given.speaks ?? (says && `${says.full}-${says.to}`);
  const stances = postures(figure, { ...given, speaks });
  const body = bodyOf(figure, stances, onFrames(headTurned === true ? '0-' : headTurned, frames));
  const bones = stances.map(body.bones);
  const layers = new Layers(frames, front);

  // The head nods on after a short word, but the lips stop with it.
  const word = speaks && says?.heardFrames ? `${says.full}-${says.full + says.heardFrames - 1}` : undefined;
  const { tone = word && figure.speech?.word ? 'word' : 'glad' } = given;
  const talks = speaks && figure.speech?.[tone];
  const speech: Swaps = talks ? { mouth: { of: talks, sync: 0, on: word ?? speaks } } : {};
  /** Places a piece of the figure, or the pose's swaps for it. */
  const piece: PutPiece = (layer, name, own, bone, inFront) => {
    const swaps = [wears, speech, looks].flatMap((all) => all[name] ?? []);
    for (const [index, { on, of = own.of, frame, sync, free, at = own.rest }] of shareFrames(swaps, frames).entries()) {
      const hangs = (now: Skeleton) => chain(bone(now), at);
      const moves = (frame: number) => placeOf(hangs(bones[frame]));
      const plays = free ? { free } : sync === undefined ? { frame: frame ?? own.frame } : { sync };
      layers.put(layer, `${name}${index || ''}`, { of, on, hangs, moves, ...plays }, inFront);
    }
  };
  /** Places the things that move with a part of the body, over it or under it. */
  const things: PutThings = (layer, part, over, inFront) => {
    // Things on the head or body are worn, and never change hands.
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

  const children = { ...(says && { words: makeCaption(says) }), ...given.inFront, ...layers.children, ...behind };
  return { frames, labels, masks, stops, scripts, returns, children, body };
}
