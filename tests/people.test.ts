import { existsSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { bounds, cutOut, showAlone } from '../tools/alone';
import { png } from '../tools/canvas';

// Compares one pose of each figure with a picture, so that a wrong joint is noticed.

const poses: Record<string, readonly [symbol: string, frame: number]> = {
  pemby: ['bodyBaby34eatingsandwitch', 10],
  'pemby-walking': ['bodyBaby34walk', 12],
  'pemby-sobbing': ['bodyBaby34sobing_L', 9],
  'pemby-front': ['bodyBabyplayingclapstick', 12],
  'pemby-front-sobbing': ['bodyBabysobbing', 9],
  granny: ['Mc_Gmdrink', 30],
  'granny-walking': ['Mc_Gmwalk', 3],
  'granny-breathing-in': ['grannySeesTears', 11],
  'granny-seated': ['Mc_Gmsittingnormal', 0],
  grandpa: ['GPsitingpluckingcarrots', 17],
  'grandpa-at-home': ['Mc_juicedrinking', 30],
  'grandpa-standing': ['GPstandnormalstep03', 0],
  mother: ['Mc_momtalk', 100],
  mia: ['bellatalking01', 100],
  waiter: ['mc_Waitergivingtray', 10],
  cook: ['Mc_Foodmerchantgivingcrossiant', 8],
  greengrocer: ['man_normalpackcorn', 8],
  jeweller: ['jewellerChatsGladly', 5],
  girl: ['girlTakesChip', 12],
  rabbit: ['Mc_rabbit_eat', 20],
  chinchilla: ['Mc_Ratnormal', 7],
};

/** The picture's longer side, and the side of the squares whose mean colours are compared, in pixels. */
const [SIZE, SQUARE] = [160, 8];
/** The largest accepted error of a mean colour, of 255: other computers draw edges a little differently. */
const TOLERANCE = 14;

const squares = async (picture: Buffer | string, width: number, height: number): Promise<Buffer> =>
  sharp(picture)
    .flatten({ background: '#dfe8ef' })
    .resize(Math.ceil(width / SQUARE), Math.ceil(height / SQUARE), { fit: 'fill', kernel: 'cubic' })
    .raw()
    .toBuffer();

test.each(Object.entries(poses))('%s looks as in the picture', async (who, [symbol, frame]) => {
  const stage = showAlone(symbol, frame);
  const box = bounds(stage.root);
  const scale = SIZE / Math.max(box.right - box.left, box.bottom - box.top);
  const painted = cutOut(stage, box, scale);
  const { width, height } = painted.canvas;
  const file = `tests/people/${who}.png`;
  if (!existsSync(file) && !process.env.CI) writeFileSync(file, await png(painted));
  const [now, before] = await Promise.all([squares(await png(painted), width, height), squares(file, width, height)]);
  const off = now.reduce((most, value, at) => Math.max(most, Math.abs(value - before[at])), 0);
  const advice = `if this is meant, delete ${file}, run this test again, and look at the new picture before you commit it`;
  expect(off, advice).toBeLessThan(TOLERANCE);
});
