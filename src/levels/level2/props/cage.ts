import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { picture } from '../../../library/pictures';
import { area } from '../../../library/prop';
import { onSheet } from '../../../library/sheet';
import type { Child } from '../../../stage/symbol';
import { chinchilla } from '../others/chinchilla';

// The chinchilla's cage: a wheel on a stand, in which it runs.

symbol('rateye', {
  children: {
    near: { of: '_338', at: [5, 0], scale: 0.182, reg: [22.5, 25] },
    far: { of: '_338', at: [-8, 0], scale: [-0.086, 0.168], reg: [22.5, 25] },
  },
});

symbol('Mc_Ratcrawl', () => ({
  frames: 7,
  ...chinchilla({
    0: {},
    3: {
      nod: 9,
      body: { by: [0, 1.3] },
      tail: { turn: -14 },
      leg: { turn: -12 },
      foot: { turn: -20, by: [5, 0] },
      upperPaw: { turn: 10 },
      paw: { turn: 26, by: [-2, 0] },
      farPaw: { turn: -14, by: [6, 0] },
    },
    6: {},
  }),
}));

// The wheel's steps, between its rings. They alternate between two angles while it turns.
symbol('stairs', () => ({
  frames: 4,
  children: { steps: { ...drawing('_324'), x: 0.6, y: -4.5, steps: { 2: { turn: 10.9 } } } },
}));

const stand = (id: string): Child => onSheet(id, picture('_325').at);
symbol('Circle01', { children: { wheel: { of: 'r1', keys: { 29: { turn: -360 } } } } });
const ring: Child = { of: 'Circle01', at: [-6.6, -5.3], scale: [0.891, 1] };
const backRing: Child = { of: 'Circle01', at: [7.9, -8.3], scale: [0.858, 0.95] };

/** The wheel on its stand, on some frames. It turns, unless `held` keeps it at its first frame. */
const wheel = (on: string, held?: { frame: 0 }, inside?: Record<string, Child>): Record<string, Child> => ({
  [`front ${on}`]: { ...stand('_325'), on },
  [`ring ${on}`]: { ...ring, ...held, on },
  [`axle ${on}`]: { ...stand('_326'), on },
  ...inside,
  [`stairs ${on}`]: { of: 'stairs', ...held, on },
  [`backRing ${on}`]: { ...backRing, ...held, on },
  [`back ${on}`]: { ...stand('_327'), on },
});
const still = { frame: 0 } as const;

/** Six turns of the wheel, as long as its sound. */
const RUN_FRAMES = 180;
// The chinchilla runs, and then rests in the wheel. Outside levels, where the wheel isn't heard, it runs on.
symbol('wheelRun', () => {
  const [running, resting] = [`0-${RUN_FRAMES - 1}`, `${RUN_FRAMES}-`];
  const uphill = { at: [-3, 2], turn: 50.5 } as const;
  const chinchilla = { of: 'Mc_Ratcrawl', scale: 0.96 } as const;
  return {
    frames: RUN_FRAMES + 7,
    stops: [RUN_FRAMES + 6],
    scripts: { [RUN_FRAMES - 1]: (clip, game) => void (game.currentStep || clip.gotoAndPlay(0)) },
    children: {
      ...wheel(running, undefined, { runs: { ...chinchilla, ...uphill, on: running } }),
      ...wheel(resting, still, {
        rests: {
          ...chinchilla,
          ...still,
          on: resting,
          keys: { [RUN_FRAMES]: uphill, [RUN_FRAMES + 6]: { at: [2, 5], turn: 24 } },
        },
      }),
    },
  };
});
symbol('rolling', { children: { wheel: { of: 'wheelRun' } } });

// The cage on the floor: at rest, turning with the chinchilla, hidden.
symbol('Mc_Rollingcage', () => ({
  labels: { resting: 0, running: 1, blank: 2 },
  stops: [0],
  children: {
    area: area(-53.3, -53, 55.6, 55.9),
    ...wheel('0', still),
    rolling: { of: 'rolling', at: [0.1, 0.3], on: '1' },
    floor: { ...stand('_339'), on: '0-1' },
  },
}));

// The cage in the cupboard: turning (never shown), taken, at rest.
symbol('Mc_Rollingcagecopy', () => ({
  labels: { running: 0, taken: 1, blank: 2 },
  stops: [0],
  children: {
    area: area(-54.8, -65.3, 82.7, 66.6),
    ...wheel('0'),
    ...wheel('2', still),
    floor: { ...stand('_339'), on: '0 2' },
  },
}));
