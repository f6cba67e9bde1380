import type { Game } from '../game';
import type { CarryWish } from '../rules';
import { Clip } from '../stage/clip';
import { apply, type Point, sizeOf } from '../stage/matrix';
import { hideCursorHand } from './cursor-hand';
import { actor } from './directions';

/** What is taken rises by this much, so that even a tap shows that it was. */
const LIFT = 12;
/** After so many units of the way it is half as far from the finger. In the end it hangs by its middle. */
const NEARER = 50;

/** The copy of a thing or a person comes to the pointer and follows it until it is put where it's wanted. */
export function attachDragObject(game: Game, wish: CarryWish, point: Point, stood?: Stands): void {
  const copy = actor(game, wish.carry);
  game.carriedFor = wish;
  game.dragObject = copy;
  Object.assign(copy, { ...point, visible: true, carried: true });
  hold(game, point, gripOn(copy, point, stood));
  game.playSound('ClickSound');
  hideCursorHand(game);
  game.hideMouse();
}

/** It rises a little. The finger keeps a person where it touched them: nobody leaps as they are taken. */
function gripOn(copy: Clip, finger: Point, stood: Stands | undefined): Point {
  const hangs = stood && personIn(copy);
  if (!hangs) return { x: 0, y: -LIFT };
  const size = hangs.size / stood.size;
  return {
    x: finger.x + (stood.x - finger.x) * size - hangs.x,
    y: finger.y + (stood.y - finger.y) * size - hangs.y - LIFT,
  };
}

export function follow(game: Game, point: Point): void {
  const { dragObject, grip } = game;
  if (!dragObject) return;
  const way = Math.hypot(point.x + grip.x - dragObject.x, point.y + grip.y - dragObject.y);
  const left = 0.5 ** (way / NEARER);
  hold(game, point, { x: grip.x * left, y: grip.y * left });
}

function hold(game: Game, { x, y }: Point, grip: Point): void {
  game.grip = grip;
  Object.assign(game.dragObject!, { x: x + grip.x, y: y + grip.y });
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
