/*
 * Plays the waiter's visits as a chain of states on one station, where the end of one animation
 * sends the next. He walks up, asks and then listens in `normal` until he is sent to `ok`, after
 * which he goes back and disappears. With the tray he comes by `comeorder`, speaks, and stays in
 * `withorder`. The walks are played in a frame of their own that scales him from the door to the
 * table, while the talking states stand at the table. His arrivals and his leaving also direct
 * `pemby1`, so the order within `follows` is part of the story.
 */
import { actor, askNext, type Direction, run, send, silence, sound } from '../../../controller/directions';
import { symbol } from '../../../library';
import { captions } from '../../../library/caption';
import { station } from '../../../library/station';
import type { Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { animation } from '../../cast';
import { type WaiterPose, waiter } from './waiter-figure';

// The waiter comes from the far door, asks for the order, leaves, and comes back with the tray.

const walkingPlace = { at: [-2.7, 12] } as const;

// Walking between door and table. The mask 'door' hides what the wall covers.

const door = 'M-7-184H46V-92.5H-7Z';
/**
 * The opening of the mask begins at x -7, so at -20 the wall hides most of him. By frame 7 he
 * stands within it at 11.8, and the mask can go before he grows past its edges.
 */
const besideDoor = { at: [-20.2, -142.5], scale: 0.191 } as const;
const inDoor = { at: [11.8, -136.1], scale: 0.21 } as const;
/**
 * Added to `walkingPlace`, this gives [0, 0] at full size. That is where the talking states stand,
 * so he doesn't jump when the walk ends.
 */
const atTable = { at: [2.7, -12], scale: 1 } as const;

/** He steps into the doorway and comes up to the table. */
const comes = (name: string, walking: string, frames: number, follows: Direction[]): string =>
  animation(name, {
    frames,
    masks: { door: { path: door, steps: { 7: { path: null } } } },
    children: {
      waiter: {
        of: walking,
        mask: 'door',
        ...besideDoor,
        sync: 0,
        keys: { 7: inDoor, 40: { ...atTable, sync: 0 } },
      },
    },
    follows: [silence('walkSND'), send('pemby1', 'lookatgranny'), ...follows],
  });
/**
 * Both walks reach the table on frame 40. The sound stops and `pemby1` looks at Granny before he
 * gets his next state.
 */
const walk = comes('waitercoming', 'mc_Waiterwalk', 41, [send('waiter', 'askorder')]);
const comeorder = comes('waitercomingwithtray', 'mc_Waiterwalkwithtray', 42, [send('waiter', 'ordertalk')]);

/**
 * The way back mirrors the arrival: the mask returns on 33, when he is in the doorway, and hides
 * him as he slides to -30.5. What `pemby1` does next depends on whether the tray is on show.
 */
const goback = animation('waitergoing', {
  frames: 42,
  masks: { door: { path: null, steps: { 33: { path: door } } } },
  children: {
    waiter: {
      of: 'mc_Waiterbackwalk',
      mask: 'door',
      on: '0-40',
      ...atTable,
      sync: 0,
      keys: { 33: { at: [14.9, -132.7], scale: 0.19, sync: 0 }, 40: { at: [-30.5, -139], scale: 0.172 } },
    },
  },
  follows: [
    silence('walkSND'),
    (game) =>
      run(
        game,
        actor(game, 'tray1').visible ? [askNext, send('pemby1', 'lookdown')] : [send('pemby1', 'lookwaterfall')],
      ),
    send('waiter', 'blank'),
  ],
});

// Standing and walking.

const breath: Pose['keys'] = {
  12: { head: { y: -0.7 }, body: { stretch: 0.01 } },
  25: { head: { y: 0 }, body: { stretch: 0 } },
};
/**
 * Without a key on 0, a pose can put its own first stance there and add the breath to it.
 */
const stand = waiter('mc_Waiternormalcopy', { frames: 26, keys: breath });

const joinedHands = { near: { to: [8, 20], turn: 30 }, far: { to: [-14, 20], turn: -30 } } as const;
/** He listens: he bends to his guests a little, and nods. */
const attentive = (nod: number): Stance => ({
  ...joinedHands,
  head: { x: -3, y: 2 + nod, turn: -4 - nod },
  body: { lean: -1, stretch: -0.02 },
});
/**
 * A nod of 4 takes his head from y 2 to 6 and its turn from -4 to -8. The same stance on 0 and 25
 * closes the loop.
 */
const normal = waiter('mc_Waiternormal', {
  frames: 26,
  keys: { 0: attentive(0), 10: attentive(4), 25: attentive(0) },
  eyes: 'atGranny',
});

/**
 * The two stances are mirror images, with x and turn negated and the arms exchanged, so that both
 * steps swing alike.
 */
const nearArmForwards: Stance = { near: { by: [-9, -15], turn: 7 }, far: { by: [-4, -5], turn: 5 } };
const farArmForwards: Stance = { near: { by: [4, -5], turn: -5 }, far: { by: [9, -15], turn: -7 } };

/**
 * Two steps in 21 frames. The foot further from the viewer is drawn higher.
 * The two stances place the arms while he stands on his far leg, and on his near leg.
 */
function gait(armsOnFarLeg = nearArmForwards, armsOnNearLeg = farArmForwards): Pose['keys'] {
  const nearViewer = { by: [0, 0] } as const;
  const farFromViewer = { by: [0, -24] } as const;
  // He leans 3 towards the leg that carries him, while the other foot is 24 higher.
  const onFarLeg: Stance = { body: { x: -3, y: 0 }, nearLeg: farFromViewer, farLeg: nearViewer, ...armsOnFarLeg };
  const onNearLeg: Stance = { body: { x: 3, y: 0 }, nearLeg: nearViewer, farLeg: farFromViewer, ...armsOnNearLeg };
  const legsPass: Stance = { body: { x: 0, y: -4 }, nearLeg: { by: [0, -1] }, farLeg: { by: [0, -1] } };
  // He rises by 4 whenever the legs pass. The last key repeats the first, so the 21 frames loop
  // without a jump.
  return { 0: onFarLeg, 5: legsPass, 10: onNearLeg, 15: legsPass, 20: onFarLeg };
}
waiter('mc_Waiterwalk', { frames: 21, keys: gait() });
// From behind, the higher foot is the one in front of him.
waiter('mc_Waiterbackwalk', { frames: 21, keys: gait(farArmForwards, nearArmForwards), fromBehind: true });

symbol('Mc_tray', {
  children: {
    pinkJuice: { of: 'juice02', at: [41.8, -20.3] },
    yellowJuice: { of: 'juice01', at: [-42.1, -19.4] },
    sandwich: { of: 'sandwitchplate', at: [-0.7, 18.7], scale: [0.857, 0.85] },
    tray: { of: '_232', at: [-86.2, -6.2], scale: [0.399, 0.403] },
  },
});
const withTray: Pick<WaiterPose, 'carries' | 'front'> = {
  front: { near: '0-', far: '0-' },
  carries: { tray: { of: 'Mc_tray', with: 'hands', at: [0, -45], scale: 0.9 } },
};
/**
 * The hands are at 66 and -70.6, with their middle at -2.3, the axis about which his far limbs are
 * mirrored.
 */
const handsUnderTray: Stance = { near: { to: [66, 8], turn: 78 }, far: { to: [-70.6, 8], turn: -78 } };
/**
 * The breath names head and body but no arms, so his hands stay under the tray.
 */
const withorder = waiter('mc_Waitergivingtray', {
  frames: 26,
  keys: { 0: handsUnderTray, ...breath },
  ...withTray,
  eyes: 'atGranny',
});
// One stance serves for both steps, so his arms don't swing and the tray stays between his hands.
waiter('mc_Waiterwalkwithtray', { frames: 21, keys: gait(handsUnderTray, handsUnderTray), ...withTray });

// What he says.

captions(17, {
  text150: ['Do you want to order', 'anything, Ma’am?'],
  text103copy2: ["Your order Ma'am"],
});

const bowing: Stance = {
  ...joinedHands,
  head: { x: -6, y: 6, turn: -5.7 },
  body: { stretch: -0.09, lean: -1.5 },
};
/**
 * `nods(30)` gives keys on 30, 36 and 44: his head drops from 6 to 13 and comes back. The next nod
 * starts at 64, so the keys don't collide.
 */
const nods = (from: number): Record<number, Stance> => ({
  [from]: bowing,
  [from + 6]: { head: { y: 13, turn: -9 } },
  [from + 14]: bowing,
});
/**
 * He holds the bow until his words are over at 96. By 108 he is in the stance with which `normal`
 * begins.
 */
const askorder = waiter('mc_WaiterASKFORORDER', {
  frames: 110,
  keys: { 0: 'rest', 10: bowing, ...nods(30), ...nods(64), 97: bowing, 108: attentive(0) },
  eyes: { 0: 'ahead', 10: 'atGranny' },
  says: { words: 'text150', at: [152, -140], from: 4, full: 15, to: 96 },
  follows: [send('pemby1', 'tellorder'), send('waiter', 'normal')],
});

/**
 * No arms are given, so the same stance serves with joined hands and with hands under the tray.
 */
const speaking: Stance = { head: { x: 0, y: -0.7, turn: 0 }, body: { lean: 0, stretch: 0.01 } };
/**
 * He starts from the stance of `normal`. Key 48 repeats the joined hands, so that they part only
 * after it, on the way to rest. The walking sound must start before `goback`, which silences it at
 * its end.
 */
const ok = waiter('mc_WaiternormalLOOKATGM', {
  frames: 60,
  keys: {
    0: attentive(0),
    8: speaking,
    14: speaking,
    20: attentive(7),
    28: speaking,
    48: { ...joinedHands, ...speaking },
    59: 'rest',
  },
  eyes: 'atGranny',
  speaks: '14-44',
  says: { words: 'text103', at: [105, -150], scale: 0.55, from: 5, full: 14, to: 48 },
  follows: [sound('WalkSound', 'walkSND'), send('pemby1', 'normal'), send('waiter', 'goback')],
});
/**
 * The last key undoes what `speaking` changed in height and stretch, so that `withorder` can go on
 * from there.
 */
const ordertalk = waiter('mc_Waiternormalwithordertalk', {
  frames: 70,
  keys: { 0: handsUnderTray, 10: speaking, 59: speaking, 69: { head: { y: 0 }, body: { stretch: 0 } } },
  ...withTray,
  eyes: 'atGranny',
  speaks: '14-54',
  says: { words: 'text103copy2', at: [140, -145], from: 5, full: 14, to: 58 },
  follows: [askNext, send('waiter', 'withorder')],
});

/**
 * These keys are the names that directions send and that Granny's moods look for, as in 'waiter
 * askorder'. Rename one and she no longer notices it. `stand` shows him small, in the distance.
 */
export const standsInTrain = station('Mc_Waiter', {
  shows: {
    stand: { of: stand, at: [10, -111.2], scale: 0.305 },
    walk: { of: walk, ...walkingPlace },
    askorder,
    normal,
    ok,
    goback: { of: goback, ...walkingPlace },
    comeorder: { of: comeorder, ...walkingPlace },
    ordertalk,
    withorder,
    blank: null,
  },
});
