/*
 * Registers simple versions of four stations, two for Pemby and two for Granny, as soon as the
 * module loads. A label becomes a symbol of thirty frames, and on its last frame it runs its
 * directions, which may ask for something, send other actors to a label or name the next label for
 * `currentBaby`. So the story passes from label to label, and the names in these tables are the
 * links of that chain. A label renamed here must also be renamed wherever it is sent or waited
 * for.
 */
import { actor, ask, type Direction, othersAsk, run, send, sound, wait } from '../../controller/directions';
import { type Definition, lib, symbol } from '../../library';
import { station } from '../../library/station';
import { pose as granny } from '../../rigs/granny/figure';
import { pose as pemby } from '../../rigs/pemby/figure';
import { outfits } from '../../rigs/pemby/idle';
import type { Child, Place } from '../../stage/symbol';
import { overPembyAtFlowers, overPembyInStreet } from './bubbles';

// Until the cast is here, somebody takes each place and carries the story on. Gone with the last of them.

/** By label what follows after a second; nothing for those who wait. */
type Acts = Record<string, Direction[] | undefined>;

interface Stand {
  at: Place;
  area?: Record<string, Place>;
  before?: Record<string, Child>;
  behind?: Record<string, Child>;
  /** Where a label shows its animation in another way. */
  shows?: Record<string, Place & { as?: string }>;
}

function standIn(
  name: string,
  acts: Acts,
  body: (label: string) => Definition,
  { shows: others = {}, ...stand }: Stand,
): void {
  // A station that is already in the library stays as it is, so a full version takes precedence
  // only if it is registered before this call runs.
  if (name in lib) return;
  const shows: Record<string, Place & { of: string; as?: string }> = {};
  for (const [label, follows] of Object.entries(acts)) {
    const act = `${name} ${label}`;
    // The override is spread last, but its type has no `of`, so the label keeps its own symbol.
    // For `walk` the result is `of: 'Mc_pembystandingnearflowershopposition2 walk'` together with
    // `as: 'pembywalk'`.
    shows[label] = { of: act, ...others[label] };
    symbol(act, () => ({
      frames: 30,
      labels: others[label]?.as ? { end: 29 } : undefined,
      children: body(label).children,
      scripts: follows && {
        // Frame 29 is the last of the thirty. The clip stops there so that the directions run once
        // and not on every round. An empty list still counts as directions, so `walk: []` stops
        // here too, while an undefined entry gets no script.
        29: (clip, game) => {
          clip.stop();
          run(game, follows);
        },
      },
    }));
  }
  station(name, { shows: { ...shows, blank: null }, ...stand });
}

/**
 * Splits at a comma with a space, so 'happy, happy watch' gives two labels, and the second keeps
 * its inner space.
 */
const idle = (labels: string): Acts => Object.fromEntries(labels.split(', ').map((label) => [label, undefined]));
const here = (pose: string): Direction => wait('currentBaby', pose);
/**
 * Changes who `here` speaks to from now on. In `grannygo` it therefore runs before pemby3 is sent
 * to 'careful', whose own directions end with `here('normal')`.
 */
const live =
  (station: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
  };

const pembyAt = { at: [-2.4, -55.2] } as const;
standIn(
  'Mc_pembysittingonchair',
  {
    ...idle('normal, watch, tense, sobbing, clap'),
    think: [ask('h_chips'), here('lookchips')],
    eat: [
      (game) => {
        // Until `girlCome` is set, the stopped clip starts again from frame 0, so the flag is
        // looked at once in every thirty frames. Then it is cleared, and the girl is called in
        // once.
        if (!game.girlCome) actor(game, 'pemby1').find('at eat').gotoAndPlay(0);
        else {
          game.girlCome = false;
          run(game, [sound('AppearSound'), send('girl', 'comein')]);
        }
      },
    ],
    lookgirl: [send('bread', 2), here('shock')],
    ...idle('lookchips'),
    eattalk: [send('girl', 'eat'), here('laugh')],
    lookflower: [send('burger', 2), send('granny1', 'normal'), here('wantflower')],
    laugh: [here('lookflower')],
    wantflower: [othersAsk('h_askmoney'), here('normal')],
    ...idle('givechips'),
    shock: [here('think')],
  },
  () => pemby({ frames: 30, ...outfits.bottle }),
  {
    at: pembyAt,
    area: { pembyhit: { at: [-5.2, -47.5], scale: [1.371, 1.437] } },
    behind: { chair: { of: 'table2', at: [5.1, 149], scale: 1.375, reg: [50.3, 62] } },
  },
);
// After each wish she comes back to the resting label that fits what she has by then: basket, no
// hat or crown. The body ignores the label, so these all draw the same figure.
standIn(
  'Mc_pembystandingnearflowershopposition2',
  {
    ...idle('normal, laugh, watch, tense, sobbing'),
    lookchipsdown: [ask('h_askgirl'), here('Expnormalbasket')],
    talkgirl: [send('wraper', 1), send('girl', 'sorry'), here('Expnormalbasket')],
    careful: [ask('h_basket', overPembyInStreet), here('normal')],
    ...idle('Expnormalbasket, Exptensebasket, Expsobbingbasket'),
    badmanner: [here('removehat')],
    removehat: [send('girl', 'thanks'), here('Expnormalnohat')],
    ...idle('Expnormalnohat, Exptensenohat, Expsobbingnohat'),
    bye: [ask('h_askgranny', overPembyAtFlowers), here('Expnormalnohat')],
    walk: [],
    sayok: [ask('h_crown1', overPembyAtFlowers), here('Expnormalcrown')],
    wantcrown: [send('granny2', 'crowntalk'), here('Expnormalcrown')],
    ...idle('Expnormalcrown, Exptensecrown, Expsobbingcrown'),
    lookup: [ask('h_crown', overPembyAtFlowers), here('normal')],
  },
  () => pemby({ frames: 30, ...outfits.bottle }),
  {
    at: pembyAt,
    area: { pembyhit: { at: [-7.2, -47.4], scale: [1.297, 1.474] } },
    shows: { walk: { as: 'pembywalk' } },
  },
);

const grannyAt = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
standIn(
  'Mc_Grandmasitinchair',
  {
    ...idle('normal, happy, happy watch, tense, tense watch, eat'),
    removemoney: [othersAsk('h_givemoney'), send('granny1', 'moneynormal')],
    ...idle('moneynormal'),
  },
  () => granny({ frames: 30, body: 'seated' }),
  {
    at: grannyAt,
    area: { ghit: { at: [7.6, -43.8], scale: [1.074, 1.137] } },
    behind: { chair: { of: 'table2', at: [20.5, 71.6], scale: [0.933, 0.875], reg: [50.3, 62] } },
  },
);
// The prefix matches both `normalnobasket` and `normalnobasket1`; under the other labels, `walk`
// included, she carries the basket.
standIn(
  'Mc_Grandmastandnearflowershop',
  {
    ...idle('normal, happy'),
    crowntalk: [send('bubble', 0), send('pemby2', 'sayok'), send('granny2', 'normal')],
    grannygo: [send('pemby2', 'blank'), live('pemby3'), send('pemby3', 'careful'), send('granny2', 'normalgo')],
    ...idle('normalgo, normalnobasket1, normalnobasket, walk'),
  },
  (label) =>
    granny({
      frames: 30,
      carries: label.startsWith('normalnobasket')
        ? {}
        : { basket: { of: 'Mc_basket02copy2', with: 'body', over: true, at: [85.2, 120.9], turn: -0.7, scale: 1.084 } },
    }),
  {
    at: grannyAt,
    shows: {
      normalgo: { at: [178.8, -5.8], scale: [-0.772, 0.772] },
      normalnobasket1: { at: [101.1, -12.1], reg: [0, 0] },
      normalnobasket: { at: [178.8, -5.8], scale: [-0.772, 0.772] },
      walk: { at: [178.8, -5.8], scale: [-0.772, 0.772] },
    },
    before: { inwraper: { of: 'chipscopy4', at: [108.2, 190.1], scale: 2.539, turn: 69.4, on: '4-6' } },
  },
);
