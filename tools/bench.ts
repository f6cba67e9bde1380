/*
 * Measures one thing after another, from bare ticks through loading and painting to the size of
 * the scripts, and prints each result with `tell`. The steps are awaited in turn, so that they
 * don't compete for the processor. It needs a finished build in `dist` and must be started in the
 * project's root, as its paths are relative. For entering levels it makes a second build in a
 * temporary folder, which is removed at the end.
 */
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import { playingScene } from './bench-scene.ts';
import { openBrowser } from './browser.ts';
import { surface } from './canvas.ts';
import { newGame } from './headless.ts';
import { pressButton } from './player.ts';
import { serve } from './serve.ts';

// Measures the game's speed, and prints each value with its aim.

/** How long each screen, and then the level, is shown. */
const READING_MS = 2000;

/**
 * Values below 10 get two decimals, others none: 1.234 is printed as 1.23, and 41.3 as 41.
 */
const tell = (what: string, value: number, unit: string, aim: string) =>
  console.log(`${what.padEnd(68)} ${value.toFixed(value < 10 ? 2 : 0).padStart(8)} ${unit.padEnd(8)} aim: ${aim}`);
/**
 * Sorts the given list in place. Of five values it takes the third, and of an even number the
 * upper of the two in the middle.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

const crowd = playingScene({ surface }, () => undefined);
const rounds = Array.from({ length: 5 }, () => {
  const start = performance.now();
  for (let tick = 0; tick < 10_000; tick++) crowd.tick();
  // Ticks per second: 10,000 ticks in 400 ms give 25,000.
  return 10_000 / ((performance.now() - start) / 1000);
});
tell('Ticks of 100 playing clips, without a page', median(rounds), 'a second', 'over 20,000');

const site = await serve('dist');
// As on a phone, painting has a thread of its own, here without a graphics card.
const browser = await openBrowser(['--use-angle=swiftshader', '--ignore-gpu-blocklist', '--enable-gpu-rasterization']);

const boots: number[] = [];
for (let boot = 0; boot < 5; boot++) {
  // Each page opened this way has a browser context of its own, so no boot profits from files
  // cached by the one before.
  const page = await browser.newPage({ viewport: { width: 1280, height: 720 } });
  await page.goto(site.address, { waitUntil: 'commit' });
  await page.waitForSelector('#container:not(.loading)');
  // The page's clock starts with its navigation, so its reading is the loading time.
  boots.push(await page.evaluate(() => performance.now()));
  await page.close();
}
tell('From navigation to the first screen, all pictures and sounds loaded', median(boots), 'ms', 'under 2,000');

/**
 * The bundle stays in memory. Its format and name create the global `bench`, through which
 * `timeFrames` is called below.
 */
const [scene] = (await build({
  configFile: false,
  logLevel: 'error',
  build: { write: false, lib: { entry: 'tools/bench-page.ts', formats: ['iife'], name: 'bench' } },
})) as Rolldown.RolldownOutput[];
const page = await browser.newPage();
await page.goto(`${site.address}manifest.json`);
await page.addScriptTag({ content: scene.output[0].code });
const frames: number[] = await page.evaluate('bench.timeFrames()');
tell('Tick and paint 500 moving pictures and 120 shapes at 1600 × 960', median(frames), 'ms', 'under 1.2');

// Builds the game again, with a global variable through which each level can be opened.
const folder = mkdtempSync(join(tmpdir(), 'bench-'));
// Unlike the bundle above, this build reads the project's configuration, as nothing turns it off.
await build({
  logLevel: 'error',
  build: { outDir: folder, emptyOutDir: true },
  plugins: [
    {
      name: 'handle',
      // The replaced text must stand in `main.ts` exactly like this. Otherwise the code stays
      // unchanged, and `globalThis.game`, which the frame recorder and `enter` rely on, is not
      // set.
      transform: (code, id) =>
        id.endsWith('/src/main.ts') ? code.replace('game.initAd()', 'globalThis.game = game; game.initAd()') : null,
    },
  ],
});
const openSite = await serve(folder);
/** Plays along without a page, to find the buttons. */
const play = await newGame();

/** Opens the game on a page that records each frame's duration, and the time since the stage moved last. */
async function openGame(browser: Browser): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 1600, height: 960 } });
  // Runs before the page's own scripts, so the game already finds the wrapped
  // `requestAnimationFrame`. Frames in which the stage doesn't tick are left out, but their time
  // counts in `still`: with ticks in frames starting at 1000 and 1033 and none at 1016, `still` is
  // 33.
  await page.addInitScript({
    content: `
      window.frames = [];
      let moved = 0;
      const next = requestAnimationFrame;
      window.requestAnimationFrame = (run) =>
        next((now) => {
          const { ticks } = globalThis.game?.stage ?? {};
          const start = performance.now();
          run(now);
          if (globalThis.game?.stage.ticks === ticks) return;
          frames.push({ took: performance.now() - start, still: start - moved });
          moved = start;
        });`,
  });
  await page.goto(openSite.address);
  await page.waitForSelector('#container.playing');
  return page;
}
/**
 * Taking the frames also empties the page's list, so each call returns those recorded since the
 * last one.
 */
const framesOf = (page: Page) => page.evaluate<{ took: number; still: number }[]>('frames.splice(0)');

/**
 * Moves the page and the game without a page through the same screens, as `play` tells where to
 * click. The places are doubled because the page is twice as large as the stage. The frames are
 * emptied before each click, so afterwards the list covers the time from just before the click on
 * 'BtnStart' to the end of the last wait.
 */
async function enter(page: Page, level: number) {
  play.game.currentLevel = level;
  play.game.createWelcome();
  await page.evaluate(`game.currentLevel = ${level}; game.createWelcome()`);
  for (const name of ['BtnPlay', 'BtnStart']) {
    await page.waitForTimeout(READING_MS);
    await framesOf(page);
    const { x, y } = pressButton(play, name);
    play.tick(15);
    await page.mouse.click(2 * x, 2 * y);
  }
  await page.waitForTimeout(READING_MS);
}

const painting = await openGame(browser);
await enter(painting, 1);
// Drops the frames from entering the level, so that only the ten seconds of play below are
// measured.
await framesOf(painting);
await painting.waitForTimeout(10_000);
const busy = (await framesOf(painting)).map(({ took }) => took);
tell('Tick and paint the first level at 1600 × 960', median(busy), 'ms', 'under 1.5');

// Other programs make frames longer, so the best of several visits counts.
const plain = await openBrowser();
const longest: Record<number, number[]> = { 1: [], 2: [], 3: [], 4: [], 5: [] };
for (let visit = 0; visit < 3; visit++) {
  const page = await openGame(plain);
  // The keys of an object come as strings, hence the `Number` below.
  for (const level in longest) {
    await enter(page, Number(level));
    // Takes the longest gap of this visit. Of three visits with 120, 80 and 95 ms, the 80 is
    // printed in the end.
    longest[level].push(Math.max(...(await framesOf(page)).map(({ still }) => still)));
  }
  await page.close();
}
for (const level in longest)
  tell(
    `Longest frame on entering level ${level}, without a graphics chip`,
    Math.min(...longest[level]),
    'ms',
    'under 100',
  );
await plain.close();

const train = await newGame({ level: 1 });
const minutes = 10;
const start = performance.now();
// Ten minutes at 30 ticks a second are 18,000 ticks. If they take 3 seconds, the speed is 600,000
// / 3,000 = 200 times real time.
train.tick(minutes * 60 * 30);
tell(
  'Speed of the first level without a page, relative to real time',
  (minutes * 60_000) / (performance.now() - start),
  'times',
  'over 100',
);

const scripts = readdirSync('dist/assets').filter((file) => file.endsWith('.js'));
const bytes = scripts.reduce((sum, file) => sum + statSync(`dist/assets/${file}`).size, 0);
tell('Script, before compression', bytes / 1000, 'kB', 'under 500');

await browser.close();
site.close();
openSite.close();
rmSync(folder, { recursive: true });
