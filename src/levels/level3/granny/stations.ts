/*
 * Lists what Granny can show in each of her three places in the market. The keys are the labels
 * that directions send, and the values are poses and animations from the neighbouring modules.
 * Many animations end by sending a label back to their own place, so that label has to exist here.
 * The three places share one shadow and one general touch area, and some poses bring a `hit` of
 * their own.
 */
import { shade } from '../../../library/prop';
import { happyWithShopping, standing, standingHappy, standingWithShopping } from '../../../rigs/granny/idle';
import { grannyAt } from '../../cast';
import { happyWatch, happyWithBasket, normalbasket, placebasket, takebasket, tense, tenseWatch } from './basket';
import { moneynormal, removemoney, takesMoneyAtCounter, takesMoneyBesidePemby } from './money';
import { buyveg, dontcry, ladytalk, lookpemby, sayok } from './talk';
import { tired, walk } from './walk';
import { normalbottle, takewater, thanks } from './water';

// Where Granny can be: at the vegetables, at the counter of the jewellery stall, and beside Pemby there.

const shadow = shade(15, 191, 64, 12);

/**
 * This is the place that `placebasket`, `buyveg` and `dontcry` address as `granny1`. `walk` resets
 * place, scale and registration, so the animation brings its own.
 */
export const standsAtVegetables = grannyAt('Mc_GrandmastandInS3', {
  shows: {
    walk: { of: walk, scale: 1, at: [0, 0], reg: [0, 0], away: true },
    tired,
    takewater,
    thanks,
    normalbottle: { of: normalbottle, hit: [5.8, -43.6, 89, 103] },
    normalbasket: { of: normalbasket, hit: [58.1, 92.4, 228, 161] },
    '(happy)': happyWithBasket,
    placebasket,
    normal: standing,
    '(happy again)': standingHappy,
    buyveg,
    dontcry,
    takebasket,
    happy: happyWithShopping,
    removemoney,
    moneynormal: { of: moneynormal, hit: [-18.8, -34.4, 148, 75] },
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});

/**
 * `removemoney` is the version that sends no further label, which is why there is no `moneynormal`
 * here. `ladytalk` ends by sending `granny2` back to `normal`.
 */
export const standsAtCounter = grannyAt('Mc_GrandmastandInshop', {
  shows: {
    normal: { of: standing, hit: [54, 97, 221, 136] },
    happy: happyWithShopping,
    'happy watch': happyWatch,
    tense,
    'tense watch': tenseWatch,
    ladytalk,
    lookpemby,
    sayok,
    normalnecklase: standingWithShopping,
    removemoney: takesMoneyAtCounter,
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});

/**
 * `removemoney` ends by sending `moneynormal` to `granny3`, so both entries belong together:
 * without the second, the label would have no pose to show.
 */
export const standsBesidePemby = grannyAt('Mc_GrandmastandInshopcopy', {
  shows: {
    normal: standing,
    happy: happyWithShopping,
    lookpemby,
    sayok,
    normalnecklase: standingWithShopping,
    removemoney: takesMoneyBesidePemby,
    moneynormal: { of: moneynormal, hit: [-28.8, -32.9, 125, 79] },
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});
