/*
 * Runs in a browser page and times 300 rounds of ticking and painting the crowded scene from
 * `paintedScene`. The clock starts after the wait for the next animation frame, so only the work
 * itself is counted.
 */
import { paint } from '../src/stage/paint.ts';
import { paintedScene } from './bench-scene.ts';

/** Measures how long each of 300 frames keeps the page's main thread busy, in milliseconds. */
export async function timeFrames(): Promise<number[]> {
  const surface = (width: number, height: number) =>
    Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
  const picture = surface(60, 60);
  picture.fillStyle = '#7cc35a';
  // An angle of 7 is more than a full turn of about 6.28, so the circle closes.
  picture.arc(30, 30, 28, 0, 7);
  picture.fill();
  const images = new Map<string, ImageBitmap>();
  for (let index = 0; index < 20; index++) images.set(`picture${index}`, await createImageBitmap(picture.canvas));

  const scene = paintedScene({ surface }, (id) => images.get(id));
  const canvas = surface(1600, 960);
  document.body.replaceChildren(canvas.canvas);
  const times: number[] = [];
  while (times.length < 300) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    scene.tick();
    // The scale of 2 makes the stage of 800 by 480 fill the canvas.
    paint(scene, canvas, 2);
    times.push(performance.now() - start);
  }
  return times;
}
