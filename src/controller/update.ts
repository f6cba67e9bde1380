/*
 * Advances a level by one tick, in a fixed order: bubbles, Pemby's moods, the opening, the
 * countdown to the level-up board, then orders. The steps share their counters and flags through
 * the game object, and one of these flags, `endGame`, shuts the whole function off once the
 * countdown has run out.
 */
import type { Game } from '../game';
import { openRequested } from './bubbles';
import { actor, run } from './directions';
import { babyReaction, showConcern, stopPembyLoopSounds } from './moods';
import { hush } from './music';
import { awaitOrder } from './orders';

/** How long the level's last scene shows before the level-up board comes. */
const LAST_SCENE_TICKS = 80;

/** Runs a level's rules each tick, after everything in the level has moved. */
export function update(game: Game): void {
  if (game.endGame || game.lockGame) return;
  const { carriedFor } = game;
  const isPembyCarried = carriedFor?.of === 'pemby' && carriedFor.leaves !== undefined;
  // Stands before the check for a pause, so these loops are hushed even while the level is paused.
  if (isPembyCarried) hush(game, 'watchSND', 'sobSND', 'tensedSND', 'laughSND', 'clapSND');
  if (game.Paused || game.levelupDone) return;
  openRequested(game);
  babyReaction(game);
  stopPembyLoopSounds(game);
  showConcern(game);
  if (game.canShow) awaitOpening(game);
  countDown(game);
  awaitOrder(game);
}

function awaitOpening(game: Game): void {
  const { ticks, follows } = game.rules!.opening;
  if (++game.orderWait < ticks) return;
  game.canShow = false;
  run(game, follows);
}

function countDown(game: Game): void {
  const { end } = game.rules!;
  if (!end || actor(game, end[0]).currentLabel !== end[1]) return;
  // The counter isn't reset if the label changes in between. The first 79 ticks return here; the
  // 80th ends the level.
  if (++game.timeCounter1 < LAST_SCENE_TICKS) return;
  game.endGame = true;
  game.showLevelUp();
}
