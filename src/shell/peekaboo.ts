import type { Game } from '../game';
import { ease } from '../stage/motion';

const FADE = 250;
/** Too little to be seen, and enough to take the presses that would go to what lies beneath. */
const UNSEEN = 0.01;

/** Pemby plays peekaboo over whatever the stage shows. `covered` runs as soon as nothing else is seen. */
export function playPeekaboo({ stage, playSound }: Game, covered: () => void): void {
  const { motion } = stage;
  const card = stage.root.add(stage.build('Peekaboo'));
  card.on('press', () => playSound('ShortLaugh'));
  card.alpha = UNSEEN;
  motion.move(card, { alpha: 1 }, FADE, ease.linear, covered);
  motion.after((card.totalFrames * 1000) / stage.ticksPerSecond, () =>
    motion.move(card, { alpha: UNSEEN }, FADE, ease.linear, () => stage.root.remove(card)),
  );
}
