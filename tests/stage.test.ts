/*
 * Tests the stage with small symbols written as plain definitions. `stageWith` compiles them on
 * demand for a new stage, `show` puts a clip on it, and `ticks` or `seen` move time on. Scripts
 * made by `note` write to the shared `log`, so the order of its entries shows what ran and when.
 * Painting and presses on pictures are checked against real canvas pixels.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { Clip, FrameScript } from '../src/stage/clip';
import type { Surface } from '../src/stage/draw';
import { Picture } from '../src/stage/node';
import { paint } from '../src/stage/paint';
import { Pointer, type PointerEvent } from '../src/stage/pointer';
import { Stage, type StageOptions } from '../src/stage/stage';
import type { SymbolDefinition } from '../src/stage/symbol';
import { compile } from '../src/stage/timeline';
import { surface } from '../tools/canvas';

type Definition = SymbolDefinition<FrameScript>;

/**
 * Ten units wide and high from its own origin. The tests spread it and add a place, keys or a
 * mask.
 */
const square = { shape: { path: 'M0 0H10V10H0Z', fill: '#f00' } };

/**
 * Both lists are emptied by `stageWith`, so a test has to build its stage before it logs anything.
 */
let log: string[];
let mistakes: string[];
/**
 * The frame is read when the script runs, not when it is made, so an entry such as 'after@0' tells
 * where the clip was at that moment.
 */
const note = (what: string) => (clip: Clip) => void log.push(`${what}@${clip.currentFrame}`);

/**
 * Throws the error on, so a script that fails unexpectedly fails its test too.
 */
const fail = (error: unknown) => {
  throw error;
};

/**
 * Repeatable values from 0 to 6, such as 0, 6, 5, 4 for the first pixel: not one is near the 255
 * of an opaque pixel.
 */
const noise = (width: number, height: number) =>
  ({
    data: Uint8ClampedArray.from({ length: width * height * 4 }, (_, index) => (index * 97) % 7),
  }) as unknown as ImageData;

/**
 * `options` are spread last, so a test can replace any default, such as `onError` or `surface`.
 */
function stageWith(symbols: Record<string, Definition>, options: Partial<StageOptions> = {}): Stage {
  log = [];
  mistakes = [];
  return new Stage({
    width: 100,
    height: 100,
    ticksPerSecond: 30,
    surface,
    store: {
      // A name outside `symbols` gives undefined instead of reaching `compile`.
      timeline: (name) => (symbols[name] ? compile(name, symbols[name]) : undefined),
      size: () => undefined,
      image: () => undefined,
    },
    onError: fail,
    onMistake: (what) => mistakes.push(what),
    ...options,
  });
}

/**
 * No tick has passed yet when this returns, so a test can still act on the clip before its first
 * frame runs.
 */
const show = (stage: Stage, symbol: string): Clip => stage.root.add(stage.build(symbol));
const ticks = (stage: Stage, count: number) => {
  for (let tick = 0; tick < count; tick++) stage.tick();
};
/** Plays a clip and lists the frames that it shows. */
const seen = (stage: Stage, clip: Clip, count: number) =>
  Array.from({ length: count }, () => {
    // The frame is read after the tick, so the first entry is what the first tick shows.
    stage.tick();
    return clip.currentFrame;
  });

describe('values on a timeline', () => {
  // Each case ends with the values expected at some frames. Frame 3 is halfway to the key at 6, so
  // y is 18.05, halfway from 19 to 17.1. With `jump`, x stays 1 up to frame 3 and moves evenly
  // again from 9 on. With `ease: 1`, half the time gives 75 instead of 50, so the move slows
  // towards its end.
  const cases: [string, Definition['children'], string, Record<number, number | boolean>][] = [
    [
      'move evenly between keys',
      { it: { ...square, y: 19, keys: { 6: { y: 17.1 }, 13: { y: 19 } } } },
      'y',
      { 0: 19, 3: 18.05, 6: 17.1, 13: 19 },
    ],
    [
      'jump where a key says so',
      { it: { ...square, x: 1, keys: { 4: { x: 9, jump: true }, 6: { x: 11 } } } },
      'x',
      { 3: 1, 4: 9, 5: 10, 6: 11 },
    ],
    ['hold between steps', { it: { ...square, steps: { 4: { x: 5 }, 7: { x: 0 } } } }, 'x', { 3: 0, 4: 5, 6: 5, 7: 0 }],
    ['ease', { it: { ...square, keys: { 10: { x: 100, ease: 1 } } } }, 'x', { 5: 75, 10: 100 }],
  ];
  test.each(cases)('%s', (_, children, value, frames) => {
    const stage = stageWith({ a: { frames: 20, children } });
    const clip = show(stage, 'a');
    for (const [frame, expected] of Object.entries(frames)) {
      clip.gotoAndStop(Number(frame));
      expect(clip.parts.it[value as 'x']).toBeCloseTo(expected as number);
    }
  });
});

describe('a clip plays', () => {
  // Frame 3 is the last of the four, so `last` runs on the fourth tick.
  const looping = (last: (clip: Clip) => void): Definition => ({
    frames: 4,
    scripts: { 0: note('first'), 3: last },
  });

  test('from frame 0, which it shows for one tick, and starts over after its last', () => {
    const stage = stageWith({ a: { frames: 3, scripts: { 0: note('first') } } });
    const clip = show(stage, 'a');
    expect(seen(stage, clip, 5)).toEqual([0, 1, 2, 0, 1]);
    // In five ticks frame 0 comes up twice, on the first and the fourth.
    expect(log).toEqual(['first@0', 'first@0']);
  });

  test('a last frame that jumps is never seen, and the target frame runs at once', () => {
    const stage = stageWith({
      a: looping((clip) => {
        // The script of frame 0 runs inside this call, so 'first@0' is logged before 'after@0'.
        // The fourth tick thus shows frame 0 instead of 3, and a round takes three ticks.
        clip.gotoAndPlay(0);
        note('after')(clip);
      }),
    });
    expect(seen(stage, show(stage, 'a'), 7)).toEqual([0, 1, 2, 0, 1, 2, 0]);
    expect(log).toEqual(['first@0', 'first@0', 'after@0', 'first@0', 'after@0']);
  });

  test('a go-to runs the script of its frame alone, and nothing if the clip is there already', () => {
    const stage = stageWith({
      a: { frames: 5, labels: { two: 2, 'four ': 4 }, stops: [0], scripts: { 1: note('one'), 2: note('two') } },
    });
    const clip = show(stage, 'a');
    clip.gotoAndStop('two');
    // The clip is on this frame already, so the script does not run a second time.
    clip.gotoAndStop('two');
    ticks(stage, 2);
    expect([clip.currentFrame, clip.currentLabel, log]).toEqual([2, 'two', ['two@2']]);
    // The label is defined with a space at its end, so 'four' matches nothing. That counts as a
    // mistake and leaves the clip on frame 2, yet it plays from there: the next tick shows frame
    // 3.
    clip.gotoAndPlay('four');
    expect([clip.currentFrame, mistakes.length]).toEqual([2, 1]);
    stage.tick();
    expect(clip.currentFrame).toBe(3);
    clip.gotoAndStop(7);
    expect(log).toEqual(['two@2', 'two@2']);
    // A negative frame number ends up at frame 0, which has no label here.
    clip.gotoAndStop(-3);
    expect([clip.currentFrame, clip.currentLabel]).toEqual([0, undefined]);
  });

  test('after a loop, a go-to to the current frame runs it again', () => {
    const stage = stageWith({ a: { frames: 2, scripts: { 1: note('last') } } });
    const clip = show(stage, 'a');
    // The clip shows 0, 1, 0, 1 and logs twice. It then stands on frame 1 after looping, so the
    // first go-to below runs the script once more, and the second does nothing.
    ticks(stage, 4);
    clip.gotoAndStop(1);
    clip.gotoAndStop(1);
    expect(log).toEqual(['last@1', 'last@1', 'last@1']);
  });

  test('a single frame with a script runs it on every tick until it stops', () => {
    const stage = stageWith({ a: { scripts: { 0: note('x') } } });
    const clip = show(stage, 'a');
    ticks(stage, 3);
    // A clip of one frame loops onto itself, which is why its script runs on each of the three
    // ticks before this and on none after.
    clip.stop();
    ticks(stage, 3);
    expect(log).toHaveLength(3);
  });

  test('a new clip that code sends to another frame skips its first one, and stays there when its parent starts', () => {
    const stage = stageWith({
      scene: { children: { actor: { of: 'actor' } } },
      actor: { frames: 3, stops: [0, 2], scripts: { 0: note('first'), 2: note('third') } },
    });
    const scene = show(stage, 'scene');
    // This happens before the first tick, so 'first' never reaches the log, and the ticks that
    // follow must not reset the actor to frame 0.
    scene.find('actor').gotoAndStop(2);
    ticks(stage, 3);
    expect([scene.find('actor').currentFrame, log]).toEqual([2, ['third@2']]);
  });
});

describe('children', () => {
  // 'one' shows on frame 0, 'other' on frame 1 and 'always' on all three, so 'blank' leaves
  // 'always' alone. The eyes have 40 frames so that they do not loop within a test.
  const station: Record<string, Definition> = {
    station: {
      labels: { a: 0, b: 1, blank: 2 },
      stops: [0],
      children: { one: { of: 'body', on: '0' }, other: { of: 'body', on: '1' }, always: { of: 'eyes' } },
    },
    body: { frames: 9, scripts: { 0: note('body') }, children: { eyes: { of: 'eyes' } } },
    eyes: { frames: 40 },
  };

  test('that appear again start anew; those that stay play on', () => {
    const stage = stageWith(station);
    const clip = show(stage, 'station');
    ticks(stage, 4);
    // The station stands on 'a' already, so 'one' is not restarted: after five ticks in all it is
    // at frame 4.
    clip.gotoAndStop('a');
    ticks(stage, 1);
    expect([clip.find('one').currentFrame, log.length]).toEqual([4, 1]);
    clip.gotoAndStop('b');
    clip.gotoAndStop('a');
    expect(clip.find('one').currentFrame).toBe(0);
    ticks(stage, 2);
    // The body restarted and is at frame 1 after two ticks, but the eyes inside it were not reset.
    // They have played through all seven ticks, like those that never left, and are at frame 6.
    expect([
      clip.find('one').currentFrame,
      clip.find('one.eyes').currentFrame,
      clip.find('always').currentFrame,
    ]).toEqual([1, 6, 6]);
    expect(log).toEqual(['body@0', 'body@0']);
  });

  test('run `returns` and play on if a clip around them shows again', () => {
    const stage = stageWith({ ...station, eyes: { frames: 40, returns: note('returns') } });
    const clip = show(stage, 'station');
    ticks(stage, 4);
    // Drops the entry from the body's first start, so what remains comes from its return.
    log = [];
    for (const label of ['blank', 'a']) clip.gotoAndStop(label);
    stage.tick();
    // The new body runs its first script, while its eyes go on from 3 to 4 and run `returns`. The
    // eyes in 'always' never went away, so there is no second 'returns'.
    expect(log).toEqual(['body@0', 'returns@4']);
  });

  test('exist on every frame and keep what code set on them', () => {
    const stage = stageWith(station);
    const clip = show(stage, 'station');
    // 'other' is not shown on frame 0, yet it can be found and set up there.
    const other = clip.find('other');
    Object.assign(other, { visible: false, pressable: false });
    clip.gotoAndStop('b');
    clip.gotoAndStop('blank');
    expect(clip.find('other')).toBe(other);
    expect(other).toMatchObject({ visible: false, pressable: false });
  });

  test('held or in step with the parent follow it and run no scripts', () => {
    const stage = stageWith({
      a: {
        frames: 40,
        children: {
          held: { of: 'part', frame: 5, steps: { 12: { frame: 2 }, 20: { free: true } } },
          led: { of: 'part', sync: 0, keys: { 10: { x: 4 } } },
          late: { of: 'part', sync: 3, on: '10-' },
          ended: { of: 'part', sync: 26, once: true },
        },
      },
      part: { frames: 28, scripts: { 0: note('part'), 1: note('part'), 2: note('part') } },
    });
    const clip = show(stage, 'a');
    const frames = (at: number) => {
      clip.gotoAndStop(at);
      return ['held', 'led', 'late', 'ended'].map((name) => clip.find(name).currentFrame);
    };
    // 'held' stays at its given frame, and 'led' has the parent's frame. 'late' waits at 0 until
    // frame 10 and then counts from 3, so frame 11 gives 4. 'ended' counts from 26 and, because of
    // `once`, stops at its last frame, 27.
    expect(frames(1)).toEqual([5, 1, 0, 27]);
    expect(frames(11)).toEqual([5, 11, 4, 27]);
    expect(frames(15)).toEqual([2, 15, 8, 27]);
    // The part has 28 frames, so 'led' wraps to 0. 'held' is free since frame 20, but it still
    // shows 2 because no tick has passed.
    expect(frames(28)).toEqual([2, 0, 21, 27]);
    expect(log).toEqual([]);
    ticks(stage, 3);
    // Now that it is free, three ticks take it from 2 to 5.
    expect(clip.find('held').currentFrame).toBe(5);
  });

  test('each tick: first the parent, then its children from the front, then listeners; hidden ones too, absent ones not', () => {
    const stage = stageWith({
      a: {
        frames: 2,
        scripts: { 0: note('parent') },
        children: { front: { of: 'f' }, back: { of: 'b' }, absent: { of: 'f', on: '1' } },
      },
      f: { scripts: { 0: note('front') } },
      b: { scripts: { 0: note('back') } },
    });
    const clip = show(stage, 'a');
    // Invisible is not the same as absent: 'back' must still run its script, while 'absent'
    // belongs to frame 1 and must not.
    clip.find('back').visible = false;
    clip.on('tick', () => log.push('listener'));
    stage.tick();
    expect(log).toEqual(['parent@0', 'front@0', 'back@0', 'listener']);
  });

  test('nothing of a scene runs after a script took it away', () => {
    const stage = stageWith({
      scene: { children: { front: { of: 'leaver' }, back: { of: 'b' } } },
      leaver: {
        frames: 2,
        scripts: { 1: (clip) => clip.stage.root.remove(clip.parent!) },
        children: { inner: { of: 'b' } },
      },
      b: { scripts: { 0: note('tick') } },
    });
    const scene = show(stage, 'scene');
    scene.on('tick', () => log.push('listener'));
    stage.tick();
    // The leaver acts on its second frame, so the log is cleared after the first tick. In the next
    // one it removes the scene before its inner clip, 'back' and the listener have had their turn,
    // and none of them may log.
    log = [];
    ticks(stage, 3);
    expect(log).toEqual([]);
  });

  test.each([['front'], ['back']])(
    'the picture shows what the script in %s does to its neighbour in the same tick',
    (actor) => {
      // Children are updated from the front, so the neighbour has its turn after the actor in one
      // case and before it in the other. Both must give the same picture.
      const other = actor === 'front' ? 'back' : 'front';
      const stage = stageWith({
        scene: { children: { front: { of: 'front' }, back: { of: 'back' } } },
        [actor]: { frames: 3, scripts: { 1: (clip) => clip.parent!.find(other).gotoAndStop('b') } },
        [other]: station.station,
        body: station.body,
        eyes: station.eyes,
      });
      const scene = show(stage, 'scene');
      ticks(stage, 2);
      const body = scene.find(`${other}.other`);
      // On the second tick the actor sends its neighbour to 'b'. The body there must already have
      // run its first frame: the log has one entry from 'one' and one from 'other'.
      expect([scene.find(other).currentLabel, body.currentFrame, log.length]).toEqual(['b', 0, 2]);
      stage.tick();
      expect(body.currentFrame).toBe(1);
    },
  );
});

describe('presses', () => {
  let pointer: Pointer;
  let scene: Clip;
  let pressed: string | undefined;
  const at = (x: number, y: number) => {
    // Cleared first, so a press that reaches nothing gives undefined and not the previous target.
    pressed = undefined;
    pointer.press(x, y);
    pointer.release();
    return pressed;
  };

  beforeEach(() => {
    const stage = stageWith({
      scene: {
        masks: { left: { path: 'M0 0H5V99H0Z' } },
        children: {
          area: { of: 'area', at: [20, 0], skew: [30, 0] },
          masked: { ...square, at: [0, 20], mask: 'left' },
          item: { of: 'item' },
          floor: { shape: { path: 'M0 0H90V90H0Z', fill: '#fff' } },
        },
      },
      area: { children: { shape: { shape: { path: 'M0 0H10V10H0Z', touch: true } } } },
      item: { children: { picture: square } },
    });
    scene = show(stage, 'scene');
    scene.on('press', ({ target }: { target: Clip }) => void (pressed = target.instance));
    pointer = new Pointer(stage);
  });

  test('land on the topmost node whose outline and mask contain the point, hit areas included', () => {
    // The area is slanted: upright, it would contain (29.5, 9), but so the press falls through to
    // the floor. The mask ends at x = 5, so (7, 25) misses the masked square although it lies
    // within its outline.
    expect([at(25, 5), at(29.5, 9), at(2, 25), at(7, 25), at(5, 5)]).toEqual([
      'shape',
      'floor',
      'masked',
      'floor',
      'picture',
    ]);
  });

  test('pass through hidden, transparent and unpressable nodes, and may go to a clip instead of its children', () => {
    const area = scene.find('area');
    const item = scene.find('item');
    // The press on the picture now goes to the clip around it.
    item.pressableInside = false;
    expect(at(5, 5)).toBe('item');
    item.pressable = false;
    expect(at(5, 5)).toBe('floor');
    // Full transparency lets presses through just as invisibility does, so the area is restored
    // before the second check.
    area.alpha = 0;
    expect(at(25, 5)).toBe('floor');
    area.alpha = 1;
    area.visible = false;
    expect(at(25, 5)).toBe('floor');
  });
});

/** Browsers that hide a canvas's pixels. */
const hiding: [string, Partial<Surface>][] = [
  ['returns noise for them', { getImageData: (_x, _y, width, height) => noise(width, height) }],
  ['throws an error', { getImageData: () => fail(new Error('From another site')) }],
];

test.each<[string, Partial<Surface>]>([['returns them', {}], ...hiding])(
  'transparent pixels of a picture take no presses, unless the browser hides them: it %s',
  (_, reading) => {
    const image = surface(20, 20);
    // Just the right half is filled, so x = 15 is on a visible pixel and x = 5 on a transparent
    // one.
    image.fillRect(10, 0, 10, 20);
    const stage = new Stage({
      width: 100,
      height: 100,
      ticksPerSecond: 30,
      // Affects the canvases that the stage makes for itself; the picture's own canvas is left as
      // it is.
      surface: (width, height) => Object.assign(surface(width, height), reading),
      store: { timeline: () => undefined, size: () => undefined, image: () => image.canvas },
    });
    stage.root.add(Object.assign(new Picture('half', 20, 20), { instance: 'picture' }));
    const pointer = new Pointer(stage);
    const targets: (string | undefined)[] = [];
    stage.root.on('press', ({ target }: PointerEvent) => targets.push(target.instance));
    for (const [x, y] of [
      [15, 10],
      [5, 10],
    ])
      pointer.press(x, y);
    // Where pixels cannot be read, the whole rectangle of the picture takes presses, so both
    // points hit it.
    expect(targets).toEqual('getImageData' in reading ? ['picture', 'picture'] : ['picture']);
  },
);

test('tweens and timers advance with the ticks', () => {
  const errors: string[] = [];
  const stage = stageWith({}, { onError: (_, where) => errors.push(where) });
  const panel = { y: 0 };
  const done: string[] = [];
  // The failing timer is set first and is due at the same time as 'waited', so its error would
  // hold that one up if it were not caught.
  stage.motion.after(100, () => {
    throw new Error('It fails, and the others go on.');
  });
  stage.motion.move(panel, { y: 60 }, 200, undefined, () => done.push('moved'));
  stage.motion.after(100, () => done.push('waited'));
  ticks(stage, 3);
  // Three ticks at 30 a second are 100 ms: both timers are due, and the move of 200 ms is halfway,
  // at 30.
  expect([panel.y, done, errors]).toEqual([expect.closeTo(30), ['waited'], ['motion']]);
  ticks(stage, 3);
  expect([panel.y, done]).toEqual([60, ['waited', 'moved']]);
});

test('a still node looks as it was painted first, until the canvas changes its size', () => {
  const stage = stageWith({
    scene: { children: { runner: { of: 'runner', at: [50, 50], turn: 180, still: true } } },
    runner: { children: { square: { ...square, keys: { 4: { x: 40 } } } } },
  });
  show(stage, 'scene');
  // The second canvas has twice the pixels for the same stage, so painting on it calls for a
  // picture of another size.
  const canvases = [1, 2].map((scale) => ({ scale, canvas: surface(100 * scale, 100 * scale) }));
  /** The x of the square's left edge. */
  const painted = ({ scale, canvas }: (typeof canvases)[number]) => {
    paint(stage, canvas, scale);
    // The half turn about (50, 50) puts the square at x and y from 40 to 50, so row 45 crosses it.
    // The first alpha byte of 255 is its left edge, and its index divided by four is the pixel.
    const { data } = canvas.getImageData(0, 45 * scale, 100 * scale, 1);
    return data.findIndex((value, index) => index % 4 === 3 && value === 255) >> 2;
  };
  stage.tick();
  expect(painted(canvases[0])).toBe(40);
  ticks(stage, 2);
  // The square has moved on inside the runner by now, but this canvas still gets the first
  // picture.
  expect(painted(canvases[0])).toBe(40);
  // After three ticks the runner is at frame 2, where the square's x is 20, so the half turn puts
  // its left edge at 20. That is pixel 40 at scale 2; the old picture enlarged would give 80.
  expect(painted(canvases[1])).toBe(2 * 20);
});

test('an error while painting inside masks leaves none of them on the canvas', () => {
  const masks = { corner: { path: 'M0 0H5V5H0Z' } };
  const stage = stageWith({
    scene: { masks, children: { above: square, masked: { of: 'masked', mask: 'corner' } } },
    masked: { masks, children: { square: { ...square, mask: 'corner' } } },
  });
  show(stage, 'scene');
  const canvas = surface(100, 100);
  // Put on the canvas object itself, this hides the real `fill`, which comes back when the
  // property is deleted.
  canvas.fill = () => fail(new Error('Short of memory'));
  expect(() => paint(stage, canvas, 1)).toThrow('Short of memory');
  Reflect.deleteProperty(canvas, 'fill');
  paint(stage, canvas, 1);
  // (8, 8) is inside the upper square but outside the 5 by 5 mask. If a mask had stayed on the
  // canvas, this pixel would be empty.
  expect([...canvas.getImageData(8, 8, 1, 1).data]).toEqual([255, 0, 0, 255]);
});

test.each(hiding)('a still node also shows if the browser hides pixels: it %s', (_, reading) => {
  const stage = stageWith(
    { scene: { children: { square: { ...square, still: true } } } },
    { surface: (width, height) => Object.assign(surface(width, height), reading) },
  );
  show(stage, 'scene');
  // This canvas comes straight from `surface`, so the result can be read even though the stage's
  // own canvases hide their pixels.
  const canvas = surface(100, 100);
  paint(stage, canvas, 1);
  expect([...canvas.getImageData(5, 5, 1, 1).data]).toEqual([255, 0, 0, 255]);
});
