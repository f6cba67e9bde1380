import { writeFileSync } from 'node:fs';
import { Clip } from '../src/stage/clip';
import type { Surface } from '../src/stage/draw';
import type { Timeline } from '../src/stage/timeline';
import { cutOut, showAlone } from './alone';
import { png, surface } from './canvas';
import { newGame } from './headless';
import { everyTick, playLevel, seeded } from './player';

/**
 * The height of a picture, relative to the distance from foot to neck. It is larger for Pemby's big head, and for sellers,
 * whose bodies end at the counter.
 */
const heights: Record<string, number> = { Pemby: 1.5, cook: 2.6, jeweller: 2.2, greengrocer: 2 };
const cell = 236;
const [columns, rows] = [8, 6];

/** Plays a level and collects the characters' animations in the order in which they show. */
async function collectAnimations(level: number): Promise<Timeline[]> {
  const play = await newGame({ level, random: seeded(1) });
  const { stage } = play.game;
  const seen = new Map<string, Timeline>();
  const look = (clip: Clip) => {
    const { timeline } = clip;
    if (timeline.body?.pair) seen.set(timeline.name, timeline);
    for (const node of clip.shown) if (node instanceof Clip && node.visible) look(node);
  };
  everyTick(play, () => look(stage.root));
  playLevel(play);
  return [...seen.values()];
}

/** Paints head, arms and hands of an animation at one frame. */
function paintUpperBody({ name, body }: Timeline, frame: number): Surface {
  const { of, neck, foot } = body!;
  const half = ((foot.y - neck.y) * (heights[of] ?? 0.95)) / 2;
  const box = { left: neck.x - half, top: neck.y - half, right: neck.x + half, bottom: neck.y + half };
  return cutOut(showAlone(name, frame), box, (cell - 4) / (2 * half));
}

/** Paints sheets of all characters in a level, each animation at two frames: `out-1`, `out-2` … */
export async function paintPeople(level: number, out: string): Promise<void> {
  const shots = (await collectAnimations(level)).flatMap((timeline) => {
    const moments = [...new Set([timeline.total >> 2, (timeline.total * 2) / 3].map(Math.floor))];
    return moments.map((frame) => ({ timeline, frame }));
  });
  const perPage = columns * rows;
  for (let page = 0; page * perPage < shots.length; page++) {
    const shown = shots.slice(page * perPage, (page + 1) * perPage);
    const sheet = surface(columns * cell, Math.ceil(shown.length / columns) * cell);
    sheet.fillStyle = '#dfe8ef';
    sheet.fillRect(0, 0, sheet.canvas.width, sheet.canvas.height);
    sheet.fillStyle = '#20303f';
    sheet.font = '10px sans-serif';
    for (const [index, { timeline, frame }] of shown.entries()) {
      const [x, y] = [(index % columns) * cell, Math.floor(index / columns) * cell];
      sheet.drawImage(paintUpperBody(timeline, frame).canvas, x, y);
      sheet.fillText(`${timeline.name} ${frame}`, x + 3, y + 11);
    }
    writeFileSync(`${out}-${page + 1}.png`, await png(sheet));
  }
}
