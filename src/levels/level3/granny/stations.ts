import { station } from '../../../library/station';

// Where Granny can be: at the vegetables, at the counter of the jewellery stall, and beside Pemby there.

const at = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
const shadow = { of: '_201', reg: [134, 32], at: [15, 191], scale: [0.48, 0.37] } as const;

station('Mc_GrandmastandInS3', {
  shows: {
    walk: { of: 'walkinblur', scale: 1, at: [0, 0], reg: [0, 0], arrives: true },
    tired: 'Mc_Gmtired',
    takewater: 'Mc_Gmtakingwaterbottle',
    thanks: 'Mc_Gmtalkingtopemby',
    normalbottle: { of: 'Mc_Gmnormalwithbottle', area: { ghit: { at: [5.8, -43.6], scale: [0.4, 0.3] } } },
    normalbasket: { of: 'Mc_Gmnormalwithbasket', area: { ghit: { at: [58.1, 92.4], scale: [1.02, 0.47] } } },
    '(happy)': 'Mc_Gmhappywithbasket',
    placebasket: 'Mc_Gmkeepingbasket',
    normal: 'Mc_Gmnormal',
    '(happy again)': 'Mc_Gmhappy',
    buyveg: 'Mc_GmLetmebuy',
    dontcry: 'Mc_Gmdontcry',
    takebasket: 'Mc_Gmtakingbasket',
    happy: 'Mc_Gmhappywithbasketfull',
    removemoney: 'Mc_Gmremovemoney',
    moneynormal: { of: 'Mc_Gmnormalwithmoney', area: { ghit: { at: [-18.8, -34.4], scale: [0.66, 0.22] } } },
    blank: null,
  },
  at,
  area: { ghit: { at: [8.6, -3.6], scale: [1.07, 1.44] } },
  shadow,
});

station('Mc_GrandmastandInshop', {
  shows: {
    normal: { of: 'Mc_Gmnormal', area: { ghit: { at: [54, 97], scale: [0.986, 0.397] } } },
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
  at,
  area: { ghit: { at: [8.6, -3.6], scale: [1.07, 1.44] } },
  shadow,
});

station('Mc_GrandmastandInshopcopy', {
  shows: {
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappywithbasketfull',
    lookpemby: 'Mc_Gmnormallookatpemby',
    sayok: 'Mc_Gmnormaltalktopemby',
    normalnecklase: 'Mc_Gmnormalwithbasketwithnecklace',
    removemoney: 'Mc_Gmgivemoney_1',
    moneynormal: { of: 'Mc_Gmnormalwithmoney', area: { ghit: { at: [-28.8, -32.9], scale: [0.56, 0.23] } } },
    blank: null,
  },
  at,
  area: { ghit: { at: [8.6, -3.6], scale: [1.07, 1.44] } },
  shadow,
});
