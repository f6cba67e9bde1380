import { shade } from '../../../library/prop';
import { station } from '../../../library/station';

// Where Granny can be: at the door, in front of it with her tray, and at the table. Only one of them shows her at a time.

const at = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
const way = (of: string, x: number, y: number) => ({ of, at: [x, y], scale: 1, reg: [0, 0], arrives: true }) as const;

station('Mc_Grandmastandingins4', {
  shows: {
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappy',
    normalbasket: 'Mc_Gmnormalwithbasketfull',
    gotograndpa: 'Mc_Gmtalkwithpemby_1',
    goinside: way('goinginside', 19.4, 0),
    comeout: way('coming', -12.3, 2),
    normaltray: 'Mc_Gmnormalwithtray',
    '(tray 7)': 'Mc_Gmnormalwithtray',
    '(tray 8)': 'Mc_Gmnormalwithtray',
    blank: null,
  },
  at,
  area: { ghit: { at: [14.4, 11.5], scale: [1.24, 1.437] } },
  shadow: shade(22, 185, 62, 15),
});

station('Mc_Grandmains4', {
  shows: {
    normal: 'Mc_Gmsittingnormal',
    laugh: 'Mc_Gmsittinghappy',
    tense: 'Mc_Gmsittingtense_1',
    'tense watch': 'Mc_Gmsittingtense',
    putflower: 'Mc_Gmsittingnormalwithring',
    ringnormal: 'Mc_Gmsittingnormalwithringcopy',
    ringnormal1: 'Mc_Gmsittingnormalwithring_1',
    putribbon: 'Mc_Gmsittingnormalplaceribbon',
    placering: 'Mc_Gmsittingputtinginpembyface',
    callpemby: 'Mc_Gmcallpembycopy',
    blank: null,
  },
  at,
  area: { ghit: { at: [10.6, -98.7], scale: [1.103, 0.919] } },
});
