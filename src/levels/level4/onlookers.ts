import { type Direction, send } from '../../controller/directions';

// Those who look on: what happens beside them shows in their faces.

const feel = (moods: Record<string, string>): Direction[] =>
  Object.entries(moods).map(([who, mood]) => send(`${who}.mood`, mood));

const [pemby, granny] = ['pemby1.at eat', 'granny1.at eat'];
export const girlCries = feel({
  [`${pemby}.farEye`]: 'concerned',
  [`${pemby}.nearEye`]: 'concerned',
  [`${pemby}.mouth`]: 'concerned',
  [`${granny}.farEye`]: 'concerned',
  [`${granny}.nearEye`]: 'concerned',
});
export const girlEats = feel({ [`${granny}.farEye`]: 'glad', [`${granny}.nearEye`]: 'glad' });

export const pembyAtFlowers = feel({ 'flowerSeller.keeper.eyes': 'atPemby' });

export const grannyFalls = feel({
  'girl.at normal': 'frightened',
  'shopkp.at normal': 'frightened',
  'flowerSeller.keeper.eyes': 'atGranny',
});
export const grannyStands = feel({
  'girl.at normal': 'worried',
  'shopkp.at normal': 'glad',
  'flowerSeller.keeper.eyes': 'ahead',
});

export const hatComesOff = feel({ 'girl.at lookpemby': 'amazed' });
export const girlGetsHat = feel({ 'girl.at withhat': 'crowned' });
export const girlKeepsHat = feel({ 'girl.at withhat': 'glad' });
