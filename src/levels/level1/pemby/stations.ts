import { shade } from '../../../library/prop';
import { pembyAt } from '../../cast';

// Where Pemby can be: in her seat, and at the window.

pembyAt('Mc_pembystand_L', {
  shows: {
    normal: 'bodyBaby34normal_L',
    cry: null,
    laugh: 'bodyBaby34laugh_L',
    watch: 'bodyBaby34watch_L',
    tense: 'bodyBaby34tense_L',
    sobbing: 'bodyBaby34sobing_L',
    happy: 'bodyBaby34happyheart_L',
    clap: 'bodyBaby34claping_L',
    think: 'bodyBaby34thinking_L',
    talkphone: 'bodyBaby34talkinphone01',
    hearbella: 'bodyBaby34hearinginphone',
    sayok: 'bodyBaby34talkinphone02',
    putphone: 'bodyBaby34keepingphone',
    lookatgranny: 'bodyBaby34normallookatgm_1',
    readbook: 'bodyBaby34readingbookcopy',
    laughbook: 'bodyBaby34readingbook',
    wow: 'bodyBaby34normal_Llookatrainbow',
    takephoto: 'bodyBaby34normal_Ltakingphoto',
    photolaugh: 'bodyBaby3photolaugh',
    showtogranny: 'bodyBaby34showingtogranny',
    placephoto: 'keepingphotointable',
    tellorder: 'bodyBaby34pembytalkingwithwaiter',
    lookwaterfall: 'bodyBaby34normal_Llookatwaterfall',
    askgranny: 'bodyBaby34pembytalkingwithgmwaterfall',
    thankyou: 'bodyBaby34pembytalkingthankyou',
    eat: 'bodyBaby34eatingsandwitch',
    drink: 'bodyBaby34juicedrinking',
    lookout: 'bodyBaby34lookoutcopy',
    lookdown: 'bodyBaby34lookdown',
    hurray: 'bodyBaby34hurray',
    blank: null,
  },
  hit: [-9.3, -26.8, 283, 510],
  shadow: shade(2, 176, 63, 14),
});

pembyAt('Mc_pembystandingnearwindowcopy', {
  shows: {
    normal: 'bodyBaby34normal_rcopy',
    cry: null,
    laugh: 'bodyBaby34laugh_r',
    watch: 'bodyBaby34watch_r',
    lookoutside: 'bodyBaby34lookout',
    tense: 'bodyBaby34tense_r',
    sobbing: 'bodyBaby34sobing_r',
    clap: 'bodyBaby34claping_r',
    lookgranny: 'bodyBaby34normal_ratgm',
    sayok: 'bodyBaby34pembysayok',
    touchglass: 'bodyBaby34touchesglass',
    'look granny': 'bodyBaby34normallookgranny_1',
    blank: null,
  },
  shadow: { of: 'Symbol37', at: [-8, 203], scale: [0.62, 0.42] },
});
