import { grannyAt } from '../../cast';

// Where Granny can be: at the dining table, on her feet, and on the sofa. Only one of them shows her at a time.

grannyAt('Mc_GrandmainS2attable', {
  shows: {
    normal: { of: 'grannySits', as: 'waiting' },
    happy: 'Mc_Gmsittinghappy',
    drinkwater: 'Mc_Gmsittingdrinkingwater',
    eat: 'Mc_Gmsittingeat',
    thanks: 'Mc_Gmsaythanks',
    blank: null,
  },
  hit: [12.8, -92.5, 254, 273],
});

grannyAt('Mc_GrandmainS2standing', {
  shows: {
    walk: { of: 'comingin', at: [12.4, -0.1], scale: 1, reg: [0, 0], arrives: true },
    normal: 'Mc_Gmnormal',
    happy: 'Mc_Gmhappy',
    'happy watch': 'Mc_Gmhappywatch',
    tense: 'Mc_Gmtense',
    'tense watch': 'Mc_Gmtense',
    blank: null,
  },
  hit: [9.5, -20, 218, 457],
  shadow: { of: '_293', at: [-43.5, 163.7], scale: [0.441, 0.37] },
});

grannyAt('Mc_GrandmainS2sittinginsofa', {
  shows: {
    normal: { of: 'grannySits', as: 'waiting' },
    '(happy)': 'Mc_Gmsittinghappy',
    phototalk: 'Mc_Gmshowingphototopembywithtalk',
    phototalk1: 'Mc_GmtellingItsantiqueframe',
    openbox: 'Mc_Gmopeningthebox',
    pamper: 'Mc_Gmkeepinghandonpemby',
    dontcry: 'Mc_Gmkeepinghandonpembyandtalk',
    placehorse: 'Mc_Gmkeepinghorseontable',
    playclapstick: 'Mc_Gmplayingwithclapsticks',
    giveclapstick: 'Mc_Gmgivingclapstickstopemby',
    yesclapstick: 'Mc_GmtellingYesPembywhateveryou',
    sayok: 'Mc_Gmtellingok',
    Expnormalphone: 'Mc_Gmsittingnormalwithreciever',
    removespider: 'Mc_Gmsittingremovingthespider',
    // The telephone in her lap is what the child takes.
    nospider: {
      of: 'Mc_Gmsittingnormalwithrecievernospider',
      hit: [-25.7, -0.4, 148, 130],
    },
    angryrat: 'Mc_Gmshoutingatchinchi',
    happy: 'Mc_Gmsittinghappy',
    normalrat: 'Mc_Gmsittingnormallokingchinchi',
    ratlaugh: 'Mc_Gmsittinghappyatchinchi',
    gomarket: 'Mc_Gmtalkwithpemby',
    blank: null,
  },
  hit: [12.8, -57.7, 253, 333],
});
