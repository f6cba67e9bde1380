/*
 * Fills in for character symbols that are not registered yet, so that the story can still run from
 * one request to the next. The calls below run when the module loads, and each one gives way to a
 * symbol that already exists, so the real cast has to be loaded before this module. For a label
 * with directions, a still body waits 40 frames in place of an animation and then runs them; other
 * labels just show the body. The result goes to `station` under the same name and labels the scene
 * already uses.
 */
import { ask, type Direction, note, othersAsk, run, send, show } from '../../controller/directions';
import { lib, symbol } from '../../library';
import { station } from '../../library/station';
import type { Place } from '../../stage/symbol';

// Until the cast is here, somebody takes each place and sees that the story goes on. Gone with the last of them.

interface StandIn {
  body: string;
  /**
   * Handed on to `station` unchanged, like `area`; both may be left out, as for Grandpa.
   */
  at?: Place;
  area?: Record<string, Place>;
  /**
   * The labels the place answers to. Directions in `follows` under a name that is not listed here
   * are not run, because the loop goes through this list.
   */
  labels: string[];
  /** What comes after an animation. */
  follows?: Record<string, Direction[]>;
}

/**
 * For `walk` of `Mc_GrandmainS2standing` this registers a symbol named 'Mc_GrandmainS2standing
 * walk' with frames 0 to 39. The script on frame 39, where it stops, runs the directions. A label
 * without directions points straight at `body` and needs no symbol of its own.
 */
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
/**
 * New name on the left, the symbol that it shows on the right. The scene needs the first for the
 * Granny the player carries, and the trolley needs the second for the Granny who pushes it.
 */
const copies = { Mc_Gmnormalcopy: 'Mc_Gmnormal', Mc_Gmwalk: 'Mc_Gmnormal' };
for (const [name, of] of Object.entries(copies)) if (!(name in lib)) symbol(name, { children: { body: { of } } });

const seat = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
// `eat` does not send her back to `normal` by itself. It asks for the juice, and Grandpa's
// `juicedrink` below returns `granny1` to `normal` when he has finished.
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
// Labels without directions, such as `normal`, `nospider` and `normalrat`, are where she comes to
// rest: `removespider` ends by sending her to `nospider`, and there she waits. `playclapstick`
// asks for the clapstick and leaves her as she is. `openbox` sets `table1` back to frame 0, the
// whole table, before the toy box shows on it.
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
// After the juice, the table and Granny's plate are shown again and set to their frames before the
// wish for water appears.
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
