/*
 * Tests how browser events become play: animation frames drive the stage's ticks, and touches are
 * filtered down to one finger. The first test catches the frame callback and calls it with made-up
 * times, so that twenty seconds of play pass at once. The second tells short stories of touches to
 * oneFinger and checks after each event whether it counts.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { BrowserPage } from '../src/platform/page';
import { oneFinger, playStage } from '../src/platform/play-stage';
import { Stage } from '../src/stage/stage';
import { surface } from '../tools/canvas';

test.each([15, 60, 144])(
  'at %i pictures a second the story keeps its pace, and skips what a hidden tab missed',
  (rate) => {
    let nextFrame = (_now: number) => {};
    // Each request only stores its callback. The test calls it later, and a callback that asks for
    // the next frame replaces itself here.
    vi.stubGlobal('requestAnimationFrame', (frame: typeof nextFrame) => void (nextFrame = frame));
    onTestFinished(() => void vi.unstubAllGlobals());
    const store = { timeline: () => undefined, size: () => undefined, image: () => undefined };
    const stage = new Stage({ width: 100, height: 100, ticksPerSecond: 30, surface, store });
    const canvas = Object.assign(surface(100, 100).canvas, { addEventListener() {} });
    playStage(stage, { canvas, scale: { x: 1, y: 1 }, pictures: { complete: true } } as unknown as BrowserPage);

    const playFor = (from: number, seconds: number) => {
      // The times are in milliseconds: at 60 pictures a second, frame 30 comes 500 ms after the
      // start.
      for (let frame = 0; frame < seconds * rate; frame++) nextFrame(from + (1000 * frame) / rate);
      return stage.ticks;
    };
    const before = playFor(0, 10);
    // Ten seconds at 30 ticks are 300, whatever the picture rate; a few ticks may be lost or
    // gained at the edges.
    expect(Math.abs(before - 300)).toBeLessThan(4);
    // A minute without frames lies between the two runs. Catching up on it would add about 1800
    // ticks.
    const minuteLater = playFor(70_000, 10);
    expect(Math.abs(minuteLater - before - 300)).toBeLessThan(4);
  },
);

type Story = [ms: number, id: number, type: 'down' | 'move' | 'up', x: number, counts: boolean][];

test.each<[string, Story]>([
  [
    'of two fingers that come together, only the first plays',
    [
      [0, 1, 'down', 100, true],
      [100, 2, 'down', 300, false],
      [200, 1, 'up', 100, true],
      [250, 2, 'move', 350, false],
      [300, 2, 'up', 350, false],
      [310, 3, 'down', 100, true],
    ],
  ],
  [
    'a drag keeps its finger',
    [
      [0, 1, 'down', 100, true],
      [400, 1, 'move', 150, true],
      [800, 2, 'down', 300, false],
      [2000, 1, 'move', 200, true],
    ],
  ],
  [
    'beside a finger that trembles, the next ones play',
    [
      [0, 1, 'down', 100, true],
      [400, 1, 'move', 104, true],
      [600, 2, 'down', 300, true],
      [610, 1, 'move', 101, false],
      [650, 2, 'up', 300, true],
      [700, 1, 'move', 104, false],
      [710, 3, 'down', 300, true],
      [720, 1, 'up', 104, false],
      [730, 3, 'move', 350, true],
    ],
  ],
])('%s', (_, story) => {
  // The filter remembers earlier fingers, so each story needs its own. A finger that was passed
  // over or replaced stays out until it is lifted, even when the other one has gone.
  const counts = oneFinger();
  for (const [timeStamp, pointerId, type, x, expected] of story) {
    const event = { pointerType: 'touch', type: `pointer${type}`, pointerId, timeStamp, x, y: 0 } as PointerEvent;
    expect(counts(event), `${type} of ${pointerId} after ${timeStamp} ms`).toBe(expected);
  }
});
