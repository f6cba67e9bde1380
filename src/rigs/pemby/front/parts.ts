import { symbol } from '../../../library';
import { drawing } from '../../../library/leaf';
import { parts, talkingMouth } from '../../../library/parts';
import type { Child } from '../../../stage/symbol';

// Pemby seen from the front: the drawings of each piece, by frame.

parts('Babymouth01', ['_142', '_128', null, null, '_146', '_146', null, '_141', 'Bitmap78', null]);
talkingMouth('Babymouth01copy', [
  ['_128', 4],
  ['_372', 4],
  ['_371', 4],
  ['_153', 4],
]);
talkingMouth('frontSaysWord', [
  ['_153', 5],
  ['_372', 8],
  ['_128', 2],
  ['_371', 6],
]);
talkingMouth('frontTalksInFright', [
  ['_146', 5],
  ['_153', 4],
  ['_142', 5],
  [drawing('_146', { scale: [0.36, 0.33], y: -10 }), 5],
  ['_142', 4],
  ['_153', 4],
]);

parts('hand', [null, '_131', null, 'Bitmap77', null, null, null]);
parts('c_finger', [
  '_132',
  '_158',
  '_162',
  '_278933',
  '_546475228',
  '_157',
  null,
  null,
  null,
  null,
  '_365',
  null,
  '_368',
  '_373',
  '_63',
]);
parts('B_leg3', [null, '_26', null, null, null]);

// Her head with the hat, with two bows instead, and, from the end of the last level on, with the flower crown.
const bareHead = drawing('_25');
const crown: Child = { of: 'Symbol11copy', at: [-10.7, -156.2], scale: [4.68, 9.33], turn: -179.5, reg: [21.9, 9.1] };
parts('Babyface1', new Array(8).fill('_361'));
const onlyOnSix = (head: readonly Child[]) => [null, null, null, null, null, null, head, null];
parts('Babyface1copy3', onlyOnSix([bareHead]));
parts('Babyface1copy2', onlyOnSix([crown, bareHead]));
symbol('Symbol11copy', {
  children: {
    flowers: { of: 'TETEysd', at: [6.5, 6.7], scale: 0.114 },
    ribbon: { of: 'Ribbinsh', at: [-1, 0.3], scale: 0.118 },
    leaves: { of: 'Fghds', at: [-1, 0.3], scale: 0.118 },
  },
});

// Unused: the tip of her nose.
symbol('nose01', {
  children: {
    tip: {
      shape: {
        path: 'M-5 0A5 4 0 0 1 5 0A5 4 0 0 1-5 0Z',
        fill: {
          round: [-1, -1, 0, 0, 0, 5],
          stops: [
            [0, '#FDE7DA'],
            [1, '#F5B2A9'],
          ],
        },
      },
    },
  },
});

// Unused: a forearm with its hand at rest, on the viewer's left and on the right.
const forearm: Child = { of: 'hand', frame: 1 };
const hand: Child = { of: 'c_finger', frame: 0 };
symbol('Tween18', {
  children: { hand: { ...hand, at: [3, 20.1], scale: [-1, 1] }, forearm: { ...forearm, at: [-3.9, -26.4] } },
});
symbol('Tween15', {
  children: { hand: { ...hand, at: [-3.1, 14.9] }, forearm: { ...forearm, at: [3.3, -26.4], scale: [-1, 1] } },
});

symbol('Symbol149', { children: { hand: { of: 'Tween18', sync: 0 } } });
symbol('Symbol150', { children: { hand: { of: 'Tween15', sync: 0 } } });

// Her legs as she stands. `sway` moves her hips to the side, and her feet stay.
function legs(name: string, sway: number): void {
  const leg = (side: number): Record<string, Child> => ({
    [`foot${side}`]: { of: 'B_leg3', frame: 1, at: [side * -25.5, 24.4], scale: [side, 1] },
    [`shin${side}`]: { of: 'B_leg2copy', frame: 0, at: [side * -25.5, -21.7], scale: [side, 1] },
    [`thigh${side}`]: { of: 'B_leg1copy', frame: 0, at: [side * -25.5 + sway, -92], turn: sway * 0.8 },
  });
  symbol(name, { children: { ...leg(1), ...leg(-1) } });
}
legs('Tween3', 0);
for (const twin of ['Tween4', 'Tween5']) legs(twin, 8);
