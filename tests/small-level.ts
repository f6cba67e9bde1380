/*
 * Registers a handful of tiny symbols as soon as it is imported, then describes one level that is
 * played with them. The level refers to stations, hand positions and pictures by string, so a name
 * in `smallLevel` has to match an instance in 'Small level', a key of `taps` or a label in
 * `pictures`. `fillLevels` writes that level into the shared `levels` table, where the game finds
 * it by number.
 */
import { askNext, enter, note, send } from '../src/controller/directions';
import { levels } from '../src/controller/level';
import { symbol } from '../src/library';
import { hintBubble, wishes } from '../src/library/bubble';
import { guideHand } from '../src/library/guide-hand';
import type { Level } from '../src/rules';
import { linkRow } from '../src/shell/link-row';
import type { Child } from '../src/stage/symbol';

// A small level for tests: two stations for Pemby, one for Granny, a ball, and a cloth in front of them.

const box = (x: number, y: number, size = 40): Child => ({
  at: [x, y],
  shape: { path: `M0 0H${size}V${size}H0Z`, fill: '#c60' },
});

const pictures = ['h_ball', 'h_there', 'h_tap', 'h_stroke', 'h_think', 'h_one', 'h_two', 'h_three'];
wishes('Small wishes', Object.fromEntries(['blank', ...pictures].map((label) => [label, null])));
hintBubble('Small bubble', 'Small wishes', (game) => game.actHint());
hintBubble('Small ohint', 'Small wishes', (game) => game.SetHand());

const poses = ['normal', 'watch', 'tense', 'sobbing', 'happy', 'lookball', 'bunnynormal', 'bunnywatch', 'bunnytense'];
const morePoses = ['bunnysobbing', 'Expnormalrat', 'Exptesnerat', 'Expsobbingrat', 'blank'];
// The position in the joined list is the frame number: 'normal' is 0, 'happy' 4 and 'blank' 13.
// The hit area is on frames 0 to 12, so a blank Pemby has none; a pose added before 'blank' moves
// that limit.
symbol('Small Pemby', {
  labels: Object.fromEntries([...poses, ...morePoses].map((label, frame) => [label, frame])),
  stops: [0],
  children: { pembyhit: { of: 'hit', scale: 0.15, on: '0-12' } },
});
symbol('Small thing', { frames: 3, stops: [0], children: { thing: box(0, 0) } });
/**
 * Each point lies on its target in the scene: the ball's box covers 100 to 140 both ways, so 135
 * is inside it.
 */
const taps = { ball: [135, 135], pemby: [215, 115], pembyAgain: [215, 115], place: [330, 310] } as const;

// Children are listed from front to back, so the cloth covers the stations after it.
symbol('Small level', {
  children: {
    bigHand: { of: 'bigHandSy', at: [1054.7, -113.6] },
    ...linkRow,
    Dball: { of: 'Small thing', at: [900, 0] },
    Dbaby: { of: 'Small thing', at: [900, 100] },
    hand: guideHand('Small hand', { at: [0, 0], scale: 1 }, taps),
    bubble: { of: 'Small bubble', at: [700, 100], scale: 0.7, skew: [0, 180] },
    ohint: { of: 'Small ohint', at: [600, 100] },
    cloth: { shape: { path: 'M0 0H800V480H0Z', fill: 'rgba(255, 255, 255, 0.1)' } },
    ball: { of: 'Small thing', at: [100, 100] },
    pemby1: { of: 'Small Pemby', at: [200, 100] },
    pemby2: { of: 'Small Pemby', at: [300, 100] },
    granny: { of: 'Small thing', at: [400, 100] },
    place: { of: 'hit', at: [320, 300], scale: 0.2 },
  },
});

export const smallLevel: Level = {
  scene: 'Small level',
  setUp: [enter('pemby1', 'normal')],
  without: ['pemby2'],
  opening: { ticks: 30, follows: [] },
  wishes: [
    {
      wish: 'h_ball',
      of: 'pemby',
      hand: 'ball',
      take: 'ball',
      carry: 'Dball',
      from: 'ball',
      handTo: 'pemby',
      to: 'pemby1.pembyhit',
      follows: [send('ball', 2), askNext],
    },
    { wish: 'h_tap', of: 'granny', tap: ['granny', 'place'], follows: [askNext] },
    {
      wish: 'h_there',
      of: 'pemby',
      bubble: { at: [400, 90], tail: 'right' },
      hand: 'pembyAgain',
      take: 'pemby1.pembyhit',
      carry: 'Dbaby',
      leaves: 'pemby1',
      handTo: 'place',
      to: 'place',
      follows: [enter('pemby2', 'normal')],
    },
    { wish: 'h_stroke', of: 'granny', stroke: 'pemby1.pembyhit', follows: [send('pemby1', 'tense')] },
  ],
  orders: {
    lists: [['h_one', 'h_two'], ['h_three']],
    follows: [note({ girlCome: true })],
  },
  moods: { looks: ['lookball'] },
  end: ['pemby1', 'happy'],
};

/** Replaces all levels with the small one, except those given. */
export function fillLevels(...real: number[]): void {
  // Numbers 1 to 5 share one object. `fillLevels(2)` keeps level 2 and overwrites the others, and
  // nothing here puts them back.
  for (let number = 1; number <= 5; number++) if (!real.includes(number)) levels[number] = smallLevel;
}
