import type { Game } from '../game';
import type { Ads } from '../platform';

type Report = Parameters<Ads['on']>[0];

const FADE = 250;

/** Where a phone has no ads, the child plays peekaboo for a moment. Everything is reported as if an ad had come and gone. */
export function ownAds({ stage }: Game): Ads {
  const listeners: [Report, (type: string) => void][] = [];
  const report = (what: Report, type: string) => {
    for (const [report, listener] of listeners) if (report === what) listener(type);
  };

  return {
    on: (what, listener) => void listeners.push([what, listener]),
    prepare: (type) => stage.motion.after(0, () => report('loaded', type)),
    isInterstitialReady: (answer) => stage.motion.after(0, () => answer(true)),
    createBanner() {},
    show(type) {
      const { motion } = stage;
      const card = stage.root.add(stage.build('Peekaboo'));
      const close = () => {
        stage.root.remove(card);
        report('dismissed', type);
      };
      card.alpha = 0;
      report('willPresent', type);
      motion.move(card, { alpha: 1 }, FADE, undefined, () => report('presented', type));
      motion.after((card.totalFrames * 1000) / stage.ticksPerSecond, () =>
        motion.move(card, { alpha: 0 }, FADE, undefined, close),
      );
    },
  };
}
