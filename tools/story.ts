import { writeFileSync } from 'node:fs';
import { findOpenWishes } from '../src/controller/wishes';
import type { Surface } from '../src/stage/draw';
import { paint } from '../src/stage/paint';
import { png, surface } from './canvas';
import { newGame, type Play } from './headless';
import { everyTick, playLevel, seeded } from './player';

const columns = 4;
const rows = 5;
const cellWidth = 480;
/** How many ticks are painted to keep the last one, so that characters blend into their poses as on the page. */
const LEAD_IN_TICKS = 6;

interface Story {
  /** Ticks from one picture to the next. */
  apart: number;
  from: number;
  to: number;
  /** Another seed gives another order of wishes. */
  seed: number;
  /** How many ticks the player looks at each wish. */
  wait: number;
  /** The part of the stage that the pictures show. */
  part: { x: number; y: number; width: number; height: number };
}

interface Seen {
  picture: Surface;
  tick: number;
  wishes: string[];
}

/** Plays a level and paints what the player sees. With the same seed it is always the same. */
export async function watch(level: number, { apart, from, to, seed, wait, part }: Story): Promise<Seen[]> {
  const play = await newGame({ level, random: seeded(seed) });
  const seen: Seen[] = [];
  const { stage } = play.game;
  everyTick(play, () => {
    const { ticks } = stage;
    const next = Math.ceil(ticks / apart) * apart;
    if (next < from || ticks > to || next - ticks >= LEAD_IN_TICKS) return;
    const picture = snapshot(play, part);
    if (ticks === next) seen.push({ picture, tick: ticks, wishes: wishes(play) });
  });
  playLevel(play, wait);
  return seen;
}

/** Paints sheets of what the player sees of a level: `out-1`, `out-2` … */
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

/** The wish that the player carries something for, and the open ones. */
function wishes({ game }: Play): string[] {
  const open = game.rules ? findOpenWishes(game) : [];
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
