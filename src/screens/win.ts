import { symbol } from '../library';
import { pose } from '../rigs/pemby/front/figure';
import { linkRow } from '../shell/link-row';

symbol('YouWin', {
  children: {
    ...linkRow,
    BtnPlayAgain: { of: 'Symbol103_1', at: [746.2, 429.7] },
    title: { of: 'you_winNew', at: [18.4, 95.2], scale: 0.511 },
    chinchilla: { of: 'Mc_Rollingcage', frame: 1, at: [450.2, 314.1], scale: 0.8 },
    table: { of: '_27', at: [275.8, 280.1], scale: [0.749, 0.751] },
    pemby: { of: 'bodyBabyplayingclapstickyouwincopy', at: [500.2, 235], scale: 0.564 },
    grandpa: { of: 'Mc_happy', at: [341, 295], scale: 1.13, turn: -6.5 },
    granny: { of: 'Mc_Gmsittinghappy', at: [649.2, 303.9], scale: 0.688, turn: 13.7 },
    grannysChair: { of: '_31', at: [785.3, 247], scale: [-0.648, 0.644] },
    grandpasChair: { of: '_31', at: [264, 250.3], scale: [0.671, 0.668] },
    pembysChair: { of: '_31', at: [443.2, 228.6], scale: [0.648, 0.652] },
    shade: { of: '_28', at: [261.9, 363.2], scale: [0.937, 0.93] },
    garden: { of: 'bgstep3a', at: [-118, -48.8], scale: 1.21 },
  },
});

// Pemby sways to her own music.
symbol('bodyBabyplayingclapstickyouwincopy', () => {
  const apart = { near: { to: [-92, 40], turn: -100, elbow: 1 }, far: { to: [92, 40], turn: 100, elbow: 1 } } as const;
  const together = {
    near: { to: [-46, 66], turn: -62, elbow: 0.15 },
    far: { to: [46, 66], turn: 62, elbow: 0.15 },
  } as const;
  return pose({
    frames: 32,
    head: 'crown',
    mouth: 'happy',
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
