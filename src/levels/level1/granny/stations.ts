import { grannyAt } from '../../cast';

// Granny rides beside Pemby.

grannyAt('Mc_Grandmaall', {
  shows: {
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappy',
    readbook: 'Mc_Gmreadingbook',
    booknormal: 'Mc_Gmreadingbookcopy',
    callpemby: 'Mc_Gmreadingbooktalktopemby01',
    good: 'Mc_Gmtalktopemby02',
    waterfall: 'Mc_Gmtalktopembywaterfall',
    lookdown: 'Mc_Gmjuicedrink',
    drink: 'Mc_Gmdrink',
    gohome: 'Mc_Gmtalk',
  },
});
