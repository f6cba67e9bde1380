import { feel } from '../../controller/directions';

// Those who look on: sellers look at whoever shops at their stall, and what happens to Pemby shows in everybody's faces.

export const atVegetables = feel({ 'shopkp.at normal': 'watching' });
export const wormPeepsOut = feel({
  'granny1.at normal': 'worried',
  'shopkp.at normal': 'startled',
  'lady.at normal': 'startled',
  'foodStall.cook': 'sorry',
  'flowerStall.keeper.keeper.face': 'worried',
});
export const grannyComforts = feel({
  'pemby1.at tense': 'comforted',
  'granny1.at normal': 'atPemby',
  'shopkp.at normal': 'watching',
  'lady.at normal': 'watching',
  'flowerStall.keeper.keeper.face': 'atPemby',
});
export const pembyLaughs = feel({
  'pemby1.at tense': 'tense',
  'lady.at normal': 'glad',
  'foodStall.cook': 'glad',
  'flowerStall.keeper.keeper.face': 'glad',
});
export const atJewellery = feel({
  'granny2.at normal': 'atSeller',
  'granny3.at normal': 'atPemby',
  'shopkp.at normal': 'glad',
  'lady.at normal': 'watching',
});
