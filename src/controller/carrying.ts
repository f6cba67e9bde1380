import type { Game } from '../game';
import type { CarryWish } from '../rules';
import type { Point } from '../stage/matrix';
import { hideCursorHand } from './cursor-hand';
import { actor } from './directions';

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
  if (game.dragObject) Object.assign(game.dragObject, { x, y });
}

/** Away from the stage. It may be taken again. */
export function removeDragObject(game: Game): void {
  if (!game.dragObject) return;
  Object.assign(game.dragObject, { x: -300, carried: false });
  game.dragObject = null;
  game.carriedFor = null;
  game.showHand = true;
  game.showMouse();
}
