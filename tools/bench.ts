import { readdirSync, statSync } from 'node:fs';
import { build, type Rolldown } from 'vite';
import { newGame } from '../src/headless.ts';
import { surface } from '../src/platform/node.ts';
import { button } from '../tests/player.ts';
import { playingScene } from './bench-scene.ts';
import { openBrowser } from './browser.ts';
import { serve } from './serve.ts';

// What speed is measured by, each beside its aim.

const tell = (what: string, value: number, unit: string, aim: string) =>
  console.log(`${what.padEnd(68)} ${value.toFixed(value < 10 ? 2 : 0).padStart(8)} ${unit.padEnd(8)} aim: ${aim}`);
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1];

const crowd = playingScene({ surface }, () => undefined);
const rounds = Array.from({ length: 5 }, () => {
  const start = performance.now();
  for (let tick = 0; tick < 10_000; tick++) crowd.tick();
  return 10_000 / ((performance.now() - start) / 1000);
});
tell('Ticks of 100 playing clips, without a page', median(rounds), 'a second', 'over 20,000');

const site = await serve('dist');
// As on a phone, the page's thread says what to paint and something else paints it, here without a graphics card.
const browser = await openBrowser(['--use-angle=swiftshader', '--ignore-gpu-blocklist', '--enable-gpu-rasterization']);

const boots: number[] = [];
for (let boot = 0; boot < 5; boot++) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 720 } });
  await page.goto(site.address, { waitUntil: 'commit' });
  await page.waitForSelector('#container:not(.loading)');
  boots.push(await page.evaluate(() => performance.now()));
  await page.close();
}
tell('From navigation to the first screen, all pictures and sounds loaded', median(boots), 'ms', 'under 2,000');

const [scene] = (await build({
  configFile: false,
  logLevel: 'error',
  build: { write: false, lib: { entry: 'tools/bench-page.ts', formats: ['iife'], name: 'bench' } },
})) as Rolldown.RolldownOutput[];
const page = await browser.newPage();
await page.goto(`${site.address}manifest.json`);
await page.addScriptTag({ content: scene.output[0].code });
const frames: number[] = await page.evaluate('bench.frames()');
tell('Tick and paint 500 moving pictures and 120 shapes at 1600 × 960', median(frames), 'ms', 'under 1.2');

// The same walk into the first level twice: on the page, which counts how long each of its frames takes, and without it.
const play = await newGame();
const level = await browser.newPage({ viewport: { width: 1600, height: 960 } });
await level.addInitScript({
  content: `
    window.times = [];
    const next = requestAnimationFrame;
    window.requestAnimationFrame = (run) =>
      next((now) => {
        const start = performance.now();
        run(now);
        times.push(performance.now() - start);
      });`,
});
await level.goto(site.address);
await level.waitForSelector('#container.playing');
for (const name of ['BtnPlay', 'BtnStart']) {
  const { x, y } = button(play, name);
  play.tick(15);
  await level.mouse.click(2 * x, 2 * y);
  await level.waitForTimeout(500);
}
await level.evaluate('times.length = 0');
await level.waitForTimeout(10_000);
// Between two ticks a frame has nothing to do.
const busy = (await level.evaluate<number[]>('times')).filter((time) => time > 0.2);
tell('Tick and paint the first level at 1600 × 960', median(busy), 'ms', 'under 1.5');

const minutes = 10;
const start = performance.now();
play.tick(minutes * 60 * 30);
tell('The first level without a page', (minutes * 60_000) / (performance.now() - start), 'times', 'over 100');

const scripts = readdirSync('dist/assets').filter((file) => file.endsWith('.js'));
const bytes = scripts.reduce((sum, file) => sum + statSync(`dist/assets/${file}`).size, 0);
tell('Script, before compression', bytes / 1000, 'kB', 'under 250');

await browser.close();
site.close();
