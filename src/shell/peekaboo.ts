import type { Game } from '../game';
import { ease } from '../stage/motion';

/** The time in which Pemby's garden slides in or out. */
const SLIDE_MS = 300;
/** The height of the clouds above the garden. */
const CLOUDS_HEIGHT = 40;

/**
 * Shows Pemby's game of peekaboo: her garden slides over the stage from below, and down again.
 * `covered` runs when the garden covers everything, `over` as it begins to slide out.
 */
export function playPeekaboo({ stage, playSound }: Game, covered: () => void, over: () => void): void {
  const { motion, height } = stage;
  const below = height + CLOUDS_HEIGHT;
  const card = stage.root.add(stage.build('Peekaboo'));
  card.on('press', () => playSound('ShortLaugh'));
  card.y = below;
  motion.move(card, { y: 0 }, SLIDE_MS, ease.sineOut, covered);
  motion.after((card.totalFrames * 1000) / stage.ticksPerSecond, () => {
    motion.move(card, { y: below }, SLIDE_MS, ease.inOut, () => stage.root.remove(card));
    over();
  });
}
