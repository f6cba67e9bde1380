import type { Game } from '../game';
import { tappedBy } from '../library/guide-hand';
import type { CarryWish, Wish } from '../rules';
import type { Clip } from '../stage/clip';
import type { Point } from '../stage/matrix';
import { drawsAt } from '../stage/touch';
import { bubbleOf } from './bubbles';
import { attachDragObject, characterIn, follow, removeDragObject } from './carrying';
import { moveCursorHand } from './cursor-hand';
import { actor, run } from './directions';

/** How many pointer moves over a face comfort the character. */
const STROKES = 15;
/** A press on the face counts as this many moves, since a finger that taps makes none. */
const STROKES_PER_PRESS = 5;

const signOf = (game: Game, wish: Wish): Clip => actor(game, wish.sign ?? bubbleOf(wish));

/** Finds the wishes that the player can fulfil now: their bubbles are open. */
export function findOpenWishes(game: Game): Wish[] {
  return game.rules!.wishes.filter((wish) => {
    const sign = signOf(game, wish);
    return sign.currentLabel === 'end' && (wish.sign || sign.find('hint').currentLabel === wish.wish);
  });
}

/** Called when Pemby's bubble or sign has opened. If it shows a wish, not a thought, she begins to get impatient. */
export function actHint(game: Game): void {
  game.pembyHintCalled = findOpenWishes(game).some(({ of }) => of === 'pemby');
  SetHand(game);
}

/** Points the guide hand at the thing that an open wish needs or, if that is carried, at the place for it. */
export function SetHand(game: Game): void {
  const hand = actor(game, 'hand');
  for (const wish of findOpenWishes(game)) if (wish.hand) hand.gotoAndStop(wish.hand);
  if (game.carriedFor) hand.gotoAndStop(game.carriedFor.handTo ?? 'away');
}

/**
 * A press takes or taps the thing that an open wish needs, even if something is drawn over it.
 * What is carried must be put down first, in the right place; until then, other presses are ignored.
 * A press on the guide hand counts at the point that it shows.
 */
export function onMouseDown(game: Game, finger: Point): void {
  const hand = actor(game, 'hand');
  const point = drawsAt(game.stage, hand, finger) ? tappedBy(hand) : finger;
  const hits = (clips: string | string[]) =>
    [clips].flat().some((clip) => drawsAt(game.stage, actor(game, clip), point));
  if (game.carriedFor) {
    if (!hits(game.carriedFor.to)) return;
    fulfil(game, game.carriedFor);
    // The same press may also fulfil another character's wish.
  }
  const pressed = findOpenWishes(game).find(
    (wish) => ('take' in wish && hits(wish.take)) || ('tap' in wish && hits(wish.tap)),
  );
  if (pressed && 'take' in pressed) take(game, pressed, finger);
  else if (pressed) fulfil(game, pressed);
  else stroke(game, point, STROKES_PER_PRESS);
}

export function onMouseMove(game: Game, point: Point): void {
  moveCursorHand(game, point);
  follow(game, point);
  stroke(game, point, 1);
}

/** Comforts a character after enough strokes over the face. */
function stroke(game: Game, point: Point, strokes: number): void {
  for (const wish of findOpenWishes(game)) {
    if (!('stroke' in wish) || !drawsAt(game.stage, actor(game, wish.stroke), point)) continue;
    game.moveTimer += strokes;
    if (game.moveTimer < STROKES) continue;
    game.moveTimer = 0;
    fulfil(game, wish);
  }
}

function take(game: Game, wish: CarryWish, point: Point): void {
  const character = wish.leaves ? characterIn(actor(game, wish.leaves)) : undefined;
  if (wish.leaves) {
    signOf(game, wish).gotoAndStop(0);
    actor(game, wish.leaves).gotoAndStop('blank');
  }
  if (wish.from) {
    const prop = actor(game, wish.from);
    prop.gotoAndStop(prop.currentFrame + 1);
  }
  run(game, wish.taken);
  attachDragObject(game, wish, point, character);
  SetHand(game);
}

/** Closes the bubble, hides the guide hand, and continues the story. */
function fulfil(game: Game, wish: Wish): void {
  game.fulfilled = wish;
  signOf(game, wish).gotoAndStop(0);
  actor(game, 'hand').gotoAndStop('away');
  if (wish.of === 'pemby') game.pembyHintCalled = false;
  removeDragObject(game);
  run(game, wish.follows);
}
