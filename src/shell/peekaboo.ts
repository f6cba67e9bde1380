import type { Game } from '../game';
import { ease } from '../stage/motion';

/** So many milliseconds her garden needs to come and to go. */
const SLIDE = 300;
/** The clouds on top of it. */
const CLOUDS = 40;

/**
 * Pemby plays peekaboo over whatever the stage shows: her garden slides over it from below, and down again.
 * `covered` runs as soon as nothing else is seen, `over` just before something else is.
 */
export function playPeekaboo({ stage, playSound }: Game, covered: () => void, over: () => void): void {
  const { motion, height } = stage;
  const below = height + CLOUDS;
  const card = stage.root.add(stage.build('Peekaboo'));
  card.on('press', () => playSound('ShortLaugh'));
  card.y = below;
  motion.move(card, { y: 0 }, SLIDE, ease.sineOut, covered);
  motion.after((card.totalFrames * 1000) / stage.ticksPerSecond, () => {
    motion.move(card, { y: below }, SLIDE, ease.inOut, () => stage.root.remove(card));
    over();
  });
}
