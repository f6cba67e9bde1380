import { feel, send } from '../../controller/directions';

// Those who look on: what happens beside them shows in their faces.

const face = (who: string, mood: string): Record<string, string> =>
  Object.fromEntries(['farEye', 'nearEye', 'mouth'].map((part) => [`${who}.${part}`, mood]));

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
