/*
 * Defines a symbol of 30 frames whose scripts pass reactions on to Grandpa and Pemby.
 */
import { send } from '../../controller/directions';
import { symbol } from '../../library';
import { cue } from '../cue';

// The script on 28, `eat`, sends `bunny` to `goaway`, the label of frame 29.
symbol('Symbol5_1', {
  frames: 30,
  labels: { 'normal ': 25, sad: 26, Happy: 27, eat: 28, goaway: 29 },
  stops: [0, 25],
  children: { bunnyhit: { of: 'hit', at: [175.3, -96.6], scale: [0.502, 0.294], on: '25-29' } },
  scripts: {
    25: cue(send('grandpa1', 'laugh'), send('pemby2', 'bunnylaugh')),
    28: cue(send('bunny', 'goaway')),
    29: cue(send('grandpa1', 'plantfarm'), send('pemby2', 'lookgrandpa1')),
  },
});
