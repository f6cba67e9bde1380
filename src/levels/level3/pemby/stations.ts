import { pembyAt } from '../../cast';

// Where Pemby can be: at the vegetables, and at the jewellery.

const shadow = { of: 'Symbol96', at: [-10.4, 201] } as const;

pembyAt('Mc_pembystandinS3', {
  shows: {
    normal: {
      of: 'bodyBaby34normal_Lwithbottle',
      hit: [-3.7, -30.6, 189, 447],
    },
    laugh: 'bodyBaby34laugh_Lwithbottle',
    watch: 'bodyBaby34watch_Lwithbottle',
    tense: 'bodyBaby34tense_Lwithbottle',
    sobbing: 'bodyBaby34sobing_Lwithbottle',
    happy: 'bodyBaby34happyheart_Lwithbottle',
    clap: 'bodyBaby34claping_Lwithbottle',
    thinking: 'bodyBaby34thinking_Lwithbottle',
    lookgranny: 'bodyBaby34normallookatgmwithbottle',
    givewater: 'bodyBaby34givingbottletogm',
    holdwater: 'bodyBaby34normalholdingbottle',
    looknobottle: 'bodyBaby34normallookatgmwithoutbottle',
    'Expnormalnobottle ': 'bodyBaby34normal_L',
    Exptensenobottle: 'bodyBaby34tense_L',
    Expsobbingnobottle: 'bodyBaby34sobing_L',
    placebottle: 'bodyBaby34keepingbottle',
    '(lookpepper)': 'bodyBaby34lookatbellpepper',
    scared: 'bodyBaby34scared',
    throwbell: 'bodyBaby34throwing',
    tiredtalk: 'bodyBaby34tiredtalk',
    shoplaugh: 'bodyBaby34laughatshop',
    blank: null,
  },
  hit: [-3.7, -30.6, 197, 428],
  shadow,
});

pembyAt('Mc_pembystandingnearjewellery', {
  shows: {
    normal: 'bodyBaby34normal_rwithbottle',
    laugh: 'bodyBaby34laugh_rwithbottle',
    watch: 'bodyBaby34watch_rwithbottle',
    tense: 'bodyBaby34tense_rwithbottle',
    sobbing: 'bodyBaby34sobing_rwithbottle',
    clap: 'bodyBaby34claping_rwithbottle',
    'look at gm': 'bodyBaby34normal_ratgmwithbottle',
    looknecklase: 'bodyBaby34normal_rlookingatnecklace',
    wearnecklase: 'bodyBaby34normal_rwearingnecklace',
    Expnormalnecklase: 'bodyBaby34normal_rwithnecklace',
    Exptensenecklase: 'bodyBaby34tense_rwithnecklace',
    Expsobbingnecklase: 'bodyBaby34sobing_rwithnecklace',
    lookmirror: 'bodyBaby34normal_rlookinmirror',
    wearbangel: 'bodyBaby34wearingbangle',
    Expnormalbangel: 'bodyBaby34normal_rwithbangle',
    Exptensebangel: 'bodyBaby34tense_rwithbangle',
    Expsobbingbangel: 'bodyBaby34sobbing_rwithbanglecopy',
    bangellaugh: 'bodyBaby34laugh_rwithbangle',
    think: 'bodyBaby34thinking_rcopy',
    selectnecklase: 'bodyBaby34selectingnecklace',
    tellgranny: 'bodyBaby34tellinggranny',
    hungry: 'bodyBaby34Iamhungry',
    wow: 'bodyBaby34normal_Llookatnecklase',
    callgranny: 'bodyBaby34callgranny',
    blank: null,
  },
  hit: [-5.6, -26.7, 303, 555],
  shadow,
});
