import { shade } from '../../../library/prop';
import { grannyAt } from '../../cast';

// Where Granny can be: at the door, in front of it with her tray, and at the table. Only one of them shows her at a time.

const way = (of: string, x: number, y: number) => ({ of, at: [x, y], scale: 1, reg: [0, 0], arrives: true }) as const;

grannyAt('Mc_Grandmastandingins4', {
  shows: {
    normal: 'grannyAtDoor',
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
  hit: [14.4, 11.5, 277, 492],
  shadow: shade(22, 185, 62, 15),
});

grannyAt('Mc_Grandmains4', {
  shows: {
    normal: 'grannyBesidePemby',
    laugh: 'grannyRejoices',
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
  hit: [10.6, -98.7, 247, 314],
});
