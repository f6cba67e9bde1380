/*
 * Registers the screen that celebrates the won game, and the three clapping or playing figures on
 * it. The screen places its parts by symbol name alone, so a name there must match the one under
 * which a symbol is registered. The party module is imported just for that effect: it registers
 * the praise, the rabbit, the confetti, the balloons and the flags. The figures are poses with
 * keys, and their first and last keys are alike, so each can repeat without a jump.
 */
import { symbol } from '../library';
import { shade } from '../library/prop';
import type { Stance } from '../rigs/figure/stance';
import { pose as grandpaPose } from '../rigs/grandpa/figure';
import { pose as grannyPose } from '../rigs/granny/figure';
import { pose } from '../rigs/pemby/front/figure';
import { linkRow } from '../shell/link-row';
import type { Child } from '../stage/symbol';
import './party';

/** The things on the table, front to back. */
const onTable: Record<string, Child> = {
  croissants: { of: 'Dishajisdmka', at: [326, 321], scale: 0.21 },
  grandpasGlass: { of: 'HASbb', at: [360, 272], scale: 0.27 },
  pembysGlass: { of: 'HASbb', at: [491, 284], scale: 0.27 },
  cake: { of: '_545', at: [523, 258], scale: 0.7 },
  basket: { of: 'mc_flowerbasketcopy2', at: [656, 320], scale: 0.95 },
  grannysGlass: { of: 'HASbb', at: [703, 281], scale: 0.27 },
  grandpasShade: shade(378, 329, 17, 4),
  pembysShade: shade(509, 341, 17, 4),
  cakeShade: shade(568, 347, 34, 6),
  grannysShade: shade(721, 338, 17, 4),
  wheelsShade: shade(452, 353, 47, 7),
};

// The children are listed from front to back, so their order decides what covers what: the things
// on the table must stay before the table, the people between the table and their chairs, and the
// garden last. The mask leaves of Grandpa's legs just what lies below y 380. A negative first
// scale mirrors a picture, as for the rabbit and Granny's chair.
symbol('YouWin', {
  masks: { underTheTable: { path: 'M0 380H800V480H0Z' } },
  children: {
    ...linkRow,
    BtnPlayAgain: { of: 'Symbol103_1', at: [746.2, 429.7] },
    title: { of: 'hooray', at: [133.6, 184.4] },
    rabbit: { of: 'rabbitCelebrates', at: [176, 404], scale: [-0.62, 0.62] },
    chinchilla: { of: 'Mc_Rollingcage', frame: 1, at: [450.2, 314.1], scale: 0.8 },
    ...onTable,
    table: { of: '_27', at: [275.8, 280.1], scale: [0.749, 0.751] },
    pemby: { of: 'bodyBabyplayingclapstickyouwincopy', at: [500.2, 235], scale: 0.564 },
    grandpa: { of: 'grandpaClaps', at: [341, 295], scale: 1.13, turn: -6.5 },
    grandpasLegs: { of: '_9', at: [289, 206], scale: 0.385, mask: 'underTheTable' },
    granny: { of: 'grannyClaps', at: [649.2, 303.9], scale: 0.688, turn: 13.7 },
    grannysChair: { of: '_31', at: [785.3, 247], scale: [-0.648, 0.644] },
    grandpasChair: { of: '_31', at: [264, 250.3], scale: [0.671, 0.668] },
    pembysChair: { of: '_31', at: [443.2, 248], scale: [0.648, 0.652] },
    floorShade: { of: '_28', at: [261.9, 363.2], scale: [0.937, 0.93] },
    confetti: { of: 'confettiPops' },
    balloons: { of: 'balloons' },
    flags: { of: 'flags', still: true },
    garden: { of: 'bgstep3a', at: [-118, -48.8], scale: 1.21 },
  },
});

// Pemby sways to her own music.
symbol('bodyBabyplayingclapstickyouwincopy', () => {
  // The two arms mirror each other: x and turn change sign, y and elbow don't. Change both sides
  // alike.
  const apart = { near: { to: [-92, 40], turn: -100, elbow: 1 }, far: { to: [92, 40], turn: 100, elbow: 1 } } as const;
  // This sets the arms alone, so the sway of head and body comes just from the keys between the
  // beats.
  const together = {
    near: { to: [-46, 66], turn: -62, elbow: 0.15 },
    far: { to: [46, 66], turn: 62, elbow: 0.15 },
  } as const;
  // The sticks meet at frames 4, 11, 19 and 27, four times for one sway to either side.
  return pose({
    frames: 32,
    head: 'crown',
    mouth: 'smile',
    nearHand: 'closed',
    farHand: 'closed',
    front: { near: '0-', far: '0-' },
    carries: {
      nearStick: { of: 'mc_Clapsticks', with: 'nearHand', at: [-22, 12], turn: 90, scale: 2.7 },
      farStick: { of: 'mc_Clapsticks', with: 'farHand', at: [-22, 12], turn: 90, scale: 2.7 },
    },
    keys: {
      0: { ...apart, head: { turn: 0 }, body: { turn: 0 } },
      4: together,
      7: { ...apart, head: { turn: 8.9 }, body: { turn: 3.7 } },
      11: together,
      15: { ...apart, head: { turn: 0 }, body: { turn: 0 } },
      19: together,
      23: { ...apart, head: { turn: -8.1 }, body: { turn: -2.5 } },
      27: together,
      31: { ...apart, head: { turn: 0 }, body: { turn: 0 } },
    },
  });
});

// Granny and Grandpa applaud the player, each in their own rhythm.
const claps = (frames: number, apart: Stance, together: Stance) =>
  ({
    frames,
    nearHand: 'open',
    farHand: 'open',
    front: { near: '0-', far: '0-' },
    keys: { 0: apart, [frames / 2]: together, [frames - 1]: apart },
  }) as const;

// Her hands are apart at frame 0, meet at 14 / 2 = 7 and are apart again at 13. The count of
// frames must be even, or the middle key would fall between two frames.
symbol('grannyClaps', () =>
  grannyPose({
    body: 'seated',
    mouth: 'smile',
    ...claps(
      14,
      {
        near: { to: [84, -66], turn: 130, elbow: 0.3 },
        far: { to: [-28, -66], turn: -130, elbow: 0.7 },
        head: { turn: 0 },
      },
      { near: { to: [50, -74], turn: 150 }, far: { to: [6, -74], turn: -150 }, head: { turn: 3 } },
    ),
  }),
);
// With 18 frames his hands meet at frame 9. Started together, he and Granny are in step again
// after 126 frames, which are 7 of his rounds and 9 of hers.
symbol('grandpaClaps', () =>
  grandpaPose({
    as: 'home',
    mouth: 'laughing',
    ...claps(
      18,
      {
        near: { to: [-26, -26], turn: -55, elbow: 0.2 },
        far: { to: [34, -28], turn: 90, elbow: 0.8 },
        head: { turn: 0 },
      },
      { near: { to: [3, -33], turn: -24 }, far: { to: [7, -32], turn: 78 }, head: { turn: -2.2 } },
    ),
  }),
);
