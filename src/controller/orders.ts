import type { Game } from '../game';
import { bubbleOf, open, request } from './bubbles';
import { run } from './directions';

// Orders are wishes that come in random order. The direction `ordersBegin` starts them.

/** Runs each tick: asks for the next order when nothing else happens. */
export function awaitOrder(game: Game): void {
  if (game.busy || !game.rules?.orders) return;
  if (game.orderTime > 0) game.orderTime--;
  else {
    game.orderTime = -1;
    getOrder(game);
  }
}

function getOrder(game: Game): void {
  const left = game.orderArray.length > 0 ? game.orderArray : game.orderArray1;
  [game.currentDemand] = left.splice(Math.floor(game.random() * left.length), 1);
  game.busy = true;
  const wish = game.rules?.wishes.find(({ wish }) => wish === game.currentDemand);
  const ask = game.rules?.orders?.atOnce ? open : request;
  if (wish) ask(game, bubbleOf(wish), wish.wish);
}

/** Counts an order as met: the next one may come. After the last one the story continues. */
export function checkComplete(game: Game): void {
  const orders = game.rules?.orders;
  if (!orders) return;
  game.busy = false;
  game.totalToyCount++;
  if (game.totalToyCount === orders.lists.flat().length) {
    game.busy = true;
    run(game, orders.follows);
  }
  run(game, orders.met);
}
