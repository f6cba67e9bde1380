/*
 * Feeds touch events one by one to the function that oneFinger returns, and checks which of them
 * count. A second finger is ignored while the first has just come down or has really moved, but
 * takes over from one that has stayed for a while with only a few pixels of trembling.
 */
import { expect, test } from 'vitest';
import { oneFinger } from '../src/platform/play-stage';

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
  // Made anew for each story, because it remembers fingers from event to event.
  const counts = oneFinger();
  for (const [timeStamp, pointerId, type, x, expected] of story) {
    const event = { pointerType: 'touch', type: `pointer${type}`, pointerId, timeStamp, x, y: 0 } as PointerEvent;
    expect(counts(event), `${type} of ${pointerId} after ${timeStamp} ms`).toBe(expected);
  }
});
