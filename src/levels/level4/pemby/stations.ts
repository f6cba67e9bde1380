import { shade } from '../../../library/prop';
import { pembyAt } from '../../cast';

// Where Pemby can be: on her chair at the food stall, and on her feet at the flowers and in the street.

pembyAt('Mc_pembysittingonchair', {
  shows: {
    normal: 'bodyBaby34normal_rsitinchair',
    watch: 'bodyBaby34watch_rsitinchair',
    tense: 'bodyBaby34tense_rsitinchair',
    sobbing: 'bodyBaby34sobing_rsitinchair',
    clap: 'bodyBaby34claping_rsitinchair',
    think: 'bodyBaby34sitinchair',
    eat: 'bodyBaby34eatinganimation',
    lookgirl: 'bodyBaby34lookatpoorgirl',
    lookchips: 'bodyBaby34lookatshopkeeper',
    eattalk: 'bodyBaby34lookHeyueat',
    lookflower: 'bodyBaby34normal_rlookatchair',
    laugh: 'bodyBaby34normal_rsmile',
    wantflower: 'bodyBaby34talktogm',
    givechips: 'bodyBaby34lookatpoorgirlgivechips',
    shock: 'bodyBaby34shock',
    blank: null,
  },
  // So deep that the cushion can be seen on both sides of her.
  at: { at: [-2.4, -35] },
  hit: [-5.2, -47.5, 307, 492],
  behind: {
    chair: { of: 'table2', at: [-4, 132], scale: [1.92, 1.72], reg: [50.3, 62] },
    shadow: shade(-4, 238, 121, 22),
  },
});

/** The crown in her hand is all of her that can be touched then. */
const crown = [-127.3, 7.9, 246, 127] as const;
pembyAt('Mc_pembystandingnearflowershopposition2', {
  shows: {
    normal: 'bodyBaby34normal_rwithbottle',
    laugh: 'bodyBaby34laugh_rwithbottle',
    watch: 'bodyBaby34watch_rwithbottle',
    tense: 'bodyBaby34tense_rwithbottle',
    sobbing: 'bodyBaby34sobing_rwithbottle',
    lookchipsdown: 'bodyBaby34normal_rlookingatwrap',
    talkgirl: 'bodyBaby34talkingtobeggar',
    careful: 'bodyBaby34talkingtogranny',
    Expnormalbasket: 'bodyBaby34normalwithbasket',
    Exptensebasket: 'bodyBaby34tensewithbasket',
    Expsobbingbasket: 'bodyBaby34sobbingwithbasket',
    badmanner: 'bodyBaby34talkingtobeggar2',
    removehat: { of: 'bodyBaby34givinghattobeggar', steps: true },
    Expnormalnohat: 'bodyBaby34normalwithnohatcopy',
    Exptensenohat: 'bodyBaby34tense_rwithnohatcopy',
    Expsobbingnohat: 'bodyBaby34sobing_rwithnohatcopy',
    bye: 'bodyBaby34talkingtobeggar2bye',
    walk: { of: 'walk', as: 'pembywalk', at: [-11.4, -29.6], arrives: true },
    sayok: 'bodyBaby34pembysayokst4',
    wantcrown: 'bodyBaby34pembywanycrown',
    Expnormalcrown: { of: 'bodyBaby34Nflowercrown', hit: crown },
    Exptensecrown: { of: 'bodyBaby34Tflowercrown', hit: crown },
    Expsobbingcrown: { of: 'bodyBaby34Sflowercrown', hit: crown },
    lookup: 'bodyBaby34normal_rwithbanglecopy',
    blank: null,
  },
  hit: [-7.2, -47.4, 290, 504],
  shadow: shade(-8, 200, 83, 20),
});
