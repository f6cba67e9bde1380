import { askNext, glideApart, letWait, loop, note, ordersBegin, send } from '../../../controller/directions';
import { inMoods } from '../../../library/moods';
import type { Stance } from '../../../rigs/figure/stance';
import { idle, seesTears } from '../../../rigs/granny/idle';
import { animation, granny } from '../../cast';
import { grannyComforts, pembyWatches } from '../onlookers';

// Granny says what comes next, comforts Pemby, chats with the jewellery seller, and says yes to Pemby's necklace.

/** She bends down a little, and strokes Pemby's hat. */
const onHat: Stance = {
  far: { to: [-112, -146], turn: 92, elbow: 0, longer: -0.25 },
  head: { turn: 2 },
  body: { bend: -4 },
};
const stroking: Stance = { far: { to: [-146, -150], turn: 74, longer: -0.25 }, head: { turn: -4 }, body: { bend: -7 } };
const hatStrokes = Object.fromEntries(
  [13, 43, 73, 103].flatMap((frame) => [
    [frame, onHat],
    [frame + 15, stroking],
  ]),
);
/** Her hand on the way to the hat and back, clear of Pemby's face. */
const besideFace: Stance = { far: { to: [-48, -62], turn: 165, elbow: 0.25 } };
export const buyveg = granny('Mc_GmLetmebuy', {
  frames: 145,
  eyes: { 0: 'ahead', 6: 'atPemby', 70: 'ahead' },
  farHand: { 0: 'open', 6: 'palm', 139: 'open' },
  keys: { 6: besideFace, ...hatStrokes, 132: onHat, 138: besideFace, 144: 'rest' },
  says: { words: 'text128', at: [-128, -300], tail: 'right', from: 5, full: 16, to: 131 },
  follows: [glideApart('basket'), letWait('pemby1', 'normal'), ordersBegin, send('granny1', 'normal')],
});

/** She bends down to Pemby and strokes her cheek. */
const bentDown = { head: { turn: -4 }, body: { bend: -15 } } as const satisfies Stance;
const onCheek: Stance = { ...bentDown, far: { to: [-90, -26], turn: 134, elbow: 0 } };
const lowOnCheek: Stance = { far: { to: [-92, -15], turn: 128 } };
const cheekStrokes = Object.fromEntries(
  [26, 52, 78, 104, 130].flatMap((frame) => [
    [frame, lowOnCheek],
    [frame + 13, onCheek],
  ]),
);
export const dontcry = granny('Mc_Gmdontcry', {
  frames: 161,
  eyes: 'concerned',
  tone: 'tender',
  farHand: { 0: 'open', 7: 'stroking', 154: 'open' },
  front: { far: '8-152' },
  keys: { 13: onCheek, ...cheekStrokes, 147: onCheek, 160: 'rest' },
  says: { words: 'text129', at: [-160, -300], tail: 'right', from: 5, full: 16, to: 147 },
  // The others are relieved once her hand is on Pemby's cheek.
  cues: { 13: grannyComforts },
  follows: [
    loop('LaughSound', 'laughSND'),
    send('pemby1', 'shoplaugh'),
    send('granny1', 'normal'),
    note({ showHand: true }),
  ],
});

const breath: Stance = { head: { turn: 3.5 }, body: { y: -0.8 } };
const chats = inMoods('grannyChats', 25, {
  glad: granny('grannyChatsGladly', {
    frames: 25,
    eyes: 'aside',
    mouth: 'smile',
    speaks: '0-23',
    keys: { 11: breath, 24: 'rest' },
  }),
  worried: seesTears,
});
export const ladytalk = animation('Mc_Gmnormaltalkingwithshopkeeper', {
  frames: 25,
  children: { chat: { of: chats } },
  follows: [send('granny2', 'normal'), send('lady', 'talk')],
});

export const lookpemby = idle('Mc_Gmnormallookatpemby', { eyes: 'atPemby', breath });
/** She bends down to Pemby a little, and nods. */
const nods: Stance = { head: { turn: -5 }, body: { bend: -6 } };
// "Ok", she says, and smiles as Pemby jumps for joy.
export const sayok = granny('Mc_Gmnormaltalktopemby', {
  frames: 50,
  eyes: 'atPemby',
  mouth: { 0: 'calm', 37: 'smile' },
  keys: { 6: 'rest', 14: nods, 21: { head: { turn: 2 } }, 28: nods, 36: nods, 49: 'rest' },
  says: { words: 'text103', at: [-82, -262], tail: 'right', from: 4, full: 14, to: 36 },
  follows: [askNext, send('granny3', 'normal'), pembyWatches],
});
