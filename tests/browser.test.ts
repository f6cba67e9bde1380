import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../tools/browser';
import { serve } from '../tools/serve';

let site: Awaited<ReturnType<typeof serve>>;
let browser: Browser;

beforeAll(async () => {
  site = await serve('dist');
  browser = await openBrowser();
});

afterAll(async () => {
  await browser?.close();
  site?.close();
});

/** How much of the canvas has been painted on. */
const painted = (page: Page) =>
  page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
    const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
    return data.filter((value, index) => index % 4 === 3 && value === 255).length / (canvas.width * canvas.height);
  });

test('the built game counts up while it loads, shows its stage and asks for a phone on its side', async () => {
  const page = await browser.newPage({ viewport: { width: 1024, height: 768 } });
  const troubles: string[] = [];
  page.on('pageerror', (error) => troubles.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && troubles.push(message.text()));
  page.on('response', (response) => response.status() >= 400 && troubles.push(response.url()));
  await page.addInitScript(() => {
    const counts: string[] = [];
    Object.assign(globalThis, { counts });
    new MutationObserver(() => {
      const text = document.getElementById('progress_count')?.textContent;
      if (text && text !== counts.at(-1)) counts.push(text);
    }).observe(document, { childList: true, subtree: true });
  });

  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });
  const counts: string[] = await page.evaluate('counts');
  expect([counts[0], counts.at(-1)]).toEqual(['Loading...', '100%']);
  const numbers = counts.slice(1).map((count) => Number.parseInt(count, 10));
  expect(numbers.length).toBeGreaterThan(10);
  expect(numbers).toEqual([...numbers].sort((a, b) => a - b));

  const stage = page.locator('canvas');
  const hint = page.getByAltText('Play in landscape mode');
  expect(await painted(page)).toBe(1);
  expect(await stage.boundingBox()).toMatchObject({ x: 0, width: 1024 });

  await page.setViewportSize({ width: 500, height: 900 });
  await hint.waitFor({ state: 'visible' });
  expect(await stage.isVisible()).toBe(false);
  await page.setViewportSize({ width: 600, height: 600 });
  await hint.waitFor({ state: 'hidden' });
  expect(await stage.isVisible()).toBe(true);
  expect(await stage.boundingBox()).toMatchObject({ width: 600, height: 360 });

  expect(troubles).toEqual([]);
});
