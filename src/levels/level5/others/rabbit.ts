/*
 * Builds a jointed rabbit from separate pictures, poses it in short clips, and lines these up in
 * `rabbitComesOut`. That clip waits at frame 0, plays the run out of the hole, and stops at 25,
 * where the rabbit sits and the others laugh. Later states have a labelled frame each, up to 29.
 * Eating ends by sending `goaway`, and the hop away ends by sending Grandpa to his planting and
 * Pemby to watch him.
 */
import { feel, letWait, loop, send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { parts } from '../../../library/parts';
import { spot } from '../../../library/prop';
import { inOwnSpace, onJoint } from '../../../library/sheet';
import { animal } from '../../../rigs/animal';
import { eye } from '../../../rigs/eye';
import { chain, rotation, scaling, translation } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { animation } from '../../cast';
import { meanwhile } from '../pemby/moods';

// The rabbit that lives under the carrot. It is drawn facing left, and mirrored in `rabbitComesOut`.

parts('Mc_Rabbit_body', ['_602', null, null]);
parts('Mc_Rabbit_back_leg', ['_65546', null, null]);
parts('Mc_Rabbit_frontleg', ['_54645', null, null, null, null]);
parts('Mc_Rabbit_lip', ['_01', '_6', '_5', '_01', '_3', null, null, null, null]);
/**
 * These are positions in the lip list above: 0 is `_01`, 1 is `_6` and 2 is `_5`. Reordering that
 * list changes the expressions.
 */
const [smiling, chewing, laughing] = [0, 1, 2];

const pair = (left: Child, right: Child) => ({ children: { left, right } });
// Both names get the same open lids, so the two pairs of eyes made below differ only in their
// gaze.
for (const open of ['Symbol4HGJHGJ', 'Symbol7copy3']) symbol(open, () => pair(inOwnSpace('_61a'), inOwnSpace('_62a')));
symbol('Symbol6copy3', () => pair(inOwnSpace('_63a'), inOwnSpace('_64a')));
// One picture serves both pupils. The offsets lie 0.4 short, both ways, of the centres of the eye
// openings in `eyes`, which are (-19, 6) and (17, 7), so a change to the openings means moving
// these as well.
symbol('Symbol9copy3', () => {
  const drawn = inOwnSpace('_60a');
  const pupil = (x: number, y: number): Child => ({ ...drawn, at: [drawn.at[0] + x, drawn.at[1] + y] });
  return pair(pupil(-19.4, 5.6), pupil(16.6, 6.6));
});

/** Makes both eyes in one clip. `gaze` moves the pupils. */
const eyes = (name: string, openLids: string, gaze: readonly [x: number, y: number]): void =>
  eye(name, () => ({
    frames: 40,
    blink: [4, 4, 7],
    opening:
      'M-29.2 6A10.2 11.2 0 1 1-8.8 6 10.2 11.2 0 1 1-29.2 6ZM6.8 7A10.2 11.2 0 1 1 27.2 7 10.2 11.2 0 1 1 6.8 7Z',
    layers: {
      leftBrow: { of: 'Symbol99', at: [-21, -12.6], scale: [-0.894, 0.894], turn: -8 },
      rightBrow: { of: 'Symbol99', at: [19, -11.6], turn: 8 },
      pupils: [{ of: 'Symbol9copy3', at: gaze, mask: 'opening' }, null, null],
      lids: [{ of: openLids }, null, { of: 'Symbol6copy3' }],
    },
  }));
eyes('Mc_Rabbit_eyes', 'Symbol4HGJHGJ', [0, 0]);
// The pupils sit 2 further left and 5 lower, for looking at the carrot while eating. The mask
// keeps them inside the openings.
eyes('Mc_Rabbit_eyesdown', 'Symbol7copy3', [-2, 5]);

/**
 * The same picture as the near ear, mirrored and about 7 percent smaller.
 */
const farEar = chain(translation(-60, -38), rotation(-15), scaling(-0.931, 0.931));
/**
 * The result is a function: it takes poses by frame, and optionally changes to the parts, and
 * returns what a symbol needs besides its length. Far limbs reuse the near pictures with a rest
 * place of their own. The `extra` parts are for poses that name them under `wears`, as eating does
 * even with an empty `arm: {}`.
 */
const rabbit = animal({
  of: 'rabbit',
  neck: { x: -34, y: 14 },
  middle: { x: 6, y: 40 },
  parts: {
    arm: { of: 'Mc_rabbit_arm', rest: onJoint('_8'), extra: true },
    carrot: {
      of: 'carrotInPaw',
      rest: chain(translation(-78, 51), rotation(-127)),
      extra: true,
    },
    hind: { of: 'Mc_Rabbit_back_leg', frame: 0, rest: onJoint('_65546') },
    paw: { of: 'Mc_Rabbit_frontleg', frame: 0, rest: onJoint('_54645') },
    ear: { of: 'Mc_Rabbit_ear', rest: onJoint('_2'), head: true },
    lip: { of: 'Mc_Rabbit_lip', frame: smiling, rest: onJoint('_01'), head: true },
    eyes: { of: 'Mc_Rabbit_eyes', rest: translation(-46, -14), head: true },
    face: { of: 'Mc_Rabbit_face', rest: onJoint('_613'), head: true },
    farEar: { of: 'Mc_Rabbit_ear', rest: farEar, head: true },
    body: { of: 'Mc_Rabbit_body', frame: 0, rest: onJoint('_602') },
    farHind: { of: 'Mc_Rabbit_back_leg', frame: 0, rest: translation(29, 43.6) },
    tail: { of: 'Mc_Rabbit_teal', rest: onJoint('_612') },
    farPaw: { of: 'Mc_Rabbit_frontleg', frame: 0, rest: translation(-39, 52.4) },
    farArm: { of: 'Mc_rabbit_arm', rest: chain(translation(-16, -6), onJoint('_8')), extra: true },
  },
});

// The first and last keys are both the rest pose, so the loop closes without a jump.
// `rabbitComesOut` refers to that last frame, 24, and likewise to 14 in the happy clip.
symbol('Mc_rabbit_normal', () => ({
  frames: 25,
  ...rabbit({ 0: {}, 12: { nod: -4.2, head: [-2, 0], tail: { turn: 3.7 } }, 24: {} }),
}));

symbol('Mc_rabbit_happy', () => ({
  frames: 15,
  ...rabbit(
    {
      0: {},
      7: { nod: 6.2, head: [0, -5], ear: { turn: -11 }, farEar: { turn: 19 }, body: { scale: [1, 1.04] } },
      14: {},
    },
    { wears: { lip: { frame: laughing } } },
  ),
}));

// One long hop on the spot: it crouches, leaps, stretches out and lands.
const crouched = { scale: [1.07, 0.87], nod: 5, ear: { turn: 14 }, farEar: { turn: -14 } } as const;
/**
 * Shared by the keys at 7 and 11, so the hind legs stay stretched while the body climbs from -50
 * to -92.
 */
const leaping = {
  ear: { turn: 40 },
  farEar: { turn: -52 },
  hind: { turn: -120, by: [14, -8] },
  farHind: { turn: -110, by: [16, -6] },
} as const;
/**
 * In the air, from 6 to 18, the arms stand in for the front paws; the two sets of ranges must meet
 * without a gap or overlap. The shadow is smallest and faintest at 11, when the rabbit is highest,
 * and full again at the landing on 21.
 */
const hop = () =>
  rabbit(
    {
      0: {},
      4: crouched,
      7: { ...leaping, at: [0, -50], turn: 16, scale: [1.12, 0.97] },
      11: { ...leaping, at: [0, -92], turn: 2, scale: [1.2, 0.95], arm: { turn: -6 } },
      17: {
        at: [0, -58],
        turn: -14,
        scale: [1.08, 1],
        ear: { turn: 4 },
        farEar: { turn: 0 },
        arm: { turn: -30 },
        farArm: { turn: -30 },
      },
      21: { at: [0, 4], scale: [1.08, 0.87] },
      25: {},
    },
    {
      wears: {
        lip: { frame: laughing },
        arm: { on: '6-18' },
        farArm: { on: '6-18' },
        paw: { on: '0-5 19-' },
        farPaw: { on: '0-5 19-' },
      },
      behind: {
        shadow: {
          of: 'shadow1',
          at: [8, 77],
          scale: [0.8, 0.6],
          keys: {
            4: { scale: [0.8, 0.6], alpha: 1 },
            11: { scale: [0.5, 0.4], alpha: 0.4 },
            21: { scale: [0.8, 0.6], alpha: 1 },
          },
        },
      },
    },
  );
// The hop ends at 25, so this clip rests for four frames before it repeats, and the next one for
// two.
symbol('Mc_rabbit_runcycle', () => ({ frames: 30, ...hop() }));
symbol('Mc_rabbit_cyclejumpset', () => ({ frames: 28, ...hop() }));

// With each bite the carrot moves further into the mouth, where a mask hides it. The leaves follow at the end.
const biteFrames = [18, 38, 58, 78];
/**
 * Spreads a change over the bites, counted from 1: frame 18 gets 1, and frame 78 gets 4.
 */
const atBites = <Change>(change: (count: number) => Change) =>
  Object.fromEntries(biteFrames.map((frame, index) => [frame, change(index + 1)]));
// The bitten edge sits at y 50, the lower border of the mask, where the carrot disappears. Each
// bite moves the carrot 8 further, to 32 after the fourth, and widens the edge by 1.19, to about
// twice its width. The key at 84 repeats 32 so that the final slide to 130 starts from there. The
// 100 frames match two passes of the 50 frames of `Mc_rabbit_eat`.
symbol('carrotInPaw', {
  frames: 100,
  stops: [99],
  masks: { mouth: { path: 'M-40-90H40V50H-40Z' } },
  children: {
    edge: {
      shape: { path: 'M-7 0A7 3 0 0 1 7 0 7 3 0 0 1-7 0Z', fill: '#ffdca6', stroke: '#c9622a', width: 1 },
      at: [0, 50],
      on: '18-85',
      steps: atBites((count) => ({ scale: 1.19 ** count })),
    },
    carrot: {
      of: 'Mc_carrotplucking01copy',
      mask: 'mouth',
      steps: atBites((count) => ({ at: [0, count * 8] as const })),
      keys: { 84: { y: 32 }, 98: { y: 130 } },
    },
  },
});

// It holds the carrot in one paw and munches.
const held = { by: [12, 15], turn: 60 } as const;
/**
 * The paw rises by 4, and the carrot gets its own shift of -4 in the same key, so that it goes
 * along.
 */
const lifted = { by: [12, 11], turn: 64 } as const;
const lips = [
  [0, laughing],
  [7, smiling],
  [18, chewing],
  [23, smiling],
  [28, chewing],
  [33, smiling],
  [38, chewing],
] as const;
// The near paw is taken away because the arm with the carrot replaces it. The munching sound
// starts when the paw is down again at 13 and is silenced on the last frame, so each pass starts
// it afresh. Only after both passes do the directions run, and the last one names the label of
// frame 29 in `rabbitComesOut`.
animation('Mc_rabbit_eat', {
  frames: 50,
  ...rabbit(
    {
      0: { arm: held },
      7: { arm: lifted, carrot: { by: [3, -4] }, nod: -7.5, head: [0, 3], tail: { turn: -8 } },
      13: { arm: held },
    },
    {
      wears: {
        arm: {},
        carrot: {},
        paw: null,
        eyes: { of: 'Mc_Rabbit_eyesdown' },
        lip: { steps: Object.fromEntries(lips.map(([from, frame]) => [from, { frame }])) },
      },
    },
  ),
  cues: { 13: [sound('BunnyEat', 'beatSND')], 49: [silence('beatSND')] },
  passes: { count: 'eatCount', times: 2 },
  follows: [letWait('pemby2', 'bunnynormal'), feel('waves', 'pemby2.at bunnynormal'), send('bunny', 'goaway')],
});

// It comes out of the hole, and later hops away to the right.
const size = 0.55;
const facingRight = { scale: [-size, size], turn: -3.7 } as const;
/**
 * The run ends here at frame 12, and the four seated states use the same place, so the rabbit does
 * not shift when they change. `leaving` takes only the `at`, since `rabbitgo` already applies the
 * size and turn, and a second time would shrink it twice.
 */
const seat = { at: [173.7, -108], ...facingRight } as const;

// The rabbit travels only between 4 and 20, from the crouch until just before the landing, so it
// does not slide on the ground. From the seat this leads to 173.7 + 340 = 513.7 and -108 - 34 =
// -142.
animation('rabbitgo', {
  frames: 29,
  children: {
    rabbit: {
      of: 'Mc_rabbit_cyclejumpset',
      sync: 0,
      ...facingRight,
      keys: { 4: { at: [0, 0] }, 10: { at: [84, -21] }, 20: { at: [340, -34] } },
    },
  },
  follows: [send('grandpa1', 'plantfarm'), send('pemby2', 'lookgrandpa1')],
});

/**
 * During the run the size grows from 0.26 to 0.55, so the rabbit seems to come nearer; from 12 to
 * 24 it hops on the spot. The separate shadow covers only 25 to 28, as the running and leaving
 * clips bring one of their own. The laughter starts at 25, together with the seated rabbit.
 */
export const rabbitComesOut = animation('Symbol5_1', {
  frames: 30,
  labels: { 'normal ': 25, sad: 26, Happy: 27, eat: 28, goaway: 29 },
  stops: [0, 25],
  // Hides the rabbit below the rim of the hole.
  masks: { rim: { path: 'M-58-135.9 199.6-196.5 247.9-29.9-34.4-7.8Z' } },
  children: {
    bunnyhit: { ...spot(175, -102, 140, 128), on: '25-29' },
    running: {
      of: 'Mc_rabbit_runcycle',
      sync: 4,
      on: '0-24',
      mask: 'rim',
      at: [-7.2, 10],
      scale: [-0.26, 0.26],
      turn: -12,
      keys: {
        1: { at: [-9, -7.9], scale: [-0.28, 0.28], turn: -12 },
        5: { at: [34.8, -24], scale: [-0.44, 0.44], turn: -10 },
        // Low enough not to hide Pemby's face.
        8: { at: [92, -30], scale: [-0.49, 0.49] },
        12: seat,
      },
    },
    sitting: { of: 'Mc_rabbit_normal', frame: 24, ...seat, on: '25' },
    sad: { of: 'Mc_rabbit_sad', frame: 16, ...seat, on: '26' },
    happy: { of: 'Mc_rabbit_happy', frame: 14, ...seat, on: '27' },
    eating: { of: 'Mc_rabbit_eat', ...seat, on: '28' },
    leaving: { of: 'rabbitgo', at: seat.at, on: '29' },
    shadow: { of: 'shadow1', at: [170.9, -66], scale: [0.44, 0.33], on: '25-28' },
  },
  cues: {
    1: [sound('JumpSound', 'jumpSND')],
    24: [silence('jumpSND')],
    25: [
      loop('LaughSound', 'laughSND'),
      loop('GrandpaLaugh', 'gplaughSND'),
      send('grandpa1', 'laugh'),
      meanwhile('pemby2', 'nothing'),
      send('pemby2', 'bunnylaugh'),
    ],
  },
});
