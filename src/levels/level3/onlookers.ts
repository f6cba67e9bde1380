import { feel } from '../../controller/directions';
import { symbol } from '../../library';

// Moods of the characters who look on: where they look, and how they feel.

export const relief = [
  feel('glad', 'pemby1.at normal', 'pemby1.at watch', 'granny2.at ladytalk.chat', 'lady.at talk.chat'),
  feel('glad', 'foodStall.cook', 'flowerStall.keeper.keeper.face'),
  feel('tense', 'pemby1.at tense'),
  feel('atPemby', 'granny1.at normal', 'granny3.at normal'),
  feel('atSeller', 'granny2.at normal'),
  feel('calm', 'granny1.at normalbottle', 'granny3.at normalnecklase'),
  feel('watching', 'shopkp.at normal', 'lady.at normal'),
];
export const concern = [
  feel('worried', 'granny1.at normal', 'granny1.at normalbottle', 'granny2.at normal', 'granny2.at ladytalk.chat'),
  feel('worried', 'granny3.at normal', 'granny3.at normalnecklase'),
  feel('worried', 'shopkp.at normal', 'lady.at normal', 'lady.at talk.chat'),
  feel('worried', 'foodStall.cook', 'flowerStall.keeper.keeper.face'),
];

// Pemby sees at once that Granny is tired. The sellers see it when she reaches the vegetables.
export const grannyIsTired = feel('worried', 'pemby1.at normal', 'pemby1.at watch');
export const grannyGasps = feel('worried', 'shopkp.at normal', 'lady.at normal');
// Granny has drunk, and thanks Pemby.
export const pembyIsProud = feel('proud', 'pemby1.at looknobottle');

// The seller reads his scales until the needle rests.
export const sellerWeighs = feel('weighing', 'shopkp.at normal');
export const sellerHasWeighed = feel('watching', 'shopkp.at normal');

export const wormPeepsOut = [
  feel('worried', 'granny1.at normal', 'foodStall.cook', 'flowerStall.keeper.keeper.face'),
  feel('startled', 'shopkp.at normal', 'lady.at normal'),
];
export const pembyIsComforted = feel('comforted', 'pemby1.at tense');
export const grannyComforts = [
  feel('atPemby', 'granny1.at normal', 'flowerStall.keeper.keeper.face'),
  feel('watching', 'shopkp.at normal', 'lady.at normal'),
  feel('glad', 'foodStall.cook'),
];

// Pemby waits for Granny's "Ok", and jumps for joy. Then she watches as her jewellery is packed.
export const pembyHopes = feel('hoping', 'pemby2.at Expnormalbangel');
export const pembyWatches = feel('watching', 'pemby2.at Expnormalbangel', 'pemby2.at normal');
export const pembyIsCalm = feel('calm', 'pemby2.at normal');

// A seller's mouth that says "Oh!".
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
