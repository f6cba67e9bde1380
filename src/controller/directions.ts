import type { Game, Handles, LevelState } from '../game';
import type { BubblePlace, Direction, Wish } from '../rules';
import type { Clip } from '../stage/clip';
import { ease } from '../stage/motion';
import { open } from './bubbles';
import { hush } from './music';

export type { Direction };

export function run(game: Game, directions: Direction[] = []): void {
  for (const direction of directions) direction(game);
}

/**
 * A clip of the running level by its instance names. In the train, those inside the carriage come first.
 * 'currentBaby' is Pemby wherever she is now.
 */
export function actor(game: Game, path: string): Clip {
  if (path === 'currentBaby') return game.currentBaby!;
  const [first] = path.split('.');
  return (game.MC && first in game.MC.parts ? game.MC : game.currentStep!).find(path);
}

/** To a label or frame, and it stays there. Whoever is in the middle of an animation leaves it: what should follow it doesn't. */
export const send =
  (clip: string, to: string | number): Direction =>
  (game) =>
    actor(game, clip).gotoAndStop(to);

/** What happens shows in those who look on, as in `feel('frightened', 'girl.at normal', 'cook.at normal')`. */
export const feel =
  (mood: string, ...who: string[]): Direction =>
  (game) => {
    for (const one of who) actor(game, `${one}.mood`).gotoAndStop(mood);
  };

export const play =
  (clip: string, from: string | number): Direction =>
  (game) =>
    actor(game, clip).gotoAndPlay(from);

const asOne =
  (whole: boolean) =>
  (clip: string): Direction =>
  (game) =>
    void (actor(game, clip).thing = whole);
/** From now on it travels as one thing with all that is in it. */
export const pack = asOne(true);
/** From now on each thing in it comes and goes by itself. */
export const unpack = asOne(false);

const visible =
  (shown: boolean) =>
  (...clips: string[]): Direction =>
  (game) => {
    for (const clip of clips) actor(game, clip).visible = shown;
  };
export const show = visible(true);
export const hide = visible(false);

/** It shows so far from its place, and slides there. */
export const slideIn =
  (clip: string, [x, y]: readonly [x: number, y: number], ms = 300): Direction =>
  (game) => {
    const thing = actor(game, clip);
    const place = { x: thing.x, y: thing.y };
    Object.assign(thing, { x: place.x + x, y: place.y + y, visible: true });
    game.stage.motion.move(thing, place, ms, ease.sineOut);
  };

/** It slides so far on from its place, and stays there. */
export const slideOn =
  (clip: string, [x, y]: readonly [x: number, y: number], ms: number): Direction =>
  (game) => {
    const thing = actor(game, clip);
    game.stage.motion.move(thing, { x: thing.x + x, y: thing.y + y }, ms, ease.inOut);
  };

/** Pemby's patience starts afresh, and lasts so many ticks longer than usual. */
export const patience =
  (longer = 0): Direction =>
  (game) =>
    void (game.responseTime = -longer);

/** Pemby's new pose while she waits, patient again. */
export const wait =
  (station: string, pose: string): Direction =>
  (game) =>
    run(game, [send(station, pose), patience()]);

/** Pemby is at another station from now on. */
export const enter =
  (station: string, pose: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
    wait(station, pose)(game);
  };

/** Whoever has the wish that comes next in the level's list asks for it. */
export const askNext: Direction = (game) => {
  const { wishes } = game.rules!;
  askFor(game, wishes[wishes.indexOf(game.fulfilled!) + 1]);
};

/** A wish that comes after others than the one before it in the list. */
export const ask =
  (name: string): Direction =>
  (game) =>
    askFor(game, game.rules!.wishes.find(({ wish }) => wish === name)!);

const askFor = (game: Game, { wish, of }: Wish): void => (of === 'pemby' ? game.showHint(wish) : game.showOHint(wish));

/** What Pemby thinks of: her bubble opens at once and asks nothing. Without a place it opens where the rules have it, or else where it was. */
export const think =
  (thought: string, place?: BubblePlace): Direction =>
  (game) =>
    open(game, 'bubble', thought, place);

/** What follows depends on what Pemby's bubble shows, or showed last. */
export const byThought =
  (then: Record<string, Direction[]>): Direction =>
  (game) =>
    run(game, then[actor(game, 'bubble.hint').currentLabel ?? '']);

/** One of the orders is met. */
export const met: Direction = (game) => game.checkComplete();

/** Plays a sound once; with a handle it can be stopped later. */
export const sound =
  (id: string, handle?: keyof Handles): Direction =>
  (game) => {
    const playing = game.playSound(id);
    if (handle) game[handle] = playing;
  };

export const loop =
  (id: string, handle: keyof Handles, volume = 1): Direction =>
  (game) => {
    const playing = game.playSound(id, -1);
    playing.volume = volume;
    game[handle] = playing;
  };

/** Pemby's chatter for so many ticks. Whoever begins it also ends it. */
export const chatter =
  (ticks: number): Direction =>
  (game) =>
    void (game.talkSND = game.playSound('TalkSound', -1, ticks / game.stage.ticksPerSecond));

export const silence =
  (...handles: (keyof Handles)[]): Direction =>
  (game) =>
    hush(game, ...handles);

/** Sets the level's own flags and counters. */
export const note =
  (facts: Partial<LevelState>): Direction =>
  (game) =>
    void Object.assign(game, facts);

/** The wishes that come in random order begin. */
export const ordersBegin: Direction = note({ busy: false });
