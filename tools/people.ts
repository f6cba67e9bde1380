import { writeFileSync } from 'node:fs';
import { newGame } from '../src/headless';
import { properties, store } from '../src/library/index';
import { image, png, surface } from '../src/platform/node';
import { Clip } from '../src/stage/clip';
import type { Surface } from '../src/stage/paint';
import { Stage } from '../src/stage/stage';
import type { Timeline } from '../src/stage/timeline';
import { playLevel, seeded } from '../tests/player';

/** How much of a person a picture shows, in heights from foot to neck. A toddler's head is half of her; counters end others early. */
const heights: Record<string, number> = { Pemby: 1.5, cook: 2.6, jeweller: 2.2, greengrocer: 2 };
const cell = 236;
const [columns, rows] = [8, 6];

/** Every animation of a person that a child sees while it plays a level, in the order in which they come. */
async function seenIn(level: number): Promise<Timeline[]> {
  const play = await newGame({ level, random: seeded(1) });
  const { stage } = play.game;
  const seen = new Map<string, Timeline>();
  const look = (clip: Clip) => {
    const { timeline } = clip;
    if (timeline.body?.pair) seen.set(timeline.name, timeline);
    for (const node of clip.shown) if (node instanceof Clip && node.visible) look(node);
  };
  const tick = stage.tick.bind(stage);
  stage.tick = () => {
    tick();
    look(stage.root);
  };
  playLevel(play);
  return [...seen.values()];
}

/** An animation at one of its frames, cut to head, arms and hands. */
export function upperBody({ name, body }: Timeline, frame: number, size: number): Surface {
  const { of, neck, foot } = body!;
  const tall = (foot.y - neck.y) * (heights[of] ?? 0.95);
  const stage = new Stage({ ...properties, ticksPerSecond: 30, store: store(image), surface, onError: () => {} });
  const clip = stage.root.add(stage.build(name));
  clip.gotoAndStop(frame);
  const scale = size / tall;
  Object.assign(stage, { width: size, height: size });
  Object.assign(clip, { x: size / 2 - neck.x * scale, y: size * 0.5 - neck.y * scale, scaleX: scale, scaleY: scale });
  const picture = surface(size, size);
  picture.fillStyle = '#dfe8ef';
  stage.paint(picture, 1);
  picture.globalCompositeOperation = 'destination-over';
  picture.setTransform(1, 0, 0, 1, 0, 0);
  picture.fillRect(0, 0, size, size);
  return picture;
}

/** A sheet of all people in a level, each animation at two moments of its movement: `out-1`, `out-2` … */
export async function paintPeople(level: number, out: string): Promise<void> {
  const shots = (await seenIn(level)).flatMap((timeline) => {
    const moments = [...new Set([timeline.total >> 2, (timeline.total * 2) / 3].map(Math.floor))];
    return moments.map((frame) => ({ timeline, frame }));
  });
  const perPage = columns * rows;
  for (let page = 0; page * perPage < shots.length; page++) {
    const shown = shots.slice(page * perPage, (page + 1) * perPage);
    const sheet = surface(columns * cell, Math.ceil(shown.length / columns) * cell);
    sheet.font = '10px sans-serif';
    for (const [index, { timeline, frame }] of shown.entries()) {
      const [x, y] = [(index % columns) * cell, Math.floor(index / columns) * cell];
      sheet.drawImage(upperBody(timeline, frame, cell - 4).canvas, x, y);
      sheet.fillStyle = '#20303f';
      sheet.fillText(`${timeline.name} ${frame}`, x + 3, y + 11);
    }
    writeFileSync(`${out}-${page + 1}.png`, await png(sheet));
  }
}
