import { feel } from '../../controller/directions';
import { symbol } from '../../library';

// Those who look on: whom they look at, and how what happens to Pemby shows in their faces.

export const content = feel({
  'pemby1.at normal': 'glad',
  'pemby1.at watch': 'glad',
  'pemby1.at tense': 'tense',
  'granny1.at normal': 'atPemby',
  'granny1.at normalbottle': 'calm',
  'granny2.at normal': 'atSeller',
  'granny2.at ladytalk.chat': 'glad',
  'granny3.at normal': 'atPemby',
  'granny3.at normalnecklase': 'calm',
  'shopkp.at normal': 'watching',
  'lady.at normal': 'watching',
  'lady.at talk.chat': 'glad',
  'foodStall.cook': 'glad',
  'flowerStall.keeper.keeper.face': 'glad',
});
export const concern = feel({
  'granny1.at normal': 'worried',
  'granny1.at normalbottle': 'worried',
  'granny2.at normal': 'worried',
  'granny2.at ladytalk.chat': 'worried',
  'granny3.at normal': 'worried',
  'granny3.at normalnecklase': 'worried',
  'shopkp.at normal': 'sorry',
  'lady.at normal': 'sorry',
  'lady.at talk.chat': 'sorry',
});
export const grannyIsTired = feel({ 'pemby1.at normal': 'worried', 'pemby1.at watch': 'worried' });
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
  'foodStall.cook': 'glad',
  'flowerStall.keeper.keeper.face': 'atPemby',
});

// "Oh!": a seller's mouth.
symbol('sellersOh', {
  children: {
    oh: {
      shape: [
        { path: 'M-7 3A7 8.5 0 0 1 7 3 7 8.5 0 0 1-7 3Z', fill: '#8e2a3c' },
        { path: 'M-4.5 8A5 4 0 0 1 4.5 8 6 5 0 0 1-4.5 8Z', fill: '#f27f8f' },
      ],
    },
  },
});
