/*
 * Checks the game's sounds from two sides. The first two tests play the game without a browser and
 * examine the list of sound events that it leaves; the first then measures the real sound files in
 * a page. The other tests run the bundled `BrowserSounds` in that page, where `listen` replaces
 * `AudioContext` with an offline one, so that the output comes back as plain samples. The tests
 * share one page, which `beforeAll` has to prepare first.
 */
import type { Browser, Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { FADE_SECONDS } from '../src/platform';
import { openBrowser } from '../tools/browser';
import { newGame } from '../tools/headless';
import { playLevel, pressButton } from '../tools/player';
import { serve } from '../tools/serve';

/**
 * The test waves and the offline contexts use the same rate, so what is heard at second t is
 * sample t * RATE.
 */
const RATE = 44100;
/** How long the player looks at each wish: long enough for some of Pemby's sobs. */
const LOOK_TICKS = 130;

let site: Awaited<ReturnType<typeof serve>>;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  site = await serve('www');
  browser = await openBrowser();
  page = await browser.newPage();
  // Opening a JSON file gives the page the site's origin, which the relative fetches of `sounds/`
  // need, without starting the game.
  await page.goto(`${site.address}manifest.json`);
  // The bundle stays in memory. As an `iife` named `player` it becomes a global of the page, which
  // the code in `listen` uses.
  const [script] = (await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, lib: { entry: 'src/platform/sounds.ts', formats: ['iife'], name: 'player' } },
  })) as Rolldown.RolldownOutput[];
  await page.addScriptTag({ content: script.output[0].code });
});

afterAll(async () => {
  // If the setup failed half-way, some of these are still undefined, hence the `?.`.
  await browser?.close();
  site?.close();
});

test('no word, bite or sob is cut off or comes twice in a row, and footsteps end with each walk', async () => {
  /** Where in its file each play of a sound ends, in seconds. */
  const ends: [id: string, end: number][] = [];
  const varied = new Set<string>();
  for (const level of [1, 2, 3, 4, 5]) {
    const play = await newGame({ level });
    playLevel(play, LOOK_TICKS);
    const events = (sound: string) => play.sounds.filter(({ id }) => id === sound);
    const talks = events('TalkSound');
    for (const [index, { event, tick }] of talks.entries()) {
      // Talk starts and stops are expected to alternate, so the event before a stop is the start
      // that it ends.
      const begun = talks[index - 1];
      // The sound is still heard while it fades, so its end lies after the stop. Begun at second 2
      // of the file on tick 100 and stopped on tick 160, it ends at 2 + 60 / 30 + FADE_SECONDS.
      if (event === 'stop') ends.push(['TalkSound', begun.from + (tick - begun.tick) / 30 + FADE_SECONDS]);
    }
    // Made anew for each level, so the first play in a level is compared with nothing.
    const last: Record<string, number> = {};
    for (const { id, event, from, lasts } of play.sounds) {
      if (event === 'stop' || lasts === undefined) continue;
      // Where a play begins tells which piece of the file it is; the same start twice running
      // means a repeated piece.
      expect(from, id).not.toBe(last[id]);
      last[id] = from;
      varied.add(id);
      ends.push([id, from + lasts]);
    }
    const steps = events('WalkSound').map(({ event }) => event);
    expect(steps, `level ${level}`).toEqual(steps.map((_, index) => (index % 2 ? 'stop' : 'start')));
    // This also fails if a level has no footsteps, because the last entry is then undefined.
    expect(steps.at(-1), `level ${level}`).toBe('stop');
  }
  // Shows that the loop above really checked these sounds: one that no longer played in pieces
  // would drop out of this list.
  expect([...varied].sort()).toEqual(['CarrotPull', 'EatSound', 'SobSound', 'TensedSound', 'WaferEat', 'WatchSound']);

  const loud = await page.evaluate(async (ends) => {
    const files = new Map<string, AudioBuffer>();
    for (const id of new Set(ends.map(([id]) => id))) {
      const file = await (await fetch(`sounds/${id}.mp3`)).arrayBuffer();
      // The context is one sample long because it only decodes and never renders.
      files.set(id, await new OfflineAudioContext(1, 1, 44100).decodeAudioData(file));
    }
    return ends.filter(([id, end]) => {
      const sound = files.get(id)!;
      // A sound that outlasts its file is taken to start over: an end at 7 s in a file of 5 s is
      // looked up at 2 s.
      const at = Math.round((end % sound.duration) * sound.sampleRate);
      // The last 500 samples that play.
      return (
        Math.max(
          ...sound
            .getChannelData(0)
            .subarray(Math.max(0, at - 500), at)
            .map(Math.abs),
        ) > 0.02
      );
    });
  }, ends);
  expect(loud).toEqual([]);
});

test('each screen says which tune comes next, and a level names none', async () => {
  const play = await newGame({ level: 1 });
  const { game, master, sounds } = play;
  let ready: string | undefined;
  master.getReady = (next) => void (ready = next);
  const press = (name: string) => {
    // The announced tune is read before the press, since the screen that follows may announce
    // another.
    const [next, before] = [ready, sounds.length];
    pressButton(play, name);
    play.tick(15);
    const begun = sounds.slice(before).filter(({ event, loop }) => event === 'start' && loop);
    // Exactly one loop may begin, and it must be the announced one.
    expect(begun.map(({ id }) => id)).toEqual([next]);
  };
  for (const level of [1, 2, 4, 5]) {
    game.currentLevel = level;
    game.startGame();
    // From the second round on, `ready` has held a tune before, so this shows that it was cleared.
    expect(ready).toBeUndefined();
    game.showLevelUp();
    game.levelupLockUnlock();
    play.tick(40);
    press('BtnNext');
  }
  play.tick(60);
  press('BtnPlayAgain');
  press('BtnPlay');
});

/** A wave that rises from 0 to 1 in a second, so that its values tell which part of it plays. */
function sawtooth(seconds = 1): string {
  // Halfway through a second the sample is 16383, heard as about 0.5. With two seconds the wave
  // rises twice.
  const samples = Int16Array.from({ length: seconds * RATE }, (_, i) => ((i % RATE) * 32767) / RATE);
  const { byteLength } = samples;
  // The dots keep room for the numbers, which are written at fixed byte positions below.
  const header = Buffer.from('RIFF....WAVEfmt ....................data....', 'latin1');
  // One second of sound has 88200 bytes, so position 4 gets 88236: the data and the 36 header
  // bytes that follow that number.
  for (const [at, value] of Object.entries({ 4: 36 + byteLength, 16: 16, 24: RATE, 28: 2 * RATE, 40: byteLength }))
    header.writeUInt32LE(value, Number(at));
  for (const [at, value] of Object.entries({ 20: 1, 22: 1, 32: 2, 34: 16 })) header.writeUInt16LE(value, Number(at));
  return `data:audio/wav;base64,${Buffer.concat([header, Buffer.from(samples.buffer)]).toString('base64')}`;
}

/** Plays sounds in a page whose browser is silent until `wake`. */
const listen = (file: string, act: string) =>
  page.evaluate(`(async () => {
    const context = new OfflineAudioContext(1, ${RATE}, ${RATE});
    window.AudioContext = function () { return context; };
    const sounds = new player.BrowserSounds({ isMobile: true });
    const wave = await (await fetch('${file}')).blob();
    const wait = (ms) => new Promise((over) => setTimeout(over, ms));
    const wake = async () => [...(await context.startRendering()).getChannelData(0)];
    ${act}
  })()`);

// `suspend` halts the offline rendering at an exact time, so the sounds can be changed at 0.5 s
// and 0.6 s. The loop `over` is stopped before the browser wakes and must not be heard.
test('of sounds that begin while the browser is silent, only loops play later. A sound can be part of its file', async () => {
  const heard = (await listen(
    sawtooth(),
    `sounds.load('wave', wave);
    sounds.play('wave', false, 0.5);
    const over = sounds.play('wave', true, 0.5);
    const loop = sounds.play('wave', true, 0.75);
    await wait(600);
    over.stop();
    context.suspend(0.5).then(() => {
      loop.stop();
      context.resume();
    });
    context.suspend(0.6).then(async () => {
      sounds.play('wave', false, 0.2, 0.1);
      await wait();
      context.resume();
    });
    return wake();`,
  )) as number[];
  const at = (seconds: number) => heard[Math.round(seconds * RATE)];
  // The loop starts at 0.75 when rendering begins, despite the wait, and wraps round: at 0.3 s it
  // is at 1.05, heard as 0.05. After its stop at 0.5 there is silence by 0.55. The piece begun at
  // 0.6 runs from 0.2 to 0.3, so 0.71 is silent again.
  const expected = { 0: 0.75, 0.2: 0.95, 0.3: 0.05, 0.49: 0.24, 0.55: 0, 0.61: 0.21, 0.69: 0.29, 0.71: 0 };
  for (const [seconds, wave] of Object.entries(expected)) expect(at(Number(seconds)), seconds).toBeCloseTo(wave, 2);
  const ending = heard.slice(0.4 * RATE, 0.59 * RATE);
  // No two neighbouring samples may differ much, or the stop would click. A hard cut at 0.5 s
  // would drop from about 0.25 to 0 in one step.
  expect(Math.max(...ending.map((wave, i) => Math.abs(wave - (ending[i + 1] ?? 0))))).toBeLessThan(0.001);
});

test('a phone whose audio clock stops after a call plays sounds again from the second touch on', async () => {
  // The first context looks interrupted for good, and the constructor now returns `another`.
  // Samples in `another` therefore prove that the player made itself a new context.
  const heard = (await listen(
    sawtooth(),
    `Object.defineProperty(context, 'state', { value: 'interrupted' });
    context.close = async () => {};
    const another = new OfflineAudioContext(1, ${RATE}, ${RATE});
    window.AudioContext = function () { return another; };
    sounds.load('wave', wave);
    sounds.play('wave', true, 0.25);
    sounds.play('wave', false, 0.5);
    for (const touch of ['first', 'second']) {
      await wait(600);
      dispatchEvent(new Event('pointerup'));
    }
    return [...(await another.startRendering()).getChannelData(0)];`,
  )) as number[];
  // Only the loop: sounds that should have played once are dropped.
  expect([heard[0], heard[RATE / 2]]).toEqual([expect.closeTo(0.25), expect.closeTo(0.75)]);
});

test('the next tune is decoded before it begins, and removed when it has ended', async () => {
  // Each step opens a new count, and the wrapped `decodeAudioData` adds to the latest one. The
  // pause lets a step's decoding begin before the next count opens.
  const decoded = await listen(
    sawtooth(2),
    `const decoded = [];
    const decode = context.decodeAudioData.bind(context);
    context.decodeAudioData = (bytes) => {
      decoded[decoded.length - 1]++;
      return decode(bytes);
    };
    sounds.load('one', wave);
    sounds.load('two', wave);
    let tune;
    for (const step of [
      () => sounds.getReady('one'),
      () => (tune = sounds.play('one', true)),
      () => { tune.stop(); tune = sounds.play('one', true); },
      () => sounds.getReady('two'),
      () => { tune.stop(); tune = sounds.play('two', true); },
      () => sounds.getReady('one'),
    ]) {
      decoded.push(0);
      step();
      await wait(50);
    }
    return decoded;`,
  );
  // Playing and restarting 'one' needs no decoding after `getReady`. The final 1 shows that 'one'
  // was dropped once 'two' took over, so it has to be decoded again.
  expect(decoded).toEqual([1, 0, 0, 1, 0, 1]);
});
