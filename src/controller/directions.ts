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
 * Finds a clip of the running level by its instance names. In the train, the carriage is searched first.
 * 'currentBaby' is Pemby at her current station.
 */
export function actor(game: Game, path: string): Clip {
  if (path === 'currentBaby') return game.currentBaby!;
  const [first] = path.split('.');
  return (game.MC && first in game.MC.parts ? game.MC : game.currentStep!).find(path);
}

/** Sends a clip to a label or frame, where it stops. An animation that it leaves doesn't run its `follows`. */
export const send =
  (clip: string, to: string | number): Direction =>
  (game) =>
    actor(game, clip).gotoAndStop(to);

/** Sets the mood of characters, as in `feel('frightened', 'girl.at normal', 'shopkp.at normal')`. */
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
/** From now on a clip glides as one thing, with everything in it. */
export const glideAsOne = asOne(true);
/** From now on each thing in a clip glides by itself. */
export const glideApart = asOne(false);

const visible =
  (shown: boolean) =>
  (...clips: string[]): Direction =>
  (game) => {
    for (const clip of clips) actor(game, clip).visible = shown;
  };
export const show = visible(true);
export const hide = visible(false);

/** Puts a clip at another position, where it stays. */
export const putAt =
  (clip: string, [x, y]: readonly [x: number, y: number]): Direction =>
  (game) =>
    void Object.assign(actor(game, clip), { x, y });

/** Shows a clip at a distance from its place, and slides it into place. */
export const slideIn =
  (clip: string, [x, y]: readonly [x: number, y: number], ms = 300): Direction =>
  (game) => {
    const thing = actor(game, clip);
    const place = { x: thing.x, y: thing.y };
    Object.assign(thing, { x: place.x + x, y: place.y + y, visible: true });
    game.stage.motion.move(thing, place, ms, ease.sineOut);
  };

/** Slides a clip away from its place. */
export const slideOn =
  (clip: string, [x, y]: readonly [x: number, y: number], ms: number): Direction =>
  (game) => {
    const thing = actor(game, clip);
    game.stage.motion.move(thing, { x: thing.x + x, y: thing.y + y }, ms, ease.inOut);
  };

/** Resets Pemby's patience, which then lasts as long as usual, or some ticks longer. */
export const resetPembysPatience =
  ({ extraTicks = 0 } = {}): Direction =>
  (game) =>
    void (game.responseTime = -extraTicks);

/** Sends Pemby to a pose in which she waits, and resets her patience. */
export const letWait =
  (station: string, pose: string): Direction =>
  (game) =>
    run(game, [send(station, pose), resetPembysPatience()]);

/** Moves Pemby to another station. */
export const enter =
  (station: string, pose: string): Direction =>
  (game) => {
    game.currentBaby = actor(game, station);
    letWait(station, pose)(game);
  };

/** Asks for the next wish in the level's list. */
export const askNext: Direction = (game) => {
  const { wishes } = game.rules!;
  askFor(game, wishes[wishes.indexOf(game.fulfilled!) + 1]);
};

/** Asks for a wish by name. It needn't be the next one in the list. */
export const ask =
  (name: string): Direction =>
  (game) =>
    askFor(game, game.rules!.wishes.find(({ wish }) => wish === name)!);

const askFor = (game: Game, { wish, of }: Wish): void => (of === 'pemby' ? game.showHint(wish) : game.showOHint(wish));

/** Opens a thought in Pemby's bubble at once. Without a place the bubble opens where it was. */
export const think =
  (thought: string, place?: BubblePlace): Direction =>
  (game) =>
    open(game, 'bubble', thought, place);

/** Runs the directions for the wish or thought that Pemby's bubble shows, or showed last. */
export const byThought =
  (then: Record<string, Direction[]>): Direction =>
  (game) =>
    run(game, then[actor(game, 'bubble.hint').currentLabel ?? '']);

/** Counts an order as met. */
export const met: Direction = (game) => game.checkComplete();

/** Plays a sound once. With a handle it can be stopped later. */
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

/** Starts Pemby's chatter. `ticks` is the time until the caller stops it. */
export const chatter =
  (ticks: number): Direction =>
  (game) =>
    void (game.talkSND = game.playSound('TalkSound', -1, ticks / game.stage.ticksPerSecond));

export const silence =
  (...handles: (keyof Handles)[]): Direction =>
  (game) =>
    hush(game, ...handles);

/** Sets flags and counters of the level. */
export const note =
  (facts: Partial<LevelState>): Direction =>
  (game) =>
    void Object.assign(game, facts);

/** Starts the orders. */
export const ordersBegin: Direction = note({ busy: false });
