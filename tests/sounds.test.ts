import type { Browser, Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { FADE } from '../src/platform';
import { openBrowser } from '../tools/browser';
import { newGame } from '../tools/headless';
import { serve } from '../tools/serve';
import { playLevel } from './player';

const RATE = 44100;

let site: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  site = await serve('www');
  browser = await openBrowser();
  page = await browser.newPage();
  await page.goto(`${site.address}manifest.json`);
});

afterAll(async () => {
  await browser?.close();
  site?.close();
});

test('Pemby is never stopped in the middle of a word, and steps last no longer than a walk', async () => {
  const ends: number[] = [];
  for (const level of [1, 2, 3, 4, 5]) {
    const play = await newGame({ level });
    playLevel(play);
    const events = (sound: string) => play.sounds.filter(({ id }) => id === sound);
    const talks = events('TalkSound');
    for (const [index, { event, tick }] of talks.entries()) {
      const begun = talks[index - 1];
      if (event === 'stop') ends.push(begun.from + (tick - begun.tick) / 30 + FADE);
    }
    const steps = events('WalkSound').map(({ event }) => event);
    expect(steps, `level ${level}`).toEqual(steps.map((_, index) => (index % 2 ? 'stop' : 'start')));
    expect(steps.at(-1), `level ${level}`).toBe('stop');
  }
  expect(ends.length).toBeGreaterThan(20);

  const peaks = await page.evaluate(async (ends) => {
    const file = await (await fetch('sounds/TalkSound.mp3')).arrayBuffer();
    const sound = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(file);
    const samples = sound.getChannelData(0);
    return ends.map((end) => {
      const at = Math.round((end % sound.duration) * sound.sampleRate);
      // The last that is heard of the line.
      return Math.max(...samples.subarray(Math.max(0, at - 500), at).map(Math.abs));
    });
  }, ends);
  expect(Math.max(...peaks)).toBeLessThan(0.02);
});

/** A second in which the wave climbs from 0 to 1, and so tells which part of it is heard. */
function climbing(): string {
  const samples = Int16Array.from({ length: RATE }, (_, i) => (i * 32767) / RATE);
  const header = Buffer.from('RIFF....WAVEfmt ....................data....', 'latin1');
  for (const [at, value] of Object.entries({ 4: 36 + 2 * RATE, 16: 16, 24: RATE, 28: 2 * RATE, 40: 2 * RATE }))
    header.writeUInt32LE(value, Number(at));
  for (const [at, value] of Object.entries({ 20: 1, 22: 1, 32: 2, 34: 16 })) header.writeUInt16LE(value, Number(at));
  return `data:audio/wav;base64,${Buffer.concat([header, Buffer.from(samples.buffer)]).toString('base64')}`;
}

test('before the first press only loops begin. They start inside their file, go round, and end softly', async () => {
  const [script] = (await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, lib: { entry: 'src/platform/sounds.ts', formats: ['iife'], name: 'player' } },
  })) as Rolldown.RolldownOutput[];
  await page.addScriptTag({ content: script.output[0].code });
  await page.addScriptTag({
    content: `
      async function hear(src) {
        const context = new OfflineAudioContext(1, ${RATE}, ${RATE});
        window.AudioContext = function () { return context; };
        const sounds = new player.BrowserSounds();
        await sounds.load('wave', await (await fetch(src)).blob());
        sounds.play('wave', false);
        const loop = sounds.play('wave', true, 0.75);
        context.suspend(0.5).then(() => {
          loop.stop();
          context.resume();
        });
        await new Promise((resolve) => setTimeout(resolve));
        return [...(await context.startRendering()).getChannelData(0)];
      }`,
  });
  const heard: number[] = await page.evaluate(`hear('${climbing()}')`);
  const at = (seconds: number) => heard[Math.round(seconds * RATE)];
  const expected = { 0: 0.75, 0.2: 0.95, 0.3: 0.05, 0.49: 0.24, 0.55: 0 };
  for (const [seconds, wave] of Object.entries(expected)) expect(at(Number(seconds)), seconds).toBeCloseTo(wave, 2);
  const ending = heard.slice(0.4 * RATE);
  expect(Math.max(...ending.map((wave, i) => Math.abs(wave - (ending[i + 1] ?? 0))))).toBeLessThan(0.001);
});
