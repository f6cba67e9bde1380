import { enter, send, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { emphasis, type Stance } from '../../../rigs/figure/stance';
import { baskets } from '../../../rigs/granny/baskets';
import { basket } from '../../../rigs/granny/idle';
import { farAside, leg, nearAside, walking } from '../../../rigs/granny/walk';
import type { Child } from '../../../stage/symbol';
import { granny } from '../../cast';
import { cookWalksAhead, doughnutsAreBack, grannyFalls, grannyStandsAgain } from '../onlookers';
import { pull, run } from '../pemby/walks';

// Granny talks about the crown, slips on a chips packet, and in the end walks home.

const tells: Stance = { head: { turn: 3.5, y: -2 }, far: { to: [-92, -16], turn: 60 } };
export const crowntalk = granny('Mc_Gmnormaltalktopembycopy', {
  frames: 106,
  eyes: 'aside',
  mouth: 'smile',
  farHand: { 0: 'open', 9: 'palm', 104: 'open' },
  keys: { 0: 'rest', ...emphasis(tells, 17, 93), 105: 'rest' },
  carries: basket(baskets.full),
  says: { words: 'text134', at: [-110, -281], tail: 'right', from: 10, full: 20, to: 92 },
  cues: { 10: [send('bubble', 0), send('bubble.hint', 'blank')] },
  follows: [send('pemby2', 'sayok'), send('granny2', 'normal')],
});

/** Her place by frame: she moves forward, and a little away from the viewer. */
const slip = {
  0: [15, -9],
  8: [-30, -12],
  16: [-76, -15],
  24: [-118, -20],
  30: [-122, -20],
  35: [-126, -22],
  38: [-128, -22],
  44: [-154, -25],
} as const;
type SlipFrame = keyof typeof slip;
type Leg = readonly [turn: number, lifted?: number, aside?: number];
/** Moves a stance to her place on this frame. */
const stanceAt = (frame: SlipFrame, { body, ...stance }: Stance, near: Leg, far: Leg): Stance => {
  const [x, y] = slip[frame];
  const legAt = (hip: number, [turn, lifted = 0, aside = 0]: Leg) => leg(hip + x + aside, turn, lifted - y);
  return {
    ...stance,
    body: { x, y, turn: 0, ...body },
    nearLeg: legAt(nearAside, near),
    farLeg: legAt(farAside, far),
  };
};

const armsSwinging: Stance = { far: { to: [-90, 24] }, near: { by: [6, 0] } };
/** The arm with the basket flies forward, the other one up and back, for balance. */
const slipping: Stance = {
  body: { turn: -14 },
  head: { turn: 4, y: -4 },
  far: { to: [-210, -64], turn: 66 },
  near: { to: [157, -164], turn: -123, elbow: 1 },
};
const recovering: Stance = {
  body: { turn: -3 },
  head: { turn: 2 },
  far: { to: [-176, -20], turn: 50 },
  near: { to: [153, -35], turn: -70, elbow: 0.5 },
};
/** Pemby holds her hand. */
const heldByPemby: Stance = { ...slipping, near: { to: [145, 24], turn: -40, elbow: 0, longer: 0.1 } };

/** Her shadow, which moves with her on the ground. */
const shadow = (): Child => {
  const keys = Object.fromEntries(
    Object.entries(slip).map(([frame, [x, y]]) => [frame, { at: [x + 28, y + 240] as const }]),
  );
  return { of: 'Symbol70', scale: 0.9, ...keys[0], keys };
};

/** Pemby's places as she starts, takes Granny's hand, and stops. */
const atFlowers = { at: [514.1, 19.3], scale: 0.834 } as const;
const atGranny = { at: [114.9, 32.7], scale: 0.873 } as const;
const besideGranny = { at: [87.4, 32.7] } as const;
const pembysRun = { 20: atFlowers, 38: atGranny, 40: atGranny, 44: besideGranny } as const;

export const grannygo = granny('Mc_Gmwalktohome', {
  frames: 45,
  eyes: { 0: 'ahead', 17: 'worried', 38: 'behind' },
  mouth: { 0: 'calm', 18: 'unhappy' },
  keys: {
    0: stanceAt(0, armsSwinging, [14], [-14]),
    8: stanceAt(8, { far: { to: [-76, 36] }, near: { by: [20, -4] }, head: { turn: 2.5 } }, [0], [0]),
    16: stanceAt(16, { ...armsSwinging, head: { turn: 0 } }, [-14], [14]),
    24: stanceAt(24, slipping, [-36, 22, -28], [-12, 0, -12]),
    30: stanceAt(30, recovering, [-18, 6, -10], [-4]),
    35: stanceAt(35, heldByPemby, [-36, 22, -28], [-12, 0, -12]),
    38: stanceAt(38, { ...heldByPemby, far: { to: [-140, -26], turn: 40 } }, [-36, 22, -28], [-12, 0, -12]),
    41: { near: { to: [146, 26], turn: -33 }, far: { to: [-58, 12], turn: 4 } },
    44: stanceAt(
      44,
      { head: { turn: 0, y: 0 }, near: { to: [141, 37], turn: -23 }, far: { to: [44, 24], turn: -40 } },
      [0],
      [0],
    ),
  },
  // The arm crosses in front of her, to bring the basket to her other hand.
  front: { far: '39-' },
  carries: {
    basket: { of: baskets.full, with: 'farHand', level: true, upright: true, at: [-9, 78], scale: 1.084 },
  },
  inFront: {
    pull: { of: pull, sync: 0, on: '24-', ...atFlowers, keys: pembysRun },
    run: { of: run, on: '20-23', ...atFlowers, keys: pembysRun },
  },
  behind: {
    wraper: { of: 'chipscopy4', at: [-50.8, 240.9], scale: [-3.267, 3.267], turn: -69.4 },
    shadow: shadow(),
  },
  cues: {
    0: [cookWalksAhead],
    // Her head hides the doughnuts as they return.
    12: [doughnutsAreBack],
    20: [send('pemby2', 'blank'), ...grannyFalls],
  },
  follows: [sound('AfterSlip'), enter('pemby3', 'careful'), send('granny2', 'normalgo'), ...grannyStandsAgain],
});

const walkCycle = symbol('Mc_Gmwalkcopy3', () => walking({ stride: 40 }));
export const walk = symbol('grannywak', {
  stops: [119],
  children: {
    granny: {
      of: walkCycle,
      at: [43.8, 6.7],
      scale: [-0.772, 0.772],
      reg: [-27.4, 5.5],
      sync: 0,
      keys: { 119: { x: 513.1 } },
    },
  },
});
