/*
 * Plays small levels headlessly and checks how the controller reacts: when and where bubbles open,
 * how Pemby's mood changes, how presses and moves fulfil wishes, when a drawn hand replaces the
 * mouse pointer, and in which order demands come. A fresh level is started before each test and
 * kept in two shared variables, which the helpers read when they are called, so a test can start
 * another level halfway. Waits are compared as exact numbers of ticks. Tests that replace level 3
 * fill the levels again at their end.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { bubbleOf, open } from '../src/controller/bubbles';
import { type Direction, think } from '../src/controller/directions';
import { levels } from '../src/controller/level';
import { MOOD_TICKS } from '../src/controller/moods';
import type { Game } from '../src/game';
import type { BubblePlace } from '../src/rules';
import { drawsAt, findPressed } from '../src/stage/touch';
import { newGame, type Play } from '../tools/headless';
import { findPointOn } from '../tools/player';
import { fillLevels, smallLevel } from './small-level';

let play: Play;
let game: Game;

async function start(level = 2, random?: () => number): Promise<void> {
  play = await newGame({ level, random });
  game = play.game;
}

/** Ticks until something is true, and returns the number of ticks. */
function until(so: () => boolean, most = 1000): number {
  // The condition is checked after each tick, so something that is already true still costs one
  // tick, and 1 is the smallest result.
  for (let ticks = 1; ticks <= most; ticks++) {
    play.tick();
    if (so()) return ticks;
  }
  // Infinity equals none of the expected counts, so a wait without an end fails its test instead
  // of hanging it.
  return Number.POSITIVE_INFINITY;
}
const ticksUntilOpen = (bubble: string) => until(() => play.find(bubble).currentFrame > 0);
const press = (...paths: string[]) => {
  const { x, y } = findPointOn(play, ...paths);
  play.press(x, y);
  play.release();
};
const pose = () => game.currentBaby?.currentLabel;
/**
 * Starts minus stops gives the sounds with this id that haven't been stopped: two starts and one
 * stop leave 1.
 */
const playing = (id: string) =>
  play.sounds.filter((sound) => sound.id === id && sound.event === 'start').length -
  play.sounds.filter((sound) => sound.id === id && sound.event === 'stop').length;

fillLevels();
beforeEach(() => start());

describe('a bubble', () => {
  test('opens on the 11th tick after the first request of a level, then on the 10th', () => {
    game.showHint('h_ball');
    expect([ticksUntilOpen('bubble'), play.find('bubble.hint').currentLabel]).toEqual([11, 'h_ball']);
    play.find('bubble').gotoAndStop(0);
    game.showHint('h_there');
    expect(ticksUntilOpen('bubble')).toBe(10);
    game.showOHint('h_tap');
    expect(ticksUntilOpen('ohint')).toBe(11);
  });

  test('waits until the last one has closed, shows the wish asked for last, and never opens during a pause', () => {
    open(game, 'bubble', 'h_think');
    play.tick(20);
    game.showHint('h_ball');
    play.tick(20);
    expect(play.find('bubble.hint').currentLabel).toBe('h_think');
    play.find('bubble').gotoAndStop(0);
    // These 5 ticks count towards the wait. With the 6 at the end they make the 11 of a level's
    // first request, so the 90 ticks of the pause and the 90 under lockGame add nothing.
    play.tick(5);
    game.showHint('h_there');
    game.callPause();
    play.tick(90);
    game.callUnpause();
    game.lockGame = 1;
    play.tick(90);
    game.lockGame = undefined;
    expect([ticksUntilOpen('bubble'), play.find('bubble.hint').currentLabel]).toEqual([6, 'h_there']);
  });

  test('opens over the character who wishes, with the tail on that side', () => {
    const bubble = play.find('bubble');
    const opened = (label: string, place?: BubblePlace) => {
      open(game, 'bubble', label, place);
      return [bubble.x, bubble.y, bubble.localMatrix()[0] < 0 ? 'right' : 'left'];
    };
    expect(opened('h_there')).toEqual([400, 90, 'right']);
    // Opening twice at the same place shows that the mirroring is set rather than toggled: the
    // second time must not flip the tail back.
    for (const _ of 'ab') expect(opened('h_think', { at: [80, 130], tail: 'left' })).toEqual([80, 130, 'left']);
    expect(opened('h_think')).toEqual([80, 130, 'left']);
    expect(opened('h_there')).toEqual([400, 90, 'right']);
  });
});

describe('Pemby, while she waits', () => {
  const moods = (count: number) =>
    Array.from({ length: count }, () => {
      play.tick(MOOD_TICKS);
      return pose();
    });

  test('looks around without a wish, and gets tense and cries with one', () => {
    play.tick();
    expect(moods(3)).toEqual(['watch', 'normal', 'watch']);
    game.pembyHintCalled = true;
    game.currentBaby?.gotoAndStop('normal');
    const heard = ['WatchSound', 'TensedSound', 'SobSound'];
    // moods(1) runs before the sounds are counted, so each row pairs a new pose with what is heard
    // at that moment. The zeros matter too: the sound of the previous pose must have stopped.
    const steps = Array.from({ length: 4 }, () => [moods(1)[0], ...heard.map(playing)]);
    expect(steps).toEqual([
      ['watch', 1, 0, 0],
      ['tense', 0, 1, 0],
      ['sobbing', 0, 0, 1],
      ['tense', 0, 1, 0],
    ]);
  });

  test.each([
    ['looks at the ball', 'lookball', false, ['normal', 'watch']],
    ['looks at the ball and wants it', 'lookball', true, ['tense', 'sobbing', 'tense']],
    ['sits by the rabbit', 'bunnynormal', false, ['bunnywatch', 'bunnytense', 'bunnysobbing', 'bunnytense']],
    ['holds something', 'Expnormalrat', false, ['Expnormalrat']],
    ['holds something and wishes', 'Expnormalrat', true, ['Exptesnerat', 'Expsobbingrat', 'Exptesnerat']],
    ['does something else', 'happy', true, ['happy']],
  ])('%s', (_, from, wishes, then) => {
    play.tick();
    game.pembyHintCalled = wishes;
    game.currentBaby?.gotoAndStop(from);
    expect(moods(then.length)).toEqual(then);
  });

  test('stays as she is in levels where only a wish makes her cry', async () => {
    levels[3] = { ...smallLevel, moods: { stays: ['tense'], stares: ['lookball'] } };
    await start(3);
    play.tick();
    for (const label of ['tense', 'lookball']) {
      game.currentBaby?.gotoAndStop(label);
      expect(moods(2)).toEqual([label, label]);
    }
    fillLevels();
  });

  test('worries the others each time that she gets tense or cries, and relieves them once', async () => {
    // Moves granny by one pixel per call, which turns her x into a counter of how often a
    // direction was run.
    const count: Direction = ({ currentStep }) => void currentStep!.find('granny').x++;
    levels[3] = { ...smallLevel, moods: { concern: [count], relief: [count, count] } };
    await start(3);
    const granny = play.find('granny');
    const { x } = granny;
    // The counts add up over the poses: tense, sobbing and tense run the single concern once each,
    // up to 3. Then happy runs both relief directions, giving 5, and normal adds nothing because
    // the relief was already given.
    const told = ['watch', 'tense', 'sobbing', 'tense', 'happy', 'normal'].map((label) => {
      game.currentBaby?.gotoAndStop(label);
      play.tick();
      return granny.x - x;
    });
    expect(told).toEqual([0, 1, 2, 3, 5, 5]);
    fillLevels();
  });
});

describe('a wish', () => {
  const wish = (label: string) => {
    open(game, bubbleOf(smallLevel.wishes.find(({ wish }) => wish === label) ?? { of: 'pemby' }), label);
    play.tick(4);
  };
  const carried = () => game.dragObject?.instance;
  const hand = () => play.find('hand').currentFrame;

  test('is fulfilled with two presses, and presses elsewhere are ignored', () => {
    press('ball');
    expect(carried()).toBeUndefined();
    wish('h_ball');
    expect([game.pembyHintCalled, hand()]).toEqual([true, 2]);

    press('ball');
    expect([carried(), play.find('ball').currentFrame, hand()]).toEqual(['Dball', 1, 3]);
    press('granny');
    play.move(500, 400);
    const { x, y } = play.find('Dball');
    expect([carried(), Math.round(x), Math.round(y)]).toEqual(['Dball', 500, 400]);

    press('pemby1.pembyhit');
    expect([carried(), play.find('ball').currentFrame, hand()]).toEqual([undefined, 2, 1]);
    expect([game.pembyHintCalled, play.find('bubble').currentFrame, game.nextActionO]).toEqual([false, 0, 'h_tap']);
    expect(play.find('Dball').x).toBeLessThan(0);
  });

  test('can be pressed on the guide hand, too, and what is taken rises from the finger', () => {
    wish('h_ball');
    const palm = findPointOn(play, 'hand');
    // The ball isn't drawn at this point, so the press below can only take it through the hand.
    expect(drawsAt(game.stage, play.find('ball'), palm)).toBe(false);
    press('hand');
    const { x, y } = play.find('Dball');
    expect([carried(), x, y]).toEqual(['Dball', palm.x, palm.y - 12]);
    press('hand');
    expect([carried(), play.find('ball').currentFrame]).toEqual([undefined, 2]);
  });

  test('to be somewhere else: her bubble closes as she is taken, and she follows the pointer until she is put down there', () => {
    wish('h_there');
    press('pemby1.pembyhit');
    expect([carried(), pose(), play.find('bubble').currentFrame, hand()]).toEqual(['Dbaby', 'blank', 0, 5]);
    // A sob that starts while she is carried has to be silenced by the next tick.
    game.sobSND = game.playSound('SobSound', -1);
    play.tick();
    expect(playing('SobSound')).toBe(0);
    press('ball');
    expect(carried()).toBe('Dbaby');
    press('place');
    expect([carried(), game.currentBaby?.instance, pose()]).toEqual([undefined, 'pemby2', 'normal']);
  });

  test('of another character can be fulfilled by the press that puts the carried thing down', () => {
    wish('h_there');
    press('pemby1.pembyhit');
    // Opened while Pemby is carried, so the one press on the place has to put her down and answer
    // this wish as well.
    wish('h_tap');
    press('place');
    expect([game.currentBaby?.instance, game.nextAction]).toEqual(['pemby2', 'h_there']);
  });

  test.each([
    [15, 'moves', 'move'],
    [3, 'taps', 'press'],
  ] as const)('for comfort takes %i %s', (count, _, touch) => {
    wish('h_stroke');
    const { x, y } = findPointOn(play, 'pemby1.pembyhit');
    // Runs count - 1 times, leaving the last touch to the lines below: 14 rounds for moves, 2 for
    // presses. The touch 200 pixels lower in each round must not count, or her pose would change
    // before that last touch.
    for (let stroke = 1; stroke < count; stroke++) {
      play[touch](x, y);
      play[touch](x, y + 200);
    }
    expect(pose()).toBe('normal');
    play[touch](x, y);
    expect(pose()).toBe('tense');
  });

  test('that is only a thought needs no answer', () => {
    think('h_think')(game);
    play.tick(4);
    expect([play.find('bubble').currentLabel, game.pembyHintCalled, hand()]).toEqual(['end', false, 0]);
  });
});

describe('on a computer, a drawn hand', () => {
  /** What shows the place of the mouse. */
  const shown = () => {
    const { visible, x } = play.find('bigHand');
    // The filter drops the parts that are false, so the result is empty when neither shows and
    // 'hand and arrow' if both do, which no step of the story expects.
    return [visible && x < 800 && 'hand', play.page.cursor === 'default' && 'arrow'].filter(Boolean).join(' and ');
  };

  test('stands in for the mouse on the stage, unless it carries something, the game rests or the level is over', () => {
    game.showHint('h_ball');
    play.tick(15);
    // Each row gives what shows right after the act and again after the mouse has moved. No row
    // expects the hand at once, because it comes back only with a move.
    const story: [act: () => void, atOnce: string, moved: string][] = [
      [() => {}, 'arrow', 'hand'],
      [() => press('ball'), '', ''],
      [() => play.pointer.leave(), '', ''],
      [() => game.callPause(), 'arrow', 'arrow'],
      [() => game.callUnpause(), '', ''],
      [() => press('pemby1.pembyhit'), 'arrow', 'hand'],
      [() => game.callPause(), 'arrow', 'arrow'],
      [() => game.callUnpause(), 'arrow', 'hand'],
      [() => play.pointer.leave(), 'arrow', 'hand'],
      [() => game.showLevelUp(), 'arrow', 'arrow'],
    ];
    for (const [step, [act, atOnce, moved]] of story.entries()) {
      act();
      const before = shown();
      play.move(300, 200 + step);
      expect([before, shown()], `step ${step}`).toEqual([atOnce, moved]);
    }
  });

  test('is where the mouse is, and lets presses through', () => {
    const hand = play.find('bigHand');
    const { x, y } = findPointOn(play, 'ball');
    // Found before the mouse moves there, to compare with the same search once the drawn hand
    // covers the point.
    const ball = findPressed(game.stage, { x, y });
    play.move(x, y);
    expect([hand.x, hand.y, drawsAt(game.stage, hand, { x, y })]).toEqual([x, y, true]);
    expect(findPressed(game.stage, { x, y })).toBe(ball);
  });

  test("stays away from a phone's finger", async () => {
    play = await newGame({ level: 2, phone: true });
    play.move(300, 200);
    expect(shown()).toBe('arrow');
  });
});

describe('orders', () => {
  test('come in random order, each once, and the second list after the first', async () => {
    const drawn: string[][] = [];
    // The two values lie near the ends of the range of Math.random, so the first list is drawn
    // once in each order.
    for (const random of [0, 0.99]) {
      await start(2, () => random);
      game.busy = false;
      drawn.push([]);
      for (let order = 0; order < 3; order++) {
        game.orderTime = order === 1 ? 10 : 0;
        // The demand is read before the ticks run, so each entry pairs the previous demand with
        // the wait for the next one. 'h_one 11' means that the order after h_one came on the 11th
        // tick, as orderTime was 10; with 0 it comes on the 1st.
        drawn.at(-1)?.push(`${game.currentDemand} ${until(() => game.busy)}`);
        play.tick(50);
        game.checkComplete();
      }
      drawn.at(-1)?.push(game.currentDemand);
      expect([game.busy, game.girlCome]).toEqual([true, true]);
    }
    expect(drawn).toEqual([
      [' 1', 'h_one 11', 'h_two 1', 'h_three'],
      [' 1', 'h_two 11', 'h_one 1', 'h_three'],
    ]);
  });
});
