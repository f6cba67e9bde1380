import { actor } from '../../controller/directions';
import type { Game } from '../../game';
import type { FrameScript } from '../../stage/clip';

// While the child has a wish to answer, nothing else draws the eye.

/** A bubble is open or about to open, or the child carries something. On the page before the level nobody wishes. */
export const wishWaits = (game: Game): boolean =>
  game.currentStep !== null &&
  (Boolean(game.carriedFor || game.showBubbleH || game.showBubbleO) ||
    ['bubble', 'ohint'].some((bubble) => actor(game, bubble).currentFrame > 0));

/** What else an animation does then: `scripts: { 72: whileWishWaits(0) }` begins anew on frame 72. */
export const whileWishWaits =
  (otherwise: number): FrameScript<Game> =>
  (clip, game) => {
    if (wishWaits(game)) clip.gotoAndPlay(otherwise);
  };
