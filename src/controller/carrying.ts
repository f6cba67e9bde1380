import type { Game } from '../game';
import type { CarryWish } from '../rules';
import { Clip } from '../stage/clip';
import { apply, type Point, sizeOf } from '../stage/matrix';
import { hideCursorHand } from './cursor-hand';
import { actor } from './directions';

/** Whoever is lifted rises a little. */
const LIFT = 12;
/** After so many units of the way somebody is half as far from the finger. In the end they hang by their middle. */
const NEARER = 50;

/** The copy of a thing or a person comes to the pointer and follows it until it is put where it's wanted. */
export function attachDragObject(game: Game, wish: CarryWish, point: Point): void {
  game.carriedFor = wish;
  game.dragObject = actor(game, wish.carry);
  game.dragObject.visible = true;
  game.dragObject.carried = true;
  follow(game, point);
  game.playSound('ClickSound');
  hideCursorHand(game);
  game.hideMouse();
}

export function follow(game: Game, { x, y }: Point): void {
  const { dragObject, grip } = game;
  if (!dragObject) return;
  const way = Math.hypot(x + grip.x - dragObject.x, y + grip.y - dragObject.y);
  const left = 0.5 ** (way / NEARER);
  game.grip = { x: grip.x * left, y: grip.y * left };
  Object.assign(dragObject, { x: x + game.grip.x, y: y + game.grip.y });
}

/** Somebody's neck on the stage, and how large they are drawn there. */
interface Stands extends Point {
  size: number;
}

/** Whoever a clip shows, if it isn't a thing. */
export function personIn(clip: Clip): Stands | undefined {
  const { body } = clip.timeline;
  if (body?.pair) {
    const world = clip.worldMatrix();
    return { ...apply(world, body.neck.x, body.neck.y), size: sizeOf(world) };
  }
  for (const part of clip.shown) {
    const person = part instanceof Clip && part.visible && personIn(part);
    if (person) return person;
  }
  return undefined;
}

/** The finger keeps somebody where it touched them: nobody leaps as they are taken. */
export function grip(game: Game, stood: Stands, finger: Point): void {
  const { dragObject } = game;
  const hangs = dragObject && personIn(dragObject);
  if (!hangs) return;
  const size = hangs.size / stood.size;
  const x = finger.x + (stood.x - finger.x) * size - hangs.x;
  const y = finger.y + (stood.y - finger.y) * size - hangs.y - LIFT;
  game.grip = { x, y };
  Object.assign(dragObject, { x: dragObject.x + x, y: dragObject.y + y });
}

/** Away from the stage. It may be taken again. */
export function removeDragObject(game: Game): void {
  if (!game.dragObject) return;
  Object.assign(game.dragObject, { x: -300, carried: false });
  game.dragObject = null;
  game.carriedFor = null;
  game.grip = { x: 0, y: 0 };
  game.showHand = true;
  game.showMouse();
}
