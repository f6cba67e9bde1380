import { actor } from '../../controller/directions';
import type { Game } from '../../game';
import type { FrameScript } from '../../stage/clip';

// While a wish waits for the player, other animations don't distract.

/** True if a bubble is open or about to open, or the player carries something. Always false between levels. */
export const wishWaits = (game: Game): boolean =>
  game.currentStep !== null &&
  (Boolean(game.carriedFor || game.showBubbleH || game.showBubbleO) ||
    ['bubble', 'ohint'].some((bubble) => actor(game, bubble).currentFrame > 0));

/** Makes a script that goes to the given frame if a wish waits, as in `scripts: { 72: ifWishWaits(0) }`. */
export const ifWishWaits =
  (frame: number): FrameScript<Game> =>
  (clip, game) => {
    if (wishWaits(game)) clip.gotoAndPlay(frame);
  };
