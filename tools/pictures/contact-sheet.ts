/*
 * Paints the drawn pictures on contact sheets, each a grid of at most 8 by 6 cells. It brings the
 * cut files up to date, picks the drawings to show, fits each into its cell above a caption, and
 * writes one PNG per page.
 */
import { writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { cutPictures } from './cut.ts';
import { pictureFile } from './files.ts';
import { readSheets } from './sheets.ts';

const columns = 8;
const rows = 6;
const cell = { width: 200, height: 190 };
const room = { width: 180, height: 150 };

/** Paints all pictures, or only the named ones, with their ids and edges, to `out` or to `out-1`, `out-2` … */
export async function paintPictures(out: string, only?: string[]): Promise<void> {
  // This must be finished first, because `loadImage` below reads the files that it writes.
  await cutPictures();
  const drawings = [...readSheets().values()].filter(({ id }) => !only?.length || only.includes(id));
  const perPage = columns * rows;
  const pages = Math.ceil(drawings.length / perPage);
  for (let page = 0; page < pages; page++) {
    const shown = drawings.slice(page * perPage, (page + 1) * perPage);
    const canvas = createCanvas(columns * cell.width, Math.ceil(shown.length / columns) * cell.height);
    const pen = canvas.getContext('2d');
    pen.fillStyle = '#9fb4c7';
    pen.fillRect(0, 0, canvas.width, canvas.height);
    pen.font = '14px sans-serif';
    pen.textAlign = 'center';
    for (const [i, { id, file, px }] of shown.entries()) {
      const image = await loadImage(pictureFile(file));
      // Fits the picture into its room but enlarges it at most twofold: 90×300 gets min(2, 0.5, 2)
      // = 0.5, and 30×30 gets 2.
      const scale = Math.min(room.width / px[0], room.height / px[1], 2);
      const [width, height] = [px[0] * scale, px[1] * scale];
      const middle = ((i % columns) + 0.5) * cell.width;
      const top = Math.floor(i / columns) * cell.height + 8 + (room.height - height) / 2;
      pen.drawImage(image, middle - width / 2, top, width, height);
      pen.strokeStyle = '#ffffff80';
      pen.strokeRect(middle - width / 2, top, width, height);
      pen.fillStyle = '#20303f';
      pen.fillText(`${id}  ${px[0]}×${px[1]}`, middle, Math.floor(i / columns) * cell.height + 178);
    }
    // The number goes before the extension, as in `look/pictures-1.png`, and is left out if one
    // page holds everything.
    writeFileSync(pages > 1 ? out.replace(/(\.\w+)?$/, `-${page + 1}$1`) : out, canvas.toBuffer('image/png'));
  }
}
