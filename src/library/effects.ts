import type { Child, Place } from '../stage/symbol';
import { symbol } from './index';

// Hearts, notes, tears and butterflies.

/** A heart or note that rises from the origin, swaying, grows, and fades. */
interface Riser {
  of: string;
  /** Its first frame, the one on which it begins to fade, and the last. */
  from: number;
  fades: number;
  to: number;
  /** Its place on the last frame. */
  far: readonly [x: number, y: number];
  /** Its size at first and at its largest. */
  scale: readonly [small: number, large: number];
}

function rising({ of, from, fades, to, far, scale: [small, large] }: Riser): Child {
  return {
    of,
    on: `${from}-${to}`,
    moves: (frame) => {
      const progress = Math.min(Math.max((frame - from) / (to - from), 0), 1);
      const sway = Math.sin(progress * 3 * Math.PI) * 0.09 * far[1];
      return {
        at: [far[0] * progress + sway, far[1] * progress],
        scale: small + (large - small) * Math.sin(Math.min(progress * 1.5, 1) * (Math.PI / 2)),
        turn: Math.cos(progress * 3 * Math.PI) * 9,
        alpha: frame < fades ? Math.min(1, (frame - from + 3) / 8) : (to - frame) / (to - fades),
      };
    },
  };
}

for (const name of ['Heart01', 'Heart001'])
  symbol(name, {
    frames: 83,
    children: {
      first: rising({ of: 'Mc_Baloon11', from: 0, fades: 43, to: 82, far: [-161, -243], scale: [0.14, 0.42] }),
      second: rising({ of: 'Mc_Baloon11', from: 10, fades: 51, to: 82, far: [-161, -243], scale: [0.14, 0.28] }),
    },
  });

const note = (from: number, fades: number, x: number, y: number, large: number): Child =>
  rising({ of: 'Mc_music', from, fades, to: 88, far: [x, y], scale: [0.1, large] });
symbol('music', {
  frames: 89,
  children: {
    note1: note(0, 74, 392, -253, 0.5),
    note2: note(6, 74, 400, -205, 0.35),
    note3: note(21, 65, 370, -265, 0.35),
    note4: note(43, 73, 215, -170, 0.35),
    note5: note(56, 77, 150, -125, 0.3),
    note6: note(68, 80, 110, -75, 0.27),
  },
});

const tear: Child = { of: 'eyedropshspe01', keys: { 6: { scale: [1, 0.69], y: -1.2 }, 12: { scale: 1, y: 0 } } };
for (const name of ['sobingdrop', 'teardrop']) symbol(name, { children: { tear } });

/** A butterfly beats its wings five times, and rests. */
symbol('butterfly', {
  frames: 30,
  children: {
    wings: {
      of: 'Bitmap43',
      reg: [12.5, 12.5],
      keys: Object.fromEntries(
        [0, 4, 8, 12, 16].flatMap((from) => [
          [from, { scale: 1 }],
          [from + 2, { scale: [0.3, 1] }],
          [from + 4, { scale: 1 }],
        ]),
      ),
    },
  },
});

/** Makes a butterfly that flies in a loop. `place` gets an angle from 0 to 2π. */
export function roamingButterfly(name: string, frames: number, place: (angle: number) => Place): void {
  symbol(name, {
    frames,
    children: { butterfly: { of: 'butterfly', moves: (frame) => place((2 * Math.PI * frame) / frames) } },
  });
}
