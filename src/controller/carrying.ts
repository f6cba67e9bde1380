import type { Game } from '../game';
import type { CarryWish } from '../rules';
import { Clip } from '../stage/clip';
import { apply, type Point, sizeOf } from '../stage/matrix';
import { hideCursorHand } from './cursor-hand';
import { actor } from './directions';

/** Things and characters rise when taken, so that even a tap moves them. */
const LIFT = 12;
/** How far the finger moves to halve its distance to the carried copy. */
const HALVING_DISTANCE = 50;

/** Shows the copy that follows the pointer until it is put down. */
export function attachDragObject(game: Game, wish: CarryWish, point: Point, taken?: Character): void {
  const copy = actor(game, wish.carry);
  game.carriedFor = wish;
  game.dragObject = copy;
  Object.assign(copy, { ...point, visible: true, carried: true });
  hold(game, point, gripOn(copy, point, taken));
  game.playSound('ClickSound');
  hideCursorHand(game);
  game.hideMouse();
}

/** Where the copy hangs at first, relative to the finger. Characters don't jump: the finger holds them where it touched them. */
function gripOn(copy: Clip, finger: Point, taken: Character | undefined): Point {
  const carried = taken && characterIn(copy);
  if (!carried) return { x: 0, y: -LIFT };
  const size = carried.size / taken.size;
  return {
    x: finger.x + (taken.x - finger.x) * size - carried.x,
    y: finger.y + (taken.y - finger.y) * size - carried.y - LIFT,
  };
}

/** Moves the carried copy with the finger, and a little closer to it. */
export function follow(game: Game, point: Point): void {
  const { dragObject, grip } = game;
  if (!dragObject) return;
  const moved = Math.hypot(point.x + grip.x - dragObject.x, point.y + grip.y - dragObject.y);
  const kept = 0.5 ** (moved / HALVING_DISTANCE);
  hold(game, point, { x: grip.x * kept, y: grip.y * kept });
}

function hold(game: Game, { x, y }: Point, grip: Point): void {
  game.grip = grip;
  Object.assign(game.dragObject!, { x: x + grip.x, y: y + grip.y });
}

/** The position of a character's neck on the stage, and the character's scale. */
interface Character extends Point {
  size: number;
}

/** Finds the character that a clip shows. Things have none. */
export function characterIn(clip: Clip): Character | undefined {
  const { body } = clip.timeline;
  if (body?.pair) {
    const world = clip.worldMatrix();
    return { ...apply(world, body.neck.x, body.neck.y), size: sizeOf(world) };
  }
  for (const part of clip.shown) {
    const character = part instanceof Clip && part.visible && characterIn(part);
    if (character) return character;
  }
  return undefined;
}

/** Moves the copy off the stage. */
export function removeDragObject(game: Game): void {
  if (!game.dragObject) return;
  Object.assign(game.dragObject, { x: -300, carried: false });
  game.dragObject = null;
  game.carriedFor = null;
  game.grip = { x: 0, y: 0 };
  game.showHand = true;
  game.showMouse();
}
