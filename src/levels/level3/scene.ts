import { symbol } from '../../library';
import { spot } from '../../library/prop';
import { linkRow } from '../../shell/link-row';
import * as granny from './granny/stations';
import { grannyComes } from './granny/walk';
import { hand } from './hints';
import * as pemby from './pemby/stations';
import { pembyComes } from './pemby/walk';
import { jewelleryStall, street, vegetableStall } from './scenery/stalls';

// Level 3: Pemby and Granny go shopping in the market street. Children are listed front to back.

symbol('Step3', () => ({
  children: {
    // Copies for the player to carry. Until then they wait to the right of the stage.
    Dwater: { of: 'bottlemocopy', at: [1001.5, 60], scale: 0.8 },
    Dbasket: { of: 'Mc_basketmocopy', at: [1194.2, 456.5], scale: 0.7 },
    Dmoney: { of: 'moneymocopy', at: [1172.9, 97.5], scale: 0.8 },
    Dgranny: { of: 'Symbol160', at: [1155.4, 20.3], scale: 0.6 },
    Dbaby: { of: 'Symbol162', at: [1449.6, 376.9], scale: 0.48 },
    Dcorn: { of: 'mccorncopy3', at: [1072.1, 227.9] },
    Dtomato: { of: 'fulltomatocopy3', at: [1098.6, 301.8] },
    Dpumpkin: { of: 'pumkincopy', at: [1173.8, 256.3] },
    Dbell: { of: 'CAPSICUMcopy3', at: [1100.3, 427.5] },
    Dpackcorn: { of: 'mccorncopy_P', at: [1146.6, 170.7], turn: 90 },
    Dpacktomato: { of: 'fulltomatocopy_p', at: [1064.9, 192.2] },
    Dnecklase: { of: 'necklace01copy', at: [1176.7, 317.9] },
    Dnecklase1: { of: 'neckl3mocopy', at: [1025, 330] },
    Dbangel: { of: 'bangelcopy', at: [1029.7, 272.1] },
    Dmirror1: { of: 'Symbol173', at: [1250, 330] },
    Dpacknecklase: { of: 'necklaceboxcopy2', at: [1214.7, 388.1] },
    Dpackall: { of: 'packallcopy', at: [1300, 120] },
    Dpackass: { of: 'packallgiftcopy2', at: [1452.3, 227.3] },
    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },

    hand,
    ...linkRow,
    btnIcon: { of: 'foodcon', at: [455, 51.6], scale: 0.96 },

    // Areas where things and people are taken, put down or stroked.
    hitpackass: spot(688, 262, 110, 80),
    hitmirror1: spot(764, 286, 90, 74),
    hitbangel: spot(664, 413, 100, 100),
    hitnecklase1: spot(708, 348, 104, 84),
    hitnecklase: spot(766, 396, 76, 90),
    hitface: spot(341, 300, 140, 230),
    givelady: spot(687, 195, 200, 290),
    placegranny3: spot(416, 318, 252, 410),
    giveshopkp: spot(140, 176, 172, 224),
    pickbottle: spot(360, 330, 150, 150),
    placepemby: spot(541, 364, 230, 316),
    placegranny: spot(481, 253, 258, 364),
    ground: spot(410, 432, 390, 96),

    ohint: { of: 'Mc_HintinS3gr', at: [545.6, 139.7], scale: 0.667 },
    bubble: { of: 'Mc_HintinS3', at: [272.4, 160.8], scale: [-0.702, 0.702] },

    basket: { of: 'Mc_basketcopy2', at: [378, 443], scale: 0.68, turn: -0.7, thing: true },
    granny1: { of: granny.standsAtVegetables, at: [439.1, 305.3], scale: 0.864 },
    pemby2: { of: pemby.standsAtJewellery, at: [572.1, 368.7], scale: [-0.531, 0.531] },
    granny3: { of: granny.standsBesidePemby, at: [450.9, 320.2], scale: [-0.821, 0.821] },
    granny2: { of: granny.standsAtCounter, at: [526.2, 255.8], scale: [-0.739, 0.739] },
    pemby1: { of: pemby.standsAtVegetables, at: [341.1, 319.3], scale: 0.443 },

    packass: { of: 'Tween13', at: [688, 261] },
    ...jewelleryStall(),
    ...vegetableStall(),

    // Pemby and Granny come down the street, behind the stalls.
    grannywalk: { of: grannyComes, at: [543.2, 294.4], scale: 0.96 },
    pembywalk: { of: pembyComes, at: [477.9, 296.6], scale: 0.96 },
    ...street(),
  },
}));
