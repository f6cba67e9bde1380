import { writeFileSync } from 'node:fs';
import { openWishes } from '../src/controller/wishes';
import type { Surface } from '../src/stage/draw';
import { paint } from '../src/stage/paint';
import { png, surface } from './canvas';
import { newGame, type Play } from './headless';
import { everyTick, playLevel, seeded } from './player';

const columns = 4;
const rows = 5;
const cellWidth = 480;
/** So many pictures in a row let people flow into what they do, as on the page. */
const FLOWING = 6;

interface Story {
  /** Ticks from one picture to the next. */
  apart: number;
  from: number;
  to: number;
  /** The child's dice: wishes that come in any order come in another one. */
  seed: number;
  /** So many ticks the child looks at a wish before doing anything. */
  wait: number;
  /** The part of the stage that the pictures show. */
  part: { x: number; y: number; width: number; height: number };
}

interface Seen {
  picture: Surface;
  tick: number;
  wishes: string[];
}

/** Plays a level as a child would, in the same way each time, and paints what it sees. */
export async function watch(level: number, { apart, from, to, seed, wait, part }: Story): Promise<Seen[]> {
  const play = await newGame({ level, random: seeded(seed) });
  const seen: Seen[] = [];
  const { stage } = play.game;
  everyTick(play, () => {
    const { ticks } = stage;
    const next = Math.ceil(ticks / apart) * apart;
    if (next < from || ticks > to || next - ticks >= FLOWING) return;
    const picture = snapshot(play, part);
    if (ticks === next) seen.push({ picture, tick: ticks, wishes: wishes(play) });
  });
  playLevel(play, wait);
  return seen;
}

/** Lays what a child sees of a level on sheets: `out-1`, `out-2` … */
export async function paintStory(level: number, out: string, story: Story): Promise<void> {
  const seen = await watch(level, story);
  const { part } = story;
  const cell = { width: cellWidth, height: Math.round((cellWidth * part.height) / part.width) };
  const perPage = columns * rows;
  for (let page = 0; page * perPage < seen.length; page++) {
    const shown = seen.slice(page * perPage, (page + 1) * perPage);
    const sheet = surface(columns * cell.width, Math.ceil(shown.length / columns) * cell.height);
    for (const [index, { picture, tick, wishes }] of shown.entries()) {
      const [x, y] = [(index % columns) * cell.width, Math.floor(index / columns) * cell.height];
      sheet.drawImage(picture.canvas, x, y);
      sheet.fillStyle = '#20303f';
      sheet.font = '12px sans-serif';
      sheet.fillText([tick, ...wishes].join('  '), x + 4, y + 12);
    }
    writeFileSync(`${out}-${page + 1}.png`, await png(sheet));
  }
}

/** What an open bubble asks for, and what the child carries already. */
function wishes({ game }: Play): string[] {
  const open = game.rules ? openWishes(game) : [];
  return [...new Set([game.carriedFor ?? [], open].flat())].map(({ wish }) => wish);
}

function snapshot({ game: { stage } }: Play, { x, y, width, height }: Story['part']): Surface {
  const scale = cellWidth / width;
  const whole = surface(stage.width * scale, stage.height * scale);
  paint(stage, whole, scale);
  const picture = surface(cellWidth, Math.round(height * scale));
  picture.drawImage(whole.canvas, -x * scale, -y * scale);
  return picture;
}
