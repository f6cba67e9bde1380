import { actor } from '../src/controller/directions';
import { findOpenWishes } from '../src/controller/wishes';
import { tappedBy } from '../src/library/guide-hand';
import type { Wish } from '../src/rules';
import type { Point } from '../src/stage/matrix';
import { drawsAt, findPressed } from '../src/stage/touch';
import type { Play } from './headless';

// Plays the game with one finger: finds things on the stage by how they are drawn, and presses there.

/** A random number generator for tests. Its states are far apart for neighbouring seeds, or all would begin alike. */
export function seeded(seed: number): () => number {
  let now = (1 + (seed - 1) * 1_327_217_885) % 2_147_483_647;
  return () => (now = (now * 48_271) % 2_147_483_647) / 2_147_483_647;
}

/** Runs a function after each tick from now on. */
export function everyTick({ game: { stage } }: Play, act: () => void): void {
  const tick = stage.tick.bind(stage);
  stage.tick = () => {
    tick();
    act();
  };
}

/** Distances between the points that are searched. The second one finds small things. */
const GRIDS = [20, 6];
/** The largest distance of a button's edge from its origin. */
const REACH = 60;

/** Finds the middle one of all points that fit, on the whole stage or near a point. */
function findMiddle({ game: { stage } }: Play, fits: (point: Point) => boolean, near?: Point): Point | undefined {
  const [left, top] = near ? [near.x - REACH, near.y - REACH] : [0, 0];
  const [right, bottom] = near ? [near.x + REACH, near.y + REACH] : [stage.width, stage.height];
  const points: Point[] = [];
  for (const grid of GRIDS) {
    if (points.length > 0) break;
    for (let x = left + grid / 2; x < right; x += grid) {
      for (let y = top + grid / 2; y < bottom; y += grid) if (fits({ x, y })) points.push({ x, y });
    }
  }
  const mean = (value: 'x' | 'y') => points.reduce((sum, point) => sum + point[value], 0) / points.length;
  const [x, y] = [mean('x'), mean('y')];
  const distance = (point: Point) => Math.hypot(point.x - x, point.y - y);
  return points.sort((a, b) => distance(a) - distance(b))[0];
}

/** Presses and releases. On a phone, the finger is nowhere before and after that. */
function touch(play: Play, { x, y }: Point): void {
  play.press(x, y);
  play.release();
  if (play.game.isMobile) play.pointer.leave();
}

/** Presses a button of the screen, or of the overlay over it, and returns the point. */
export function pressButton(play: Play, path: string): Point {
  const { stage, levelUp } = play.game;
  const clip = levelUp ? levelUp.find(`mc.${path}`) : play.find(path);
  const [, , , , x, y] = clip.worldMatrix();
  const point = findMiddle(play, (at) => findPressed(stage, at) === clip, { x, y });
  if (!point) throw new Error(`${path} takes no presses`);
  touch(play, point);
  return point;
}

/** The loops that play now. */
export function findLoops({ sounds }: Play): string[] {
  const loops = new Map<string, number>();
  for (const { id, loop, event, volume } of sounds) {
    const sound = volume === 1 ? id : `${id} at ${volume}`;
    if (loop) loops.set(sound, (loops.get(sound) ?? 0) + (event === 'start' ? 1 : -1));
  }
  return [...loops].filter(([, count]) => count > 0).map(([sound]) => sound);
}

/** Finds a point on the first of these clips that is on the stage, even if something covers it. */
export function findPointOn(play: Play, ...paths: string[]): Point {
  for (const path of paths) {
    const clip = actor(play.game, path);
    const point = findMiddle(play, (at) => drawsAt(play.game.stage, clip, at));
    if (point) return point;
  }
  throw new Error(`Nothing of ${paths} is on the stage`);
}

/** Finds the point that the guide hand taps, if it shows. */
function findTappedPoint(play: Play): Point | undefined {
  const hand = play.find('hand');
  return hand.currentFrame > 1 ? tappedBy(hand) : undefined;
}

/** Touches a clip of the level, if possible at the point that the guide hand taps. */
function reach(play: Play, clips: string | string[], shown: boolean): void {
  const paths = [clips].flat();
  const point = shown ? findTappedPoint(play) : undefined;
  const { game } = play;
  if (point && !paths.some((path) => drawsAt(game.stage, actor(game, path), point)))
    throw new Error(`The guide hand doesn't tap ${paths} on frame ${play.find('hand').currentFrame}`);
  touch(play, point ?? findPointOn(play, ...paths));
}

/** Waits for a wish, looks at it for some ticks, and fulfils it. If something is carried already, it only puts that down. */
export function grant(play: Play, look = 10): Wish {
  const { game } = play;
  const wanted = () => game.carriedFor ?? findOpenWishes(game)[0];
  until(play, () => wanted() !== undefined);
  const wish = wanted();
  play.tick(look);
  if ('stroke' in wish) {
    const point = findPointOn(play, wish.stroke);
    if (game.isMobile) for (let pat = 0; pat < 3; pat++) touch(play, point);
    else for (let move = 0; move < 15; move++) play.move(point.x + (move % 3), point.y);
  } else if ('tap' in wish) reach(play, wish.tap, wish.hand !== undefined);
  else {
    if (!game.carriedFor) reach(play, wish.take, wish.hand !== undefined);
    play.tick(10);
    reach(play, wish.to, true);
  }
  return wish;
}

/** Plays the running level to its end, and returns its wishes in order. */
export function playLevel(play: Play, look?: number): string[] {
  const { game } = play;
  const level = game.currentStep;
  const over = () => game.levelUp !== null || game.currentStep !== level;
  const wishes: string[] = [];
  while (!over()) {
    until(play, () => over() || game.carriedFor !== null || findOpenWishes(game).length > 0);
    if (!over()) wishes.push(grant(play, look).wish);
  }
  return wishes;
}

/** Collects the family members who are at two stations at once while the level is played. */
export function collectDoubles(play: Play): Set<string> {
  const { game } = play;
  const { currentStep } = game;
  const places = Object.values(currentStep!.parts).flatMap(({ instance }) =>
    /^(extra)?(pemby|granny|grandpa)\d*$/.test(instance) ? [currentStep!.find(instance)] : [],
  );
  const twice = new Set<string>();
  everyTick(play, () => {
    if (game.canShow) return;
    for (const who of ['pemby', 'granny', 'grandpa']) {
      const there = places.filter(({ instance, currentLabel }) => instance.includes(who) && currentLabel !== 'blank');
      if (there.length > 1) twice.add(there.map(({ instance, currentLabel }) => `${instance} ${currentLabel}`).join());
    }
  });
  return twice;
}

/**
 * Presses at random, ten times a second. Now and then the phone is turned, or the app goes to the background.
 * Returns whether that ended the level, by default within ten minutes.
 */
export function fidget(play: Play, random: () => number, presses = 6000): boolean {
  const { game } = play;
  const level = game.currentStep;
  for (let press = 0; press < presses; press++) {
    if (game.levelUp || game.currentStep !== level) return true;
    play.tick(3);
    if (press % 100 === 30) {
      play.resize(480, 800);
      play.tick(10);
      play.resize(800, 480);
    }
    if (press % 100 === 80) {
      play.phone('pause');
      play.tick(10);
      play.phone('resume');
      if (play.page.blackpatch) game.onTap();
    }
    const [x, y] = [random() * 800, random() * 480];
    // A mouse has to come from elsewhere.
    if (!game.isMobile) play.move(x, y);
    touch(play, { x, y });
  }
  return false;
}

/** Ticks until something is true, at most for a minute. */
function until(play: Play, so: () => boolean): void {
  for (let ticks = 0; !so(); ticks++) {
    if (ticks > 1800) {
      const { fulfilled, currentBaby } = play.game;
      const since = fulfilled ? `after ${fulfilled.wish}` : 'from the beginning';
      throw new Error(`Nothing to do ${since}. Pemby: ${currentBaby?.currentLabel}`);
    }
    play.tick();
  }
}
