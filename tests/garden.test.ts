import { expect, test } from 'vitest';
import { actor } from '../src/controller/directions';
import { levels } from '../src/controller/level';
import { openWishes } from '../src/controller/wishes';
import { newGame } from '../src/headless';
import { apply } from '../src/stage/matrix';
import { drawsAt } from '../src/stage/touch';
import { grant } from './player';

test('a day in the garden goes from wish to wish, and the guide hand taps what each one is about', async () => {
  const play = await newGame({ level: 5 });
  const { game } = play;
  /** Whether the finger, on that frame of the guide hand, taps one of these clips. */
  const taps = (frame: number, clips: string | string[]) => {
    const hand = play.find('hand');
    hand.gotoAndStop(frame);
    const tip = apply(hand.find('hand').worldMatrix(), 47.8, 12.3);
    return [clips].flat().some((clip) => drawsAt(game.stage, actor(game, clip), tip));
  };
  const missed: string[] = [];
  const wishes: string[] = [];
  while (!game.levelUp) {
    play.tick();
    const [wish] = openWishes(game);
    if (!wish || 'stroke' in wish) continue;
    const { hand } = wish;
    if (hand && !taps(hand, 'tap' in wish ? wish.tap : wish.take)) missed.push(`${wish.wish} at ${hand}`);
    if ('to' in wish && wish.handTo && wish.handTo > 1 && !taps(wish.handTo, wish.to))
      missed.push(`${wish.wish} to ${wish.handTo}`);
    wishes.push(grant(play).wish);
  }
  expect(missed).toEqual([]);
  expect(wishes).toEqual(levels[5].wishes.map(({ wish }) => wish));
});
