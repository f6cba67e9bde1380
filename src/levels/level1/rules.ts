/*
 * Sets up the train ride and lists its wishes: who wishes, what is dragged where, and which
 * directions follow. The next wish comes through `askNext`, either in a wish's own `follows` or at
 * the end of the animations it starts. For 'h_book' it comes at the end of `wow`, after `readbook`
 * and `laughbook`, so look in both places before adding or removing one. The two functions handle
 * what depends on timing: whose glass is empty, and how much sandwich is left.
 */
import {
  actor,
  askNext,
  enter,
  feel,
  hide,
  letWait,
  loop,
  note,
  play,
  send,
  show,
  silence,
  sound,
} from '../../controller/directions';
import { level } from '../../controller/level';
import type { Game } from '../../game';
import { grannyNotices } from './granny/menu-card';
import { biteFrames } from './pemby/meal';

// The wishes of the train ride, in order. What happens in between is part of the animations.

const overPemby = { at: [75, 130], tail: 'right' } as const;

/** Puts the empty glass on the table. After the second one, Granny says that they are nearly there. */
function afterDrink(game: Game): void {
  // The flags stay set, so the second call sees both. With just `grannyDrink` set, her glass is
  // emptied and she returns to 'normal'. When Pemby has drunk too, both glasses are set to 'empty'
  // and the two get their closing labels instead.
  const { pembyDrink, grannyDrink } = game;
  if (pembyDrink) actor(game, 'ojuice').gotoAndStop('empty');
  if (grannyDrink) actor(game, 'pjuice').gotoAndStop('empty');
  if (pembyDrink && grannyDrink) {
    actor(game, 'granny').gotoAndStop('gohome');
    actor(game, 'pemby1').gotoAndStop('lookatgranny');
  } else actor(game, pembyDrink ? 'pemby1' : 'granny').gotoAndStop('normal');
}

/** If Pemby is still eating, she puts down the rest of her sandwich. */
function putDownSandwich(game: Game): void {
  const pemby = actor(game, 'pemby1');
  // Depends on the label Pemby still has. In 'h_pjuice' this function therefore stands before
  // `letWait('pemby1', 'lookdown')`: once she had a new label, it would return here and no
  // leftover would appear.
  if (pemby.currentLabel !== 'eat') return;
  const { currentFrame } = pemby.find('at eat');
  // Counts the bites whose frame has been reached. At frame 80, 10 and 75 have passed but 135 has
  // not, which makes 2, and the leftover stops at 2. At frame 5 it is 0, for a whole sandwich.
  const bitesEaten = biteFrames.filter((frame) => frame <= currentFrame).length;
  const leftover = actor(game, 'leftover');
  // After the third bite the count equals the length of `biteFrames`, so the leftover stays hidden
  // and gets no frame.
  leftover.visible = bitesEaten < biteFrames.length;
  if (leftover.visible) leftover.gotoAndStop(bitesEaten);
}

// Pemby exists twice: 'pemby1' in the seat and 'pemby' at the window. The second starts out
// absent, with the waiter. 'h_glass' takes 'pemby1' away and lets 'pemby' enter, and 'h_pemby'
// does the reverse, so `leaves` and `enter` have to name opposite figures.
level(1, {
  scene: 'Step1',
  setUp: [
    (game) => {
      // The `!` tells TypeScript that a step is current. Without one, this line would throw, so
      // setting up has to wait until the step exists.
      game.MC = game.currentStep!.find('screen.screen1');
      // This is the Pemby in the seat, and the wishes below don't change it when she goes to the
      // window.
      game.currentBaby = game.MC.find('pemby1');
      game.currentGranny = game.MC.find('granny');
    },
    hide('leftover', 'photo', 'tray1', 'ojuice', 'pjuice', 'sandwich', 'rainbow', 'waterfall'),
    loop('TrainSound', 'trainSND', 0.5),
  ],
  without: ['pemby', 'waiter'],
  opening: { ticks: 30, follows: [askNext] },
  moods: {
    looks: ['lookdown'],
    stares: ['lookatgranny'],
    concern: [feel('worried', 'granny.at normal'), grannyNotices],
    relief: [feel('calm', 'granny.at normal'), grannyNotices],
  },

  wishes: [
    {
      wish: 'h_menucard',
      of: 'granny',
      bubble: { at: [430, 150], tail: 'left' },
      take: 'hitmenucard',
      carry: 'Dmenucard',
      from: 'menucard',
      to: ['granny', 'pickbook'],
      follows: [send('granny', 'readbook'), letWait('pemby1', 'lookatgranny'), askNext],
    },
    {
      wish: 'h_glass',
      of: 'pemby',
      bubble: overPemby,
      hand: 'pemby',
      take: 'droppemby',
      carry: 'Dbaby',
      leaves: 'pemby1',
      handTo: 'window',
      to: ['pickpemby', 'pane', 'nearestPane'],
      follows: [enter('pemby', 'lookoutside'), grannyNotices, sound('ShortLaugh')],
    },
    {
      wish: 'h_pemby',
      of: 'pemby',
      bubble: { at: [420, 136], tail: 'right' },
      hand: 'pembyAtWindow',
      take: 'pickpemby',
      carry: 'Dbaby',
      leaves: 'pemby',
      handTo: 'pembysSeat',
      to: 'droppemby',
      follows: [note({ pembySit: true }), enter('pemby1', 'lookout'), grannyNotices],
    },
    {
      wish: 'h_phone',
      of: 'pemby',
      bubble: overPemby,
      hand: 'phone',
      take: 'hitphone',
      carry: 'Dphone',
      from: 'phone',
      handTo: 'pemby',
      to: 'pemby1.pembyhit',
      follows: [
        send('pemby1', 'talkphone'),
        play('frndpopup', 1),
        send('frndpopup.pop1', 'listen'),
        sound('PopUp', 'popupSND'),
      ],
    },
    {
      wish: 'h_book',
      of: 'pemby',
      hand: 'storybook',
      take: 'hitbook',
      carry: 'Dbook',
      from: 'book',
      handTo: 'pemby',
      to: 'pemby1.pembyhit',
      follows: [send('pemby1', 'readbook'), show('rainbow'), play('rainbow', 1)],
    },
    {
      wish: 'h_camera',
      of: 'pemby',
      hand: 'camera',
      take: 'hitcamera',
      carry: 'Dcamera',
      from: 'camera',
      handTo: 'pemby',
      to: 'pemby1.pembyhit',
      follows: [send('pemby1', 'takephoto'), play('cameraflash', 2)],
    },
    {
      wish: 'h_tray',
      of: 'waiter',
      bubble: { at: [570, 125], tail: 'left' },
      hand: 'waitersTray',
      take: 'picktray',
      carry: 'Dtray',
      taken: [send('waiter', 'normal')],
      handTo: 'sandwich',
      to: ['droptray', 'table'],
      follows: [show('tray1', 'ojuice', 'pjuice', 'sandwich'), send('pemby1', 'thankyou')],
    },
    {
      wish: 'h_sandwich',
      of: 'pemby',
      hand: 'sandwich',
      take: 'hitsandwich',
      carry: 'Dsandwich',
      from: 'sandwich',
      to: 'pemby1.pembyhit',
      follows: [send('pemby1', 'eat'), askNext, send('granny', 'booknormal')],
    },
    {
      // Granny is done with the menu card.
      wish: 'h_askbook',
      of: 'granny',
      hand: 'menuCardInHands',
      take: 'pickbook',
      carry: 'Dmenucard',
      taken: [send('granny', 'normal')],
      handTo: 'tableForCard',
      to: ['menucard', 'table'],
      follows: [send('menucard', 'there'), send('granny', 'lookdown'), askNext],
    },
    {
      wish: 'h_pjuice',
      of: 'granny',
      hand: 'pinkJuice',
      take: 'hitpjuice',
      carry: 'Dpjuice',
      from: 'pjuice',
      to: 'granny',
      follows: [silence('eatSND'), send('granny', 'drink'), askNext, putDownSandwich, letWait('pemby1', 'lookdown')],
    },
    {
      wish: 'h_ojuice',
      of: 'pemby',
      hand: 'yellowJuice',
      take: 'hitojuice',
      carry: 'Dojuice',
      from: 'ojuice',
      to: 'pemby1.pembyhit',
      follows: [send('pemby1', 'drink')],
    },
  ],

  afterDrink,
  end: ['pemby1', 'happy'],
});
