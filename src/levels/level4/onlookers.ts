import { feel, send } from '../../controller/directions';

// Those who look on: what happens beside them shows in their faces.

const face = (who: string, mood: string): Record<string, string> =>
  Object.fromEntries(['farEye', 'nearEye', 'mouth'].map((part) => [`${who}.${part}`, mood]));

/** Pemby has to wait for what she wishes, and frets. */
export const concern = feel({
  'granny1.at normal': 'worried',
  ...face('granny1.at eat', 'concerned'),
  'granny2.at normal': 'worried',
  'granny2.at normalgo': 'worriedBehind',
  'granny2.at normalnobasket': 'worriedBehind',
  'granny2.at normalnobasket1': 'worried',
  'girl.at eat.eyes': 'concerned',
  'girl.at withhat': 'worried',
  'shopkp.at normal': 'sorry',
  'flowerSeller.keeper.face': 'worried',
});
export const relief = feel({
  'granny1.at normal': 'calm',
  ...face('granny1.at eat', 'glad'),
  'granny2.at normal': 'calm',
  'granny2.at normalgo': 'behind',
  'granny2.at normalnobasket': 'behind',
  'granny2.at normalnobasket1': 'atPemby',
  'girl.at eat.eyes': 'glad',
  'girl.at withhat': 'glad',
  'shopkp.at normal': 'glad',
  'flowerSeller.keeper.face': 'atPemby',
});

export const girlCries = feel({
  ...face('pemby1.at eat', 'concerned'),
  ...face('granny1.at eat', 'concerned'),
  'shopkp.at normal': 'sorry',
  'flowerSeller.keeper.face': 'worried',
});
export const girlHasChips = feel({
  ...face('granny1.at eat', 'glad'),
  'shopkp.at normal': 'glad',
  'flowerSeller.keeper.face': 'glad',
});

export const pembyAtFlowers = feel({ 'flowerSeller.keeper.face': 'atPemby' });

export const grannyFalls = feel({
  'girl.at normal': 'frightened',
  'shopkp.at normal': 'frightened',
  'flowerSeller.keeper.face': 'worried',
});
/** On her way home, she looks back at Pemby, who has helped her. */
export const grannyStands = feel({
  'granny2.at normalgo': 'behind',
  'granny2.at normalnobasket': 'behind',
  'girl.at normal': 'worried',
  'shopkp.at normal': 'glad',
  'flowerSeller.keeper.face': 'atPemby',
});

/** They wave until Pemby has gone. */
export const allSayGoodbye = [...feel({ 'shopkp.at normal': 'waving' }), send('girl', 'bye')];

export const hatComesOff = feel({ 'girl.at lookpemby': 'amazed' });
export const girlGetsHat = feel({ 'girl.at withhat': 'crowned' });
export const girlKeepsHat = feel({ 'girl.at withhat': 'glad' });
