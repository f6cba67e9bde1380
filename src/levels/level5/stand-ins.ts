import { actor, ask, type Direction, othersAsk, run, send, show, think, wait } from '../../controller/directions';
import { type Definition, lib, symbol } from '../../library';
import { station } from '../../library/station';
import { pose as grandpa } from '../../rigs/grandpa/figure';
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
