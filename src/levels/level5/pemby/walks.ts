/*
 * Moves Pemby between stations by drawing her along stretches given in the frames of the
 * animation. Each route is laid out from the station that plays it, and its `follows` either makes
 * another station current through `arrive` or leaves her with `currentBaby`. The places are the
 * ones at which the scene puts her stations, so a walk ends where the next pose stands.
 */
import { askNext, letWait, loop, play, send, silence, sound } from '../../../controller/directions';
import { walking } from '../../../rigs/pemby/walk';
import { animation, pemby } from '../../cast';
import { carriesBucket } from './bucket';
import { holdingCan } from './can';
import { places } from './places';
import { arrive, route } from './route';
import { pourlavender } from './watering';

// Pemby walks through the garden, from one station to another.

const { withBucket, atPump, byBasket, atLavender, atSunflowers, atDandelions } = places;

export const bucketwalk = animation('Symbol26', {
  frames: 60,
  children: route(atPump, [{ frames: [0, 59], of: carriesBucket, from: atPump, to: withBucket }]),
  follows: [
    silence('walkSND'),
    askNext,
    send('extragrandpa', 'shock'),
    loop('BreathSound', 'breathSND'),
    arrive('pemby4', 'breath', 'pemby3'),
  ],
});

/**
 * `holdingCan` is spread after the walk, so its values win where both set the same property.
 */
const withCan = pemby('walkingwithcan', { ...walking({ every: 2, holding: true }), ...holdingCan, hair: 2 });
const walks = { frames: [0, 9], of: withCan } as const;
const pours = { of: pourlavender } as const;

export const golavender = animation('Symbol18', {
  frames: 11,
  children: route(byBasket, [{ ...walks, from: byBasket, to: atLavender }]),
  follows: [arrive('pemby6', 'pourlavender', 'pemby2')],
});
/**
 * The route is laid out from `byBasket`, although she starts at the lavender, because
 * `pourlavender` has already made `pemby5` current. No `arrive` is needed at the end.
 */
export const backpos1 = animation('Symbol18copy', {
  frames: 11,
  children: route(byBasket, [{ ...walks, mirrored: true, from: atLavender, to: byBasket }]),
  follows: [askNext, letWait('currentBaby', 'Expnormalcan')],
});
export const gosunflower = animation('Symbol18copy2', {
  frames: 11,
  children: route(byBasket, [{ ...walks, from: byBasket, to: atSunflowers }]),
  follows: [arrive('pemby7', 'poursunflower')],
});

// She waters the coneflower, and then the dandelions in front.
const nearConeflower = { at: [156, 221], scale: 0.33 } as const;
/**
 * `sync` ties the cues to the pouring figure. The first stretch starts at its frame 9, with the
 * can already tipped, so water and sound begin at 10. The second starts at 0, so its frame 9 falls
 * on 79. Water lasts to the figure's frame 38, hence the silences at 40 and 109. Both stretches
 * stop before frame 54, where she would start to name the lavender.
 */
export const pourother = animation('Symbol18copy3', {
  frames: 119,
  children: route(atSunflowers, [
    { ...walks, from: atSunflowers, to: nearConeflower },
    { ...pours, frames: [10, 53], sync: 9, from: nearConeflower },
    { ...walks, mirrored: true, frames: [54, 69], from: nearConeflower, to: atDandelions },
    { ...pours, frames: [70, 118], sync: 0, from: atDandelions },
  ]),
  cues: {
    10: [sound('PlantingSound', 'plantSND'), play('coneflower.plant', 1)],
    40: [silence('plantSND')],
    79: [sound('PlantingSound', 'plantSND'), play('dandelion.plant', 1)],
    109: [silence('plantSND')],
  },
  follows: [send('currentBaby', 'keepcan')],
});
