import {
  actor,
  ask,
  type Direction,
  othersAsk,
  run,
  send,
  show,
  silence,
  think,
  wait,
} from '../../controller/directions';
import { type Definition, lib, symbol } from '../../library';
import { station } from '../../library/station';
import { pose as grandpa } from '../../rigs/grandpa/figure';
import { pose as pemby } from '../../rigs/pemby/figure';
import type { Place } from '../../stage/symbol';

// Until the cast is here, somebody takes each place and carries the story on. Gone with the last of them.

/** By label what follows after a second; nothing for those who wait. */
type Acts = Record<string, Direction[] | undefined>;

function standIn(name: string, acts: Acts, body: () => Definition, at: Place, area: Record<string, Place>): void {
  if (name in lib) return;
  const shows: Record<string, string | null> = {};
  for (const [label, follows] of Object.entries(acts)) {
    const act = `${name} ${label}`;
    shows[label] = act;
    symbol(act, () => ({
      frames: 30,
      children: body().children,
      scripts: follows && {
        29: (clip, game) => {
          clip.stop();
          run(game, follows);
        },
      },
    }));
  }
  station(name, { shows: { ...shows, blank: null }, at, area });
}

const idle = (labels: string): Acts => Object.fromEntries(labels.split(', ').map((label) => [label, undefined]));
const here = (pose: string): Direction => wait('currentBaby', pose);
const live =
  (station: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
  };

const garden = { hair: 2, dress: 'Symbol159', frames: 30 } as const;

standIn(
  'Mc_pembystandingins4',
  idle(
    'Expnormalbasket, Explaughbasket, Expwatchbasket, Exptensebasket, Expsobbingbasket, normal, laugh, watch, tense, sobbing, cry, lookgranny',
  ),
  () => pemby(garden),
  { at: [-2.4, -55.2] },
  { pembyhit: { at: [-5.7, -17.3], scale: [1.37, 1.44] } },
);
standIn(
  'Mc_pembystandingins4position2',
  {
    ...idle('normal'),
    laugh: [silence('laughSND'), send('granny2', 'comeout'), here('normal')],
    ...idle('watch, tense, sobbing, lookgrandpa1, happy'),
    askgrandpa: [send('grandpa1', 'anspemby'), here('lookgrandpa1')],
    helptalk: [send('grandpa1', 'ok'), here('normal')],
    removecarrot: [show('carrot'), send('grandpa1', 'laugh'), here('tense')],
    withshowel: [send('showel', 0), ask('h_carrot'), show('carrot'), send('carrot', 1), here('normal')],
    pullcarrot: [show('carrot'), send('carrot', 2), (game) => actor(game, 'bunny').gotoAndPlay(1), here('normal')],
    bunnylaugh: [
      silence('laughSND', 'gplaughSND'),
      ask('h_bunnycarrot'),
      send('grandpa1', 'normal'),
      here('bunnynormal'),
    ],
    ...idle('bunnynormal, bunnywatch, bunnytense, bunnysobbing, bunnycry'),
    sayok: [othersAsk('h_askplant', { at: [220, 200] }), here('normal')],
    lookwatercan: [think('h_think'), send('watercan', 0), here('think')],
    think: [
      (game) => {
        const thought = actor(game, 'bubble.hint').currentLabel;
        run(game, [
          send('bubble', 0),
          ...(thought === 'h_think' ? [ask('h_askpump'), here('normal')] : [here('needthem')]),
        ]);
      },
    ],
    bucketwalk: [
      silence('walkSND'),
      othersAsk('h_askpemby', { at: [660, 180], tail: 'left' }),
      live('pemby4'),
      send('extragrandpa', 'shock'),
      send('pemby4', 'breath'),
      send('pemby3', 'blank'),
    ],
    ...idle('normalbucket, givebucket, lookgrandpa'),
    thanks: [ask('h_pemby5', { at: [160, 150], tail: 'right' }), here('normal')],
    sayyes: [ask('h_watercan1', { at: [120, 150] }), here('normal')],
    fillcan: [ask('h_lavender'), show('bucket1'), here('Expnormalcan')],
    ...idle('Expnormalcan, Exptensecan, Expsobbingcan, lookflower, golavender'),
    pourlavender: [live('pemby5'), send('pemby5', 'backpos1'), send('pemby6', 'blank')],
    backpos1: [ask('h_sunflower'), here('Expnormalcan')],
    ...idle('gosunflower'),
    poursunflower: [send('grandpa4', 'good')],
    pourother: [send('currentBaby', 'keepcan')],
    keepcan: [show('can1'), live('pemby8'), send('pemby8', 'touchflower'), send('pemby7', 'blank')],
    touchflower: [send('grandpa4', 'tellname'), here('normal')],
    needthem: [send('grandpa4', 'sayok')],
    pickconeflower: [send('coneflower', 1), send('flowerbasket', 'pinkflower'), here('laugh')],
    ...idle('breath'),
  },
  () => pemby(garden),
  { at: [-2.4, -55.2] },
  { pembyhit: { at: [-8.8, -15.9], scale: [1.371, 1.649] } },
);
standIn(
  'Mc_Babyins4',
  {
    ...idle('normal, cry, laugh, watch, tense, sobbing, clap'),
    gotogranny: [send('grandpa5', 'normal'), send('juice', 2), send('pemby9', 'thanks')],
    ...idle('happy'),
    canumake: [ask('h_flowerbasket', { at: [560, 120], tail: 'left' }), here('normal')],
    ...idle('lookbasket'),
    thanks: [send('granny3', 'laugh'), send('grandpa5', 'laugh'), here('happy')],
  },
  () => pemby(garden),
  { at: [-2.4, -55.2] },
  { pembyhit: { at: [-3.6, -85.1], scale: [1.505, 1.19] } },
);

standIn(
  'Mc_Grandpains4',
  {
    ...idle('normalfront, happy, removecarrot'),
    showel: [show('mud')],
    anspemby: [send('pemby2', 'helptalk'), send('grandpa1', 'normal')],
    ok: [send('pemby2', 'removecarrot'), send('grandpa1', 'removecarrot')],
    ...idle('normal'),
    laugh: [
      (game) => {
        if (actor(game, 'bunny').currentFrame === 0)
          run(game, [wait('pemby2', 'normal'), send('grandpa1', 'useshowel')]);
      },
    ],
    useshowel: [ask('h_showel', { at: [535, 230], tail: 'left' }), here('normal'), send('grandpa1', 'normal')],
    plantfarm: [send('pemby2', 'sayok'), send('grandpa1', 'normalfront')],
    pluckflower: [send('flowerbasket', 'yellowflower')],
    ...idle('lookpemby'),
    shock: [send('extragrandpa', 'lookpemby')],
  },
  () => grandpa({ as: 'garden', frames: 30 }),
  { at: [-2.7, 81.9], scale: [-0.476, 0.476], reg: [2.2, 183] },
  { grhit: { at: [-0.9, -23.9], scale: [0.874, 0.822] } },
);
standIn(
  'Mc_Grandpains4_1',
  {
    ...idle('normal, happy'),
    takebucket: [send('pemby4', 'thanks'), send('grandpa3', 'bucketnormal')],
    ...idle('bucketnormal'),
    keepbucket: [show('bucket1'), send('grandpa4', 'aboutflower')],
    aboutflower: [send('pemby5', 'sayyes'), send('grandpa4', 'normal')],
    good: [send('pemby7', 'pourother'), send('grandpa4', 'normal')],
    tellname: [think('h_crown', { at: [70, 200] }), send('pemby8', 'think'), send('grandpa4', 'normal')],
    sayok: [ask('h_coneflower'), wait('pemby8', 'normal'), send('grandpa4', 'normal')],
  },
  () => grandpa({ as: 'standing', frames: 30 }),
  { at: [-1.7, -1], scale: [-0.567, 0.567] },
  { grhit: { at: [0.8, -7.3], scale: [1.063, 0.985] } },
);
standIn(
  'Mc_Grandpasittinginchairins4',
  idle('normal, laugh, sits, drink'),
  () => grandpa({ as: 'home', frames: 30 }),
  { at: [0.4, 43.3] },
  { grhit: { at: [0.2, -9.4], scale: [0.874, 0.822] } },
);

const granny = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
standIn(
  'Mc_Grandmastandingins4',
  {
    ...idle('normal, happy, normalbasket'),
    gotograndpa: [wait('pemby1', 'normal'), othersAsk('h_askdoor'), send('granny1', 'normalbasket')],
    goinside: [ask('h_askgrandpa', { x: 625 }), send('granny1', 'blank')],
    comeout: [othersAsk('h_table', { at: [635, 120] }), send('granny2', 'normaltray')],
    ...idle('normaltray, tray1, tray2'),
  },
  () => ({ children: { granny: { of: 'Mc_Gmnormal' } } }),
  granny,
  { ghit: { at: [14.4, 11.5], scale: [1.24, 1.437] } },
);
standIn(
  'Mc_Grandmains4',
  {
    ...idle('normal, laugh, tense, tense watch'),
    putflower: [send('tablebasket', 0), othersAsk('h_ribbon'), send('granny3', 'ringnormal')],
    ...idle('ringnormal, ringnormal1'),
    putribbon: [ask('h_crown1'), send('granny3', 'ringnormal1')],
    ...idle('placering'),
    callpemby: [ask('h_htable', { at: [70, 200] }), send('granny3', 'normal')],
  },
  () => ({ children: { granny: { of: 'Mc_Gmsittingnormal' } } }),
  granny,
  { ghit: { at: [10.6, -98.7], scale: [1.103, 0.919] } },
);
