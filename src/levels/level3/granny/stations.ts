import { shade } from '../../../library/prop';
import { grannyAt } from '../../cast';

// Where Granny can be: at the vegetables, at the counter of the jewellery stall, and beside Pemby there.

const shadow = shade(15, 191, 64, 12);

grannyAt('Mc_GrandmastandInS3', {
  shows: {
    walk: { of: 'walkinblur', scale: 1, at: [0, 0], reg: [0, 0], arrives: true },
    tired: 'Mc_Gmtired',
    takewater: 'Mc_Gmtakingwaterbottle',
    thanks: 'Mc_Gmtalkingtopemby',
    normalbottle: { of: 'Mc_Gmnormalwithbottle', hit: [5.8, -43.6, 89, 103] },
    normalbasket: { of: 'Mc_Gmnormalwithbasket', hit: [58.1, 92.4, 228, 161] },
    '(happy)': 'Mc_Gmhappywithbasket',
    placebasket: 'Mc_Gmkeepingbasket',
    normal: 'Mc_Gmnormal',
    '(happy again)': 'Mc_Gmhappy',
    buyveg: 'Mc_GmLetmebuy',
    dontcry: 'Mc_Gmdontcry',
    takebasket: 'Mc_Gmtakingbasket',
    happy: 'Mc_Gmhappywithbasketfull',
    removemoney: 'Mc_Gmremovemoney',
    moneynormal: { of: 'Mc_Gmnormalwithmoney', hit: [-18.8, -34.4, 148, 75] },
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});

grannyAt('Mc_GrandmastandInshop', {
  shows: {
    normal: { of: 'Mc_Gmnormal', hit: [54, 97, 221, 136] },
    happy: 'Mc_Gmhappywithbasketfull',
    'happy watch': 'Mc_Gmhappywatchwithbasketfull',
    tense: 'Mc_Gmtensewithbasketfull',
    'tense watch': 'Mc_Gmtensewatchwithbasketfull',
    ladytalk: 'Mc_Gmnormaltalkingwithshopkeeper',
    lookpemby: 'Mc_Gmnormallookatpemby',
    sayok: 'Mc_Gmnormaltalktopemby',
    normalnecklase: 'Mc_Gmnormalwithbasketwithnecklace',
    removemoney: 'Mc_Gmgivemoney',
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});

grannyAt('Mc_GrandmastandInshopcopy', {
  shows: {
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappywithbasketfull',
    lookpemby: 'Mc_Gmnormallookatpemby',
    sayok: 'Mc_Gmnormaltalktopemby',
    normalnecklase: 'Mc_Gmnormalwithbasketwithnecklace',
    removemoney: 'Mc_Gmgivemoney_1',
    moneynormal: { of: 'Mc_Gmnormalwithmoney', hit: [-28.8, -32.9, 125, 79] },
    blank: null,
  },
  hit: [8.6, -3.6, 239, 493],
  shadow,
});
