import { beforeAll, describe, expect, test, vi } from 'vitest';
import { bubbleOf } from '../src/controller/bubbles';
import { actor } from '../src/controller/directions';
import { findOpenWishes } from '../src/controller/wishes';
import { timelineOf } from '../src/library';
import type { Wish } from '../src/rules';
import { Clip } from '../src/stage/clip';
import type { Surface } from '../src/stage/draw';
import type { Way } from '../src/stage/flow/memory';
import { isCharacter, Things } from '../src/stage/flow/things';
import { apply, type Matrix, type Point } from '../src/stage/matrix';
import { paint } from '../src/stage/paint';
import { image } from '../tools/canvas';
import { newGame, type Play } from '../tools/headless';
import { everyTick, grant, playLevel, seeded } from '../tools/player';

interface Seen extends Point {
  picture: object;
  size: number;
}

/** Granny's face isn't in the middle of her head's picture, which includes her bun. */
const grannysFace = { picture: image('_622'), across: 0.36 };

/** A canvas that paints nothing, and reports the middle of each picture or face. */
function spyCanvas(tell: (seen: Seen) => void): Surface {
  let now: Matrix = [1, 0, 0, 1, 0, 0];
  const paints = {
    setTransform: (...matrix: Matrix) => void (now = matrix),
    drawImage(picture: object, _x: number, _y: number, width: number, height: number) {
      const across = picture === grannysFace.picture ? grannysFace.across : 0.5;
      tell({ picture, size: Math.hypot(now[0], now[1]), ...apply(now, width * across, height / 2) });
    },
    createLinearGradient: () => ({ addColorStop() {} }),
    createRadialGradient: () => ({ addColorStop() {} }),
    measureText: () => ({ width: 0 }),
  };
  return new Proxy(paints, { get: (given, name) => Reflect.get(given, name) ?? (() => {}) }) as unknown as Surface;
}

/** Plays a level, and calls a function after each tick. */
async function playThrough(level: number, after: (play: Play) => void): Promise<void> {
  const play = await newGame({ level, random: seeded(3) });
  everyTick(play, () => after(play));
  playLevel(play);
}

test('the story is the same on every tick, painted or not', async () => {
  const told = async (look: boolean) => {
    const canvas = spyCanvas(() => {});
    const ticks: string[] = [];
    const state = (clip: Clip): string =>
      `${clip.currentFrame}${clip.visible ? '' : '-'}@${clip.x},${clip.y}(${clip.shown.map((node) => (node instanceof Clip ? state(node) : '')).join()})`;
    await playThrough(3, ({ game: { stage }, sounds }) => {
      if (look) paint(stage, canvas, 1);
      ticks.push(`${sounds.length} ${state(stage.root)}`);
    });
    return ticks;
  };
  const [looked, alone] = [await told(true), await told(false)];
  expect(looked.length).toBe(alone.length);
  expect(looked.findIndex((tick, index) => tick !== alone[index])).toBe(-1);
});

test('a hand blends into its next pose, unless its last one was not painted', async () => {
  const { game } = await newGame({ level: 1, random: seeded(1) });
  const hand = image('_248');
  /** The y of Pemby's thinking hand, tick by tick. */
  const heights = (): number[] =>
    Array.from({ length: 6 }, () => {
      let height = Number.NaN;
      game.stage.tick();
      paint(
        game.stage,
        spyCanvas(({ picture, y }) => void (picture === hand && (height = y))),
        1,
      );
      return height;
    });
  const pemby = game.MC!.find('pemby1');
  heights();
  pemby.gotoAndStop('think');
  const [first, ...rising] = heights();
  expect(first - Math.min(...rising)).toBeGreaterThan(40);
  rising.reduce((before, height) => {
    expect(Math.abs(height - before)).toBeLessThan(16);
    return height;
  }, first);

  pemby.gotoAndStop('normal');
  heights();
  pemby.gotoAndStop('think');
  for (let tick = 0; tick < 5; tick++) game.stage.tick();
  const alone = heights();
  // The hand only taps her chin.
  expect(Math.max(...alone) - Math.min(...alone)).toBeLessThan(10);
});

test('a walk keeps its pace as one animation follows another', async () => {
  const play = await newGame({ level: 4, random: seeded(1) });
  const { game } = play;
  play.tick(31);
  game.currentStep!.find('pemby1').gotoAndStop('blank');
  game.currentStep!.find('granny2').gotoAndStop('grannygo');
  const face = image('_32');
  const places: number[] = [];
  // Pemby sets out on frame 20, and is with Granny on frame 38.
  for (let frame = 0; frame < 38; frame++) {
    play.tick();
    paint(
      game.stage,
      spyCanvas(({ picture, x }) => void (picture === face && (places[frame] = x))),
      1,
    );
  }
  const steps = places.slice(22).map((x, index) => x - places[21 + index]);
  expect(Math.min(...steps)).toBeGreaterThan(10);
});

test('a thing that the player gives away shows above everything else until it has arrived', async () => {
  const play = await newGame({ level: 1, random: seeded(1) });
  const { stage } = play.game;
  let topmost: object | undefined;
  const canvas = spyCanvas(({ picture }) => void (topmost = picture));
  everyTick(play, () => paint(stage, canvas, 1));
  const menuCard = image('_262');
  grant(play);
  play.tick();
  expect(topmost).toBe(menuCard);
  play.tick(5);
  expect(topmost).not.toBe(menuCard);
});

test('a tray is put down with everything on it', async () => {
  const play = await newGame({ level: 1, random: seeded(1) });
  const { stage } = play.game;
  const [tray, sandwich] = ['_265', 'sandvich1'].map((id) => image(id));
  const seen = new Map<object, Seen>();
  const canvas = spyCanvas((thing) => void seen.set(thing.picture, thing));
  everyTick(play, () => paint(stage, canvas, 1));
  /** The sandwich's place relative to the tray's middle. */
  const onTray = () => {
    const [trayNow, sandwichNow] = [seen.get(tray!)!, seen.get(sandwich!)!];
    return { x: sandwichNow.x - trayNow.x, y: sandwichNow.y - trayNow.y, trayAt: trayNow.x };
  };
  while (grant(play).wish !== 'h_tray');
  play.tick(2);
  const flying = onTray();
  play.tick(6);
  const put = onTray();
  expect(flying.trayAt - put.trayAt).toBeGreaterThan(50);
  expect(Math.hypot(flying.x - put.x, flying.y - put.y)).toBeLessThan(5);
});

test('a bubble closes towards its character', async () => {
  const play = await newGame({ level: 1, random: seeded(1) });
  const { stage } = play.game;
  const [wish, granny] = ['_270', '_622'].map((id) => image(id));
  const seen = new Map<object, Seen>();
  everyTick(play, () => {
    seen.clear();
    paint(
      stage,
      spyCanvas((thing) => void seen.set(thing.picture, thing)),
      1,
    );
  });
  grant(play);
  const closing = Array.from({ length: 4 }, () => {
    play.tick();
    const [shown, owner] = [seen.get(wish!), seen.get(granny!)!];
    return shown && { size: shown.size, away: Math.hypot(shown.x - owner.x, shown.y - owner.y) };
  });
  expect(closing.map((shown) => shown !== undefined)).toEqual([true, true, true, false]);
  const [first, second, third] = closing;
  expect(first!.size).toBeGreaterThan(second!.size);
  expect(second!.size).toBeGreaterThan(third!.size);
  expect(third!.away).toBeLessThan(first!.away - 20);
});

/** The places of each picture on the stage. */
type Painting = Map<object, Seen[]>;

/** Paints the stage as it is now. */
function paintNow({ game }: Play): Painting {
  const painting: Painting = new Map();
  const add = (seen: Seen) => void painting.set(seen.picture, [...(painting.get(seen.picture) ?? []), seen]);
  paint(game.stage, spyCanvas(add), 1);
  return painting;
}

/** Paints after every tick. Returns a function that finds a picture in what was painted last. */
function watched(play: Play): (id: string) => Seen[] {
  let painting: Painting = new Map();
  everyTick(play, () => void (painting = paintNow(play)));
  return (id) => painting.get(image(id)!) ?? [];
}

test.each([
  ['hat', -45],
  ['shoes', 125],
])('taken by her %s, Pemby stays where she is, and comes to the finger on the way', async (_, below) => {
  const play = await newGame({ level: 4, random: seeded(1) });
  const { game } = play;
  const all = watched(play);
  const next = () => findOpenWishes(game)[0]?.wish;
  while (next() !== 'h_askflowershop') next() ? grant(play) : play.tick();
  play.tick(6);
  const [stood] = all('_32');
  const finger = { x: stood.x, y: stood.y + below };
  play.press(finger.x, finger.y);
  play.tick(8);
  const [taken] = all('_32');
  expect(Math.hypot(taken.x - stood.x, taken.y - stood.y)).toBeLessThan(30);

  for (let distance = 10; distance <= 300; distance += 10) play.move(finger.x - distance, finger.y);
  const { x, y } = play.find('Dbaby');
  expect(Math.hypot(x - (finger.x - 300), y - finger.y)).toBeLessThan(4);
});

test('a character who is put down comes from the finger, and the shadow too', async () => {
  const play = await newGame({ level: 4, random: seeded(1) });
  const all = watched(play);
  while (grant(play).wish !== 'h_askflowershop');
  const [letGo] = all('_32');
  play.tick();
  const [[start], shadows] = [all('_32'), all('_201')];
  play.tick(6);
  const [end] = all('_32');
  expect(Math.abs(start.x - letGo.x)).toBeLessThan(40);
  expect(Math.abs(end.x - letGo.x)).toBeGreaterThan(150);
  const isHers = ({ x }: Seen) => Math.abs(x - end.x) < 40;
  expect(all('_201').filter(isHers)).toHaveLength(1);
  expect(shadows.filter(isHers)).toEqual([]);
});

test('nothing glides out of a removed scene', async () => {
  const play = await newGame({ level: 3, random: seeded(1) });
  const all = watched(play);
  play.tick();
  play.game.currentLevel = 4;
  play.game.startGame();
  play.tick();
  const packets = all('potato789');
  play.tick(6);
  expect(packets).toEqual(all('potato789'));
  expect(packets).toHaveLength(3);
});

test('a thing of two pictures stays in one piece on its way to a moving hand', async () => {
  const play = await newGame({ level: 3, random: seeded(1) });
  const all = watched(play);
  while (grant(play).wish !== 'h_bangel');
  const gaps = Array.from({ length: 6 }, () => {
    play.tick();
    return Math.min(...all('_412').map((half) => gap(half, all('_413'))));
  });
  expect(Math.max(...gaps)).toBeLessThan(2);
});

test('things keep their shadows as a character is put down beside them', async () => {
  const play = await newGame({ level: 2, random: seeded(1) });
  const all = watched(play);
  while (grant(play).wish !== 'h_trolly');
  const before = all('_201');
  play.tick();
  const stays = ({ x, y }: Seen) => all('_201').some((now) => Math.hypot(now.x - x, now.y - y) < 10);
  expect(before.filter((shadow) => !stays(shadow))).toEqual([]);
});

const faces = (...ids: string[]) => ids.map((id) => image(id)!);
/** The drawings of a hand, without the things in it. */
const hands = (...symbols: string[]) =>
  symbols.flatMap((symbol) =>
    timelineOf(symbol)!.children.flatMap(({ child }) => (child.thing ? [] : image(child.of!)!)),
  );
type Who = Wish['of'];
const people: Record<Who, { faces: object[]; hands: object[] }> = {
  pemby: { faces: faces('_32', '_361', '_25'), hands: hands('bpaw', 'c_finger') },
  granny: { faces: faces('_622'), hands: hands('Lhand') },
  grandpa: { faces: faces('_587'), hands: hands('gphand', '_77777777y') },
  waiter: { faces: faces('_209'), hands: hands('wfinger') },
  seller: { faces: faces('_457'), hands: hands('man_pam', 'man_pam1') },
  girl: { faces: faces('_500'), hands: hands('beggarfinger') },
};

/** A hand or thing that moves further than this in a tick has jumped. */
const MAX_STEP = 40;
/** A face that moves further than this in a tick was taken to another place. */
const MIN_TRANSFER = 40;
/** The largest distance of a face from the tail of its bubble. */
const MAX_TAIL_GAP = 140;
/** The time that a thing or character flies after being taken or put down. */
const FLIGHT_TICKS = 7;

/** The distance to the nearest of some points. */
const gap = (from: Point, points: Point[] = []): number =>
  Math.min(...points.map(({ x, y }) => Math.hypot(x - from.x, y - from.y)));

/** The face of a character who isn't on the stage. */
const nowhere: Seen = { picture: {}, size: 0, x: Number.POSITIVE_INFINITY, y: 0 };

/** Finds the tip of the tail of a character's bubble, if it is open. */
function findTail({ game }: Play, who: Who): Point | undefined {
  const bubble = actor(game, bubbleOf({ of: who }));
  if (bubble.currentLabel !== 'end') return undefined;
  // All but Pemby share a bubble.
  if (who !== 'pemby' && !findOpenWishes(game).some(({ of }) => of === who)) return undefined;
  const hint = bubble.find('hint');
  return apply(hint.worldMatrix(), hint.closesTo!.x, hint.closesTo!.y);
}

/** Measures how far a character's face and hands have moved in a tick, and how far the bubble's tail is from the face. */
function measure(play: Play, who: Who, before: Painting, now: Painting) {
  const { faces, hands } = people[who];
  const find = (painting: Painting, pictures: object[]) => pictures.flatMap((picture) => painting.get(picture) ?? []);
  // Smaller faces are those in bubbles.
  const [face = nowhere] = find(now, faces).sort((one, other) => other.size - one.size);
  const [handsBefore, handsNow] = [before, now].map((painting) => find(painting, hands));
  const tail = findTail(play, who);
  return {
    face: gap(face, before.get(face.picture)),
    // Hands that come onto the stage haven't jumped.
    hand: handsNow.length === handsBefore.length ? Math.max(...handsNow.map((hand) => gap(hand, handsBefore))) : 0,
    tail: tail ? gap(tail, [face]) : 0,
  };
}

/** Finds pictures that lay still for two ticks, then were elsewhere, and are back in their place after a flight. */
function findReturned(last: Painting[]): Seen[] {
  const [before, still, away] = last;
  const now = last[2 + FLIGHT_TICKS];
  if (!now) return [];
  return [...still].flatMap(([picture, places]) => {
    const flown = away.get(picture);
    // Pictures that vanish, as pupils do in a blink, don't fly.
    if (flown?.length !== places.length) return [];
    const lies = (place: Seen, painting: Painting) => gap(place, painting.get(picture)) < 1;
    return places.filter((place) => gap(place, flown) > MAX_STEP && lies(place, before) && lies(place, now));
  });
}

/** Records the ways of things from place to place, and how far each thing turns on it, in degrees. */
function recordWays(): Map<Way, { thing: string; shape: number; last: number; turned: number }> {
  const ways: ReturnType<typeof recordWays> = new Map();
  const { glide } = Things.prototype;
  vi.spyOn(Things.prototype, 'glide').mockImplementation(function (this: Things, node, own) {
    const isOnTop = glide.call(this, node, own);
    const { way, kind: thing, turn, shape } = Reflect.get(this, 'now').get(node) ?? {};
    if (way) {
      const { last, turned } = ways.get(way) ?? { last: turn, turned: 0 };
      const step = turn - last - 360 * Math.round((turn - last) / 360);
      ways.set(way, { thing, shape, last: turn, turned: turned + Math.abs(step) });
    }
    return isOnTop;
  });
  return ways;
}

/** Plays a level. Returns how its characters move on each tick, and what goes wrong with its things. */
async function watchLevel(level: number) {
  const moves: (ReturnType<typeof measure> & { tick: number; who: string })[] = [];
  const returned: (Point & { tick: number })[] = [];
  const vanished: string[] = [];
  const ways = recordWays();
  let last: Painting[] = [];
  let [carried, since]: [Clip | null, number] = [null, 0];
  await playThrough(level, (play) => {
    const { stage, dragObject } = play.game;
    const tick = stage.ticks;
    last = [...last.slice(-2 - FLIGHT_TICKS), paintNow(play)];
    returned.push(...findReturned(last).map(({ x, y }) => ({ tick, x, y })));
    if (dragObject !== carried) {
      const arrives = [...ways.keys()].some((way) => way.landing && way.since === tick);
      if (carried && !isCharacter(carried) && !arrives) vanished.push(carried.instance);
      [carried, since] = [dragObject, tick];
    }
    const [before, now] = last.slice(-2);
    if (!now || tick - since < FLIGHT_TICKS) return;
    for (const who of Object.keys(people) as Who[]) moves.push({ tick, who, ...measure(play, who, before, now) });
  });
  vi.restoreAllMocks();
  const whirled = [...ways.values()].filter(({ shape, turned }) => Math.abs(Math.log2(shape)) > 0.75 && turned > 100);
  return { moves, returned, vanished, whirled };
}

// `speed` is the furthest that a face moves in a tick by itself. In level 4 Pemby runs.
describe.each([
  { level: 1, speed: 16 },
  { level: 2, speed: 16 },
  { level: 3, speed: 16 },
  { level: 4, speed: 22 },
  { level: 5, speed: 16 },
])('in level $level', ({ level, speed }) => {
  let shown: Awaited<ReturnType<typeof watchLevel>>;
  beforeAll(async () => {
    shown = await watchLevel(level);
  });

  test('no face jumps while its character stands still', () => {
    expect(shown.moves.filter(({ face }) => face > speed && face < MIN_TRANSFER)).toEqual([]);
  });

  test('no hand jumps while its character stands still', () => {
    expect(shown.moves.filter(({ face, hand }) => face <= speed && hand > MAX_STEP)).toEqual([]);
  });

  test('every bubble points to its character', () => {
    expect(shown.moves.filter(({ tail }) => tail > MAX_TAIL_GAP)).toEqual([]);
  });

  test('nothing flies off and comes back', () => {
    expect(shown.returned).toEqual([]);
  });

  test('nothing long whirls on its way from hand to hand', () => {
    expect(shown.whirled).toEqual([]);
  });

  test('each thing that the player puts down comes from the hand', () => {
    // The rabbit begins to eat its carrot at once.
    expect(shown.vanished).toEqual(level === 5 ? ['Dcarrot1'] : []);
  });
});
