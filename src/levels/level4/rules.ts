/*
 * Describes level 4 as data: the wishes of Pemby, Granny and the girl, what the player must do for
 * each, and what happens then. A wish is met either by a tap or by something carried to a target.
 * The story does not run through this list alone: `follows` often sends a character into a clip,
 * and that clip asks the next wish at its end, as `think` does with 'h_chips'. The names of things
 * and targets are those of the children in scene.ts, with a dot for a part inside a child.
 */
import { askNext, enter, hide, letWait, met, note, ordersBegin, send, sound } from '../../controller/directions';
import { level } from '../../controller/level';
import { allSayGoodbye, concern, cookMakesRoom, girlHasChips, pembyAtFlowers, relief } from './onlookers';

// Pemby and Granny eat at the food stall. Pemby shares with a poor girl, and looks at the flowers.

// Bubbles cover no important face, and nothing that the player must touch.
const overPembyAtFlowers = { at: [72, 118], tail: 'right' } as const;

/** The cook's hit areas, from the counter up to his hat. */
const cook = ['hitshopkp', 'shopkp'];
/** Characters who are carried to the flowers may also be put down on the people there. */
const flowers = ['placepemby', 'girl', 'flowerSeller'];

// In a wish, `taken` runs when the player picks the thing up and `follows` when it reaches its
// target. Pemby is three children, one for each place: `leaves` names the one she is carried away
// from, and `enter` or `send` brings in the next, so that she is not seen twice. The food takes
// two rounds: 'h_bread' and 'h_burger' are taps on the cook, and 'h_bread1' and 'h_burger1' bring
// the finished dishes to the chairs. Only these last two end with `met`, because they can be
// fulfilled in either order. Where `to` is a list, each target in it will do.
level(4, {
  scene: 'Step4',
  setUp: [enter('pemby1', 'normal'), hide('bread', 'burger', 'wraper')],
  without: ['pemby2', 'pemby3', 'granny2', 'girl'],
  opening: { ticks: 30, follows: [ordersBegin] },
  moods: { looks: ['lookchips'], concern, relief },

  // Pemby and Granny order, and then wish for their food.
  orders: {
    lists: [
      ['h_bread', 'h_burger'],
      ['h_bread1', 'h_burger1'],
    ],
    met: [send('shopkp', 'normal')],
    follows: [note({ girlCome: true })],
  },
  // Sends the cook to serve the dish that was ordered last. Both order wishes note `serveCount`
  // before they send him to 'cook', so the number is already right when he has finished cooking.
  giveOrder(game) {
    // The count is the index: 1 gives 'servebread' and 2 gives 'serveburger'. At 0, or at a number
    // past the end, there is no dish and the cook is left as he is. A third dish needs a new entry
    // here and a wish that notes its number.
    const dish = [undefined, 'servebread', 'serveburger'][game.serveCount];
    if (dish) game.currentStep!.find('shopkp').gotoAndStop(dish);
  },

  wishes: [
    {
      wish: 'h_bread',
      of: 'pemby',
      bubble: { at: [303, 78], tail: 'right' },
      hand: 'cook',
      tap: cook,
      follows: [note({ serveCount: 1 }), send('shopkp', 'cook'), letWait('pemby1', 'normal')],
    },
    {
      wish: 'h_burger',
      of: 'granny',
      bubble: { at: [734, 112], tail: 'left' },
      hand: 'cook',
      tap: cook,
      follows: [note({ serveCount: 2 }), send('shopkp', 'cook')],
    },
    {
      wish: 'h_bread1',
      of: 'pemby',
      hand: 'croissants',
      take: 'bread',
      carry: 'Dbread',
      from: 'bread',
      handTo: 'pembyOnChair',
      to: 'pemby1.pembyhit',
      follows: [send('pemby1', 'eat'), met],
    },
    {
      wish: 'h_burger1',
      of: 'granny',
      hand: 'burger',
      take: 'burger',
      carry: 'Dburger',
      from: 'burger',
      handTo: 'grannyOnChair',
      to: 'granny1.ghit',
      follows: [send('granny1', 'eat'), met],
    },

    // A poor girl has come, and she is hungry.
    {
      wish: 'h_chips',
      of: 'pemby',
      hand: 'chips',
      take: ['chips', 'chips2', 'chips3'],
      carry: 'Dchips',
      from: 'chips',
      handTo: 'girl',
      to: 'girl',
      follows: [send('pemby1', 'eattalk'), send('girl', 'withchips'), ...girlHasChips],
    },

    // Granny pays, and they go over to the flowers.
    {
      wish: 'h_askmoney',
      of: 'granny',
      hand: 'grannyOnChair',
      tap: 'granny1.ghit',
      follows: [send('granny1', 'removemoney')],
    },
    {
      wish: 'h_givemoney',
      of: 'granny',
      take: 'granny1.ghit',
      carry: 'Dmoney',
      taken: [send('granny1', 'normal')],
      handTo: 'cook',
      to: cook,
      follows: [send('shopkp', 'takemoney')],
    },
    {
      wish: 'h_askflowershop',
      of: 'pemby',
      hand: 'pembyOnChair',
      take: 'pemby1.pembyhit',
      carry: 'Dbaby',
      leaves: 'pemby1',
      handTo: 'flowers',
      to: flowers,
      follows: [enter('pemby2', 'normal'), askNext, pembyAtFlowers],
    },
    {
      wish: 'h_askshop',
      of: 'granny',
      hand: 'grannyOnChair',
      take: 'granny1.ghit',
      carry: 'Dgranny',
      leaves: 'granny1',
      handTo: 'street',
      to: ['placegranny', ...flowers],
      follows: [hide('shopping'), send('granny2', 'normal'), send('pemby2', 'lookup'), ...cookMakesRoom],
    },

    // Pemby may hold a crown of flowers for a while.
    {
      wish: 'h_crown',
      of: 'pemby',
      bubble: overPembyAtFlowers,
      hand: 'crown',
      take: 'crown',
      carry: 'Dcrown',
      from: 'crown',
      to: 'pemby2.pembyhit',
      follows: [send('pemby2', 'wantcrown')],
    },
    {
      wish: 'h_crown1',
      of: 'pemby',
      hand: 'crownInHands',
      take: 'pemby2.pembyhit',
      carry: 'Dcrown',
      taken: [send('pemby2', 'normal')],
      handTo: 'crown',
      to: ['crown', 'flowerSeller'],
      follows: [
        send('crown', 'there'),
        letWait('pemby2', 'normal'),
        hide('granny2'),
        sound('ThrowSound', 'throwSND'),
        send('girl', 'throwchips'),
      ],
    },

    // Granny slips on the packet that the girl has thrown away.
    {
      wish: 'h_gohome',
      of: 'granny',
      bubble: { at: [358, 81], tail: 'right' },
      hand: 'grannyInStreet',
      tap: 'granny2',
      follows: [send('granny2', 'grannygo')],
    },
    {
      wish: 'h_basket',
      of: 'pemby',
      bubble: { at: [452, 84], tail: 'left' },
      hand: 'basket',
      take: 'pickbasket',
      carry: 'Dbasket',
      taken: [send('Dbasket', 'full'), send('granny2', 'normalnobasket')],
      handTo: 'pembyInStreet',
      to: 'pemby3.pembyhit',
      follows: [send('pemby3', 'lookchipsdown')],
    },
    {
      wish: 'h_askgirl',
      of: 'pemby',
      take: 'pemby3.pembyhit',
      carry: 'Dbaby',
      leaves: 'pemby3',
      taken: [send('Dbaby', 'withBasket')],
      handTo: 'flowers',
      to: flowers,
      follows: [enter('pemby2', 'talkgirl'), send('girl', 'lookpemby'), send('granny2', 'normalnobasket1')],
    },
    {
      wish: 'h_wraper',
      of: 'girl',
      bubble: { at: [372, 131], tail: 'left' },
      hand: 'packet',
      take: 'wraper',
      carry: 'Dwraper',
      taken: [hide('wraper', 'granny2.inwraper')],
      handTo: 'dustbin',
      to: 'dustbin',
      follows: [sound('DustbinSound', 'dustbinSND'), send('dustbin', 'swallowing')],
    },
    {
      wish: 'h_askgranny',
      of: 'pemby',
      bubble: overPembyAtFlowers,
      take: 'pemby2.pembyhit',
      carry: 'Dbaby',
      leaves: 'pemby2',
      taken: [send('Dbaby', 'withoutHat')],
      handTo: 'street',
      to: ['placepemby3', 'granny2'],
      follows: [sound('WalkSound', 'walkSND'), send('pemby3', 'walk'), send('granny2', 'walk'), ...allSayGoodbye],
    },
  ],

  end: ['pemby3.pembywalk', 'end'],
});
