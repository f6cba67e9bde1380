import { ask, type Direction, met, note, othersAsk, play, run, send, show } from '../../controller/directions';
import { lib, symbol } from '../../library';
import { station } from '../../library/station';
import { pose as pembyFront } from '../../rigs/pemby/front/figure';
import type { Place } from '../../stage/symbol';

// Until the cast is here, somebody takes each place and sees that the story goes on. Gone with the last of them.

interface StandIn {
  body: string;
  at?: Place;
  area?: Record<string, Place>;
  labels: string[];
  /** What comes after an animation. */
  follows?: Record<string, Direction[]>;
}

function standIn(name: string, { body, at, area, labels, follows: after = {} }: StandIn): void {
  if (name in lib) return;
  const shows: Record<string, string> = {};
  for (const label of labels) {
    const follows = after[label];
    shows[label] = follows ? `${name} ${label}` : body;
    if (follows)
      symbol(shows[label], {
        frames: 40,
        stops: [39],
        children: { body: { of: body } },
        scripts: { 39: (_, game) => run(game, follows) },
      });
  }
  station(name, { shows: { ...shows, blank: null }, at, area });
}

const again = note({ responseTime: 0 });
if (!('bodyBabynormal' in lib))
  symbol('bodyBabynormal', () =>
    pembyFront({ frames: 24, keys: { 11: { head: { turn: 1.7 }, body: { stretch: 0.01 } }, 23: 'rest' } }),
  );
const copies = { bodyBabynormalcopy2: 'bodyBabynormal', Mc_Gmnormalcopy: 'Mc_Gmnormal', Mc_Gmwalk: 'Mc_Gmnormal' };
for (const [name, of] of Object.entries(copies)) if (!(name in lib)) symbol(name, { children: { body: { of } } });

standIn('Mc_Babysitins2attable', {
  body: 'bodyBabynormal',
  area: { pembyhit: { at: [-0.5, -86.6], scale: [1.464, 1.246] } },
  labels: ['normal', 'watch', 'tense', 'sobbing', 'cleanmouth', 'drink', 'eat'],
  follows: {
    drink: [send('bottle', 0), ask('h_napkin'), again, send('pemby1', 'normal')],
    cleanmouth: [send('napkin', 2), send('granny1', 'thanks'), send('pemby1', 'normal')],
  },
});
standIn('Mc_Babystanding', {
  body: 'bodyBabynormal',
  area: { pembyhit: { at: [-1.1, -61], scale: [1.264, 1.437] } },
  labels: [
    ...['normal', 'watch', 'tense', 'sobbing', 'pickmobile', 'phonetalk', 'listen', 'keepmobile', 'lookatphoto'],
    ...['normalphotoframe', 'askgranny', 'framediff', 'placephoto', 'lookdown', 'Expnormalrat', 'Exptesnerat'],
    ...['Expsobbingrat', 'scared', 'ratcry', 'ratlaugh', 'movehand', 'sayhorse', 'lookclapstick', 'takeclapstick'],
    ...['beautifulphone', 'pickreceiver', 'playphone', 'coinshock', 'openbag', 'laugh', 'ratnormal', 'ratlaugh1'],
  ],
  follows: {
    pickmobile: [send('mobile', 3), play('mompopup', 1), send('pemby2', 'phonetalk')],
    phonetalk: [send('mompopup.pop1', 'talk'), send('pemby2', 'listen')],
    keepmobile: [send('mobile', 0), send('pemby2', 'lookatphoto')],
    lookatphoto: [send('granny2', 'walk')],
    askgranny: [send('granny3', 'phototalk')],
    framediff: [send('granny3', 'phototalk1')],
    placephoto: [send('photo', 0), othersAsk('h_cupboard', { at: [540, 110], tail: 'left' }), send('pemby2', 'normal')],
    scared: [othersAsk('h_askpemby'), send('pemby2', 'ratcry')],
    ratlaugh: [othersAsk('h_placebox'), send('pemby2', 'Expnormalrat')],
    movehand: [send('rat1', 0), note({ busy: false, orderTime: 10 }), send('pemby2', 'normal')],
    sayhorse: [note({ busy: false, orderTime: 10 }), met, send('pemby2', 'normal')],
    takeclapstick: [show('tableclapstick'), note({ busy: false, orderTime: 0 }), met, send('pemby2', 'normal')],
    beautifulphone: [ask('h_phone'), again, send('pemby2', 'normal')],
    pickreceiver: [send('tablephone', 0), othersAsk('h_tablephone'), send('pemby2', 'tense')],
    playphone: [send('tablephone', 2), note({ busy: false, orderTime: 10 }), met, send('pemby2', 'normal')],
    coinshock: [ask('h_coinbag'), again, send('pemby2', 'normal')],
    openbag: [send('pemby2', 'laugh')],
    laugh: [send('rat1', 'blank'), send('coins', 2), send('pemby2', 'normal')],
    ratlaugh1: [ask('h_askrat1'), send('pemby2', 'ratnormal')],
  },
});
standIn('Mc_pembysittinginS2', {
  body: 'bodyBaby34normal_L',
  area: { pembyhit: { at: [2.9, -63.7], scale: [1.264, 1.38] } },
  labels: ['normal', 'watch', 'tense', 'sobbing', 'clap', 'adorable', 'happy'],
  follows: {
    clap: [ask('h_rat', { at: [355, 180] }), again, send('pemby3', 'normal')],
    adorable: [send('pemby3', 'happy')],
  },
});

const seat = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
standIn('Mc_GrandmainS2attable', {
  body: 'Mc_Gmsittingnormal',
  at: seat,
  area: { ghit: { at: [12.8, -92.5], scale: [1.135, 0.799] } },
  labels: ['normal', 'drinkwater', 'eat', 'thanks'],
  follows: {
    drinkwater: [send('water', 2), send('granny1', 'normal')],
    eat: [othersAsk('h_juice', { at: [310, 60], tail: 'left' })],
    thanks: [othersAsk('h_plates', { at: [415, 127], tail: 'right' }), again, send('granny1', 'normal')],
  },
});
standIn('Mc_GrandmainS2standing', {
  body: 'Mc_Gmnormal',
  at: seat,
  area: { ghit: { at: [9.5, -20], scale: [0.976, 1.337] } },
  labels: ['walk', 'normal'],
  follows: { walk: [ask('h_photo'), send('pemby2', 'normal'), send('granny2', 'normal')] },
});
standIn('Mc_GrandmainS2sittinginsofa', {
  body: 'Mc_Gmsittingnormal',
  at: seat,
  area: { ghit: { at: [12.8, -57.7], scale: [1.129, 0.974] } },
  labels: [
    ...['normal', 'phototalk', 'phototalk1', 'openbox', 'pamper', 'placehorse', 'playclapstick', 'giveclapstick'],
    ...['Expnormalphone', 'removespider', 'nospider', 'angryrat', 'normalrat', 'ratlaugh'],
    ...['yesclapstick', 'sayok', 'gomarket'],
  ],
  follows: {
    phototalk: [send('pemby2', 'framediff'), send('granny3', 'normal')],
    phototalk1: [send('pemby2', 'placephoto'), send('granny3', 'normal')],
    openbox: [
      send('pemby2', 'scared'),
      send('table1', 0),
      show('tablebox'),
      send('tablebox', 1),
      send('granny3', 'normal'),
    ],
    pamper: [send('pemby2', 'ratlaugh'), send('granny3', 'normal')],
    placehorse: [show('tablehorse'), send('pemby2', 'sayhorse'), send('granny3', 'normal')],
    playclapstick: [ask('h_clapstick')],
    yesclapstick: [send('pemby2', 'placeclapstick'), send('granny3', 'normal')],
    sayok: [ask('h_phone'), again, send('pemby2', 'normal'), send('granny3', 'normal')],
    gomarket: [send('pemby3', 'sayok'), send('granny3', 'normalrat')],
    removespider: [send('box1.brush', 0), ask('h_tablephone1'), again, send('granny3', 'nospider')],
    angryrat: [othersAsk('h_cupboard'), send('granny3', 'normalrat')],
  },
});
standIn('Mc_GrandpasittinginsofainS2', {
  body: 'Mc_normal',
  labels: ['normal', 'juicedrink', 'read', 'ratlaugh', 'normalrat'],
  follows: {
    juicedrink: [
      show('dinningTable', 'plate2'),
      send('dinningTable', 1),
      send('plate2', 2),
      send('granny1', 'normal'),
      othersAsk('h_water', { at: [415, 127], tail: 'right' }),
    ],
  },
});
