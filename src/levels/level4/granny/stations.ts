import { shade } from '../../../library/prop';
import { grannyAt } from '../../cast';
import './chair';

// Where Granny can be: on her chair at the food stall, and in the street.

grannyAt('Mc_Grandmasitinchair', {
  shows: {
    normal: 'grannyWaitsOnChair',
    happy: 'Mc_Gmsittinghappy',
    'happy watch': 'Mc_Gmsittinghappywatch',
    tense: 'Mc_Gmsittingtense_1',
    'tense watch': 'Mc_Gmsittingtense',
    eat: 'Mc_Gmeatburger',
    removemoney: 'Mc_Gmgivemoneysit',
    // The banknote is all of her that can be touched then.
    moneynormal: { of: 'Mc_Gmnormalwithmoneycopy', hit: [-19.1, -34.4, 134, 103] },
    blank: null,
  },
  at: { at: [-31.3, 40], scale: 0.772, reg: [-27.5, 5.4] },
  hit: [7.6, -43.8, 240, 389],
  shadow: shade(6, 148, 90, 20),
  behind: {
    chair: { of: 'table2', at: [9, 66], scale: 1.12, reg: [50.3, 62] },
    basket: { of: 'Mc_basket02copy2', at: [-137.6, 89.4], scale: 0.768, on: '0-7' },
    basketsShadow: { ...shade(-138, 126, 67, 16), on: '0-7' },
  },
});

/** Turned to the way home. */
const homewards = (of: string) => ({ of, at: [178.8, -5.8], scale: [-0.772, 0.772] }) as const;
grannyAt('Mc_Grandmastandnearflowershop', {
  shows: {
    normal: 'Mc_Gmnormalwithbasketwithnecklace',
    happy: 'Mc_Gmhappywithbasketfull',
    crowntalk: 'Mc_Gmnormaltalktopembycopy',
    grannygo: { of: 'Mc_Gmwalktohome', at: [58.8, 13.9], scale: [-0.777, 0.777], reg: [-27.6, 5.5], arrives: true },
    normalgo: homewards('Mc_Gmnormalwithbasketwithnecklace'),
    normalnobasket1: { of: 'Mc_Gmnormal', at: [101.1, -12.1], reg: [0, 0] },
    normalnobasket: homewards('Mc_Gmnormal'),
    walk: { of: 'grannywak', at: [136.2, -10.9], scale: 1, reg: [0, 0], arrives: true },
    blank: null,
  },
  before: { inwraper: { of: 'chipscopy4', at: [76.8, 196.8], scale: 2.539, turn: 69.4, on: '4-6' } },
  behind: {
    shadow: { of: 'Symbol70', at: [15.1, 184.8], scale: 0.7, on: '0-2', shadow: true },
    shadowHomewards: { of: 'Symbol70', at: [129.2, 172.3], scale: 0.7, on: '4-6' },
  },
});
