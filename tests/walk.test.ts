/*
 * Presses the same buttons in the built game in a browser and in a game without a page, and
 * compares the two pictures after each press. The build in `dist` must exist beforehand, since
 * `beforeAll` only serves it. Both pictures are shrunk to 16 by 10 pixels, and the mean difference
 * of their colour values must stay below 5.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { newGame, type Play } from '../src/headless';
import { surface } from '../src/platform/node';
import { openBrowser } from '../tools/browser';
import { serve } from '../tools/serve';
import { button } from './player';

// The built game in a browser, and the same game without a page beside it: whoever presses the same sees the same.

let site: Awaited<ReturnType<typeof serve>>;
let browser: Browser;

beforeAll(async () => {
  site = await serve('dist');
  browser = await openBrowser();
});

afterAll(async () => {
  // If the setup fails early, the browser or the site may still be undefined here.
  await browser?.close();
  site?.close();
});

const [ACROSS, DOWN] = [16, 10];

/** A picture's colours, so coarse that nobody's next blink counts. */
const seen = (page: Page): Promise<number[]> =>
  page.locator('canvas').evaluate(
    (stage: HTMLCanvasElement, [width, height]) => {
      // This function runs inside the page, where the module's constants don't exist, so the size
      // is handed over as an argument.
      const small = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
      small.imageSmoothingQuality = 'high';
      small.drawImage(stage, 0, 0, width, height);
      return [...small.getImageData(0, 0, width, height).data];
    },
    [ACROSS, DOWN],
  );

/**
 * Shrinks the picture in the same way as `seen`, so both give 16 × 10 × 4 = 640 values in the same
 * order.
 */
function expected({ game: { stage } }: Play): number[] {
  const painted = surface(stage.width, stage.height);
  stage.paint(painted, 1);
  const small = surface(ACROSS, DOWN);
  small.imageSmoothingQuality = 'high';
  small.drawImage(painted.canvas, 0, 0, ACROSS, DOWN);
  return [...small.getImageData(0, 0, ACROSS, DOWN).data];
}

/** Two screens differ by 30 and more. */
const difference = (a: number[], b: number[]) =>
  a.reduce((sum, value, index) => sum + Math.abs(value - b[index]), 0) / a.length;

test('through the screens and into the first level', async () => {
  const play = await newGame();
  // At this size a stage unit is one page pixel, so a button's place can be clicked without
  // scaling.
  const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
  const troubles: string[] = [];
  page.on('pageerror', (error) => troubles.push(String(error)));
  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });

  const walk = ['BtnSetting', 'BtnInstruction', 'BtnBack', 'BtnSetting', 'BtnCredit', 'BtnBack', 'BtnSetting'];
  for (const name of [...walk, 'BtnSound', 'BtnSound', 'BtnPlay', 'BtnStart']) {
    const { x, y } = button(play, name);
    // At 30 ticks a second, 15 ticks are the half second that the browser gets below.
    play.tick(15);
    await page.mouse.click(x, y);
    await page.waitForTimeout(500);
    expect(difference(await seen(page), expected(play)), name).toBeLessThan(5);
  }
  expect(troubles).toEqual([]);
});
