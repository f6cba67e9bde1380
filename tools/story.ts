import { writeFileSync } from 'node:fs';
import { newGame, type Play } from '../src/headless';
import { png, surface } from '../src/platform/node';
import type { Surface } from '../src/stage/paint';
import { playLevel } from '../tests/player';

const columns = 4;
const rows = 5;
const cell = { width: 480, height: 288 };

/** Plays a level as a child would and paints what it sees, so many ticks apart: `out-1`, `out-2` … */
export async function paintStory(level: number, out: string, apart: number): Promise<void> {
  const play = await newGame({ level });
  const seen: { picture: Surface; tick: number }[] = [];
  const { stage } = play.game;
  const tick = stage.tick.bind(stage);
  stage.tick = () => {
    tick();
    if (stage.ticks % apart === 0) seen.push({ picture: snapshot(play), tick: stage.ticks });
  };
  playLevel(play);
  const perPage = columns * rows;
  for (let page = 0; page * perPage < seen.length; page++) {
    const shown = seen.slice(page * perPage, (page + 1) * perPage);
    const sheet = surface(columns * cell.width, Math.ceil(shown.length / columns) * cell.height);
    for (const [index, { picture, tick }] of shown.entries()) {
      const [x, y] = [(index % columns) * cell.width, Math.floor(index / columns) * cell.height];
      sheet.drawImage(picture.canvas, x, y);
      sheet.fillStyle = '#20303f';
      sheet.font = '12px sans-serif';
      sheet.fillText(`${tick}`, x + 4, y + 12);
    }
    writeFileSync(`${out}-${page + 1}.png`, await png(sheet));
  }
}

function snapshot({ game: { stage } }: Play): Surface {
  const picture = surface(cell.width, cell.height);
  stage.paint(picture, cell.width / stage.width);
  return picture;
}
