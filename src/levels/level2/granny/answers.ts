import { ask, send, wait } from '../../../controller/directions';
import { popsIn } from '../../../library/caption';
import type { Stance } from '../../../rigs/figure';
import { granny } from '../../cast';

// On the sofa, Granny answers Pemby.

const leaning: Stance = { head: { turn: -6 }, body: { lean: -2.5 } };

granny('Mc_GmtellingYesPembywhateveryou', {
  frames: 117,
  labels: { continuetalk: 51 },
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 116: 'ahead' },
  speaks: '17-104',
  keys: { 11: leaning, 105: leaning, 116: 'rest' },
  before: { words: popsIn('text118', { at: [300, -176], from: 6, full: 17, to: 104 }) },
  passes: { count: 'talkCount', times: 1, from: 'continuetalk', to: 104 },
  follows: [send('pemby2', 'placeclapstick'), send('granny3', 'normal')],
});

granny('Mc_Gmtellingok', {
  frames: 46,
  body: 'seated',
  eyes: { 0: 'ahead', 11: 'aside', 45: 'ahead' },
  speaks: '19-33',
  keys: { 11: leaning, 34: leaning, 45: 'rest' },
  before: { words: popsIn('text103', { at: [146, -212], from: 6, full: 19, to: 33 }) },
  follows: [ask('h_phone'), wait('pemby2', 'normal'), send('granny3', 'normal')],
});
