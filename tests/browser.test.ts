/*
 * Plays the built game in a real browser and judges it from outside, by the colours of its canvas,
 * the loudness of its sound, its requests and its errors. Scripts and faked responses that affect
 * loading are set up before `goto`, because they must be in force when the page's first script
 * runs. Where the same game also runs without a page, the two aren't synchronised, so a comparison
 * repeats until their pictures agree or time runs out.
 */
import type { Browser, Frame, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { findOpenWishes } from '../src/controller/wishes';
import { faces, font } from '../src/library/fonts';
import type { Point } from '../src/stage/matrix';
import { paint } from '../src/stage/paint';
import { openBrowser } from '../tools/browser';
import { surface } from '../tools/canvas';
import { newGame, type Play } from '../tools/headless';
import { grant, pressButton } from '../tools/player';
import { serve } from '../tools/serve';
import manifest from '../www/manifest.json';

let site: Awaited<ReturnType<typeof serve>>;
let browser: Browser;

beforeAll(async () => {
  site = await serve('dist');
  browser = await openBrowser();
});

// Otherwise each test's game would run until the last test has ended.
afterEach(async () => {
  for (const context of browser.contexts()) await context.close();
});

afterAll(async () => {
  // If the server can't start, neither variable is set, and if the browser can't, only `site` is.
  // An error here would merely add to the first one.
  await browser?.close();
  site?.close();
});

/** A Mac's Safari, which differs from an iPad's only by `maxTouchPoints`. */
const safari = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/17.0 Safari/605.1.15';
/** A phone whose screen has another shape than the stage. */
const phone = { viewport: { width: 900, height: 450 }, deviceScaleFactor: 2, userAgent: 'iPhone', hasTouch: true };

/** The opaque share of the canvas. */
const painted = (page: Page) =>
  page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => {
    const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
    return data.filter((value, index) => index % 4 === 3 && value === 255).length / (canvas.width * canvas.height);
  });

/** Lets the page tell how loud it is: `loudness()` is the largest sample within half a second. */
function measureSound(): void {
  // Playwright runs an init script's source in the page, so the function can use nothing from this
  // module. It replaces `connect` before the game's scripts run: what is connected to the speakers
  // goes to an analyser too, which listens without changing the sound.
  const { connect } = AudioNode.prototype;
  AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
    if (to instanceof AudioDestinationNode) {
      const { context } = to;
      const meter = context.createAnalyser();
      const samples = new Float32Array(meter.fftSize);
      Reflect.apply(connect, this, [meter]);
      const loudness = async () => {
        let loudest = 0;
        // An analyser holds 2048 samples by default, about 46 ms at 44,100 samples a second, so
        // twenty readings some 25 ms apart leave hardly a gap in the half second.
        for (let time = 0; time < 500; time += 25) {
          await new Promise((over) => setTimeout(over, 25));
          meter.getFloatTimeDomainData(samples);
          if (context.state === 'running') loudest = Math.max(loudest, ...samples.map(Math.abs));
        }
        return loudest;
      };
      Object.assign(globalThis, { loudness });
    }
    return Reflect.apply(connect, this, [to]);
  } as typeof connect;
}

/** 'quiet' is too quiet to hear, as with the sound switched off. */
async function expectSound(page: Page | Frame, expected: 'loud' | 'quiet' | 'none'): Promise<void> {
  const sound = async () => {
    const loudness: number = await page.evaluate('loudness()');
    // A loudest sample of 0.2 is 'loud' and one of 0.00001 'quiet', while a suspended context
    // gives exactly 0 and thus 'none'. So a game that is muted but still playing can be told from
    // one that has stopped.
    return loudness > 1e-3 ? 'loud' : loudness > 1e-7 ? 'quiet' : 'none';
  };
  await expect.poll(sound, { timeout: 30_000 }).toBe(expected);
}

/** Sends the page to the background, or back. */
const setVisibility = (page: Page, visibility: DocumentVisibilityState) =>
  page.evaluate((visibilityState) => {
    const values = { visibilityState, hidden: visibilityState === 'hidden' };
    // The document's own properties hide the getters of its prototype. They must be configurable,
    // or a second call, which brings the page back, would throw.
    for (const [name, value] of Object.entries(values))
      Object.defineProperty(document, name, { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, visibility);

test('the built game counts up while it loads, shows its stage, and asks to turn an upright window', async () => {
  const page = await browser.newPage({ viewport: { width: 1024, height: 768 }, userAgent: safari });
  const troubles: string[] = [];
  page.on('pageerror', (error) => troubles.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && troubles.push(message.text()));
  page.on('response', (response) => response.status() >= 400 && troubles.push(response.url()));
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  await page.addInitScript(() => {
    const counts: string[] = [];
    const layers = () =>
      [...document.querySelectorAll('#container > *')].filter((layer) => layer.checkVisibility()).map(({ id }) => id);
    Object.assign(globalThis, { counts, layers });
    // The init script runs before the page's elements exist, so the observer watches the whole
    // document. It notes a text only if it differs from the last one, and overwrites `loading`
    // each time, which therefore keeps the layers seen at the last count.
    new MutationObserver(() => {
      const text = document.getElementById('progress_count')?.textContent;
      if (!text || text === counts.at(-1)) return;
      counts.push(text);
      Object.assign(globalThis, { loading: layers() });
    }).observe(document, { childList: true, subtree: true });
  });

  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });
  const counts: string[] = await page.evaluate('counts');
  expect([counts[0], counts.at(-1)]).toEqual(['Loading...', '100%']);
  // The first text has no number. `parseInt` stops at the percent sign, so '57%' gives 57, and the
  // comparison with a sorted copy below fails if the count ever runs backwards.
  const numbers = counts.slice(1).map((count) => Number.parseInt(count, 10));
  expect(numbers.length).toBeGreaterThan(10);
  expect(numbers).toEqual([...numbers].sort((a, b) => a - b));
  expect(await page.evaluate('loading')).toEqual(['animation_container', 'preloader_pemby', 'progress_div']);
  expect(await page.evaluate('layers()')).toEqual(['animation_container']);

  // The first screen needs it, and the game may begin before the last files have come.
  expect(requests.slice(0, requests.length / 4)).toContain(`${site.address}images/play_1.png`);

  const stage = page.locator('canvas');
  const hint = page.getByAltText('Play in landscape mode');
  expect(await painted(page)).toBe(1);
  // The stage keeps its ratio of 800 to 480: 1024 * 480 / 800 = 614.4. The height may be off by
  // less than half a pixel.
  expect(await stage.boundingBox()).toMatchObject({ x: 0, width: 1024, height: expect.closeTo(614.4, 0) });

  // The browser's own answers would zoom, open a menu, or leave the game.
  const answered = await page.evaluate(
    (types) =>
      types.filter((type) => document.body.dispatchEvent(new Event(type, { bubbles: true, cancelable: true }))),
    ['contextmenu', 'dragstart', 'touchstart', 'touchmove', 'wheel', 'gesturestart', 'mouseup'],
  );
  // `dispatchEvent` returns false once a listener has called `preventDefault`, so the filter keeps
  // the types that the page let through. None may remain.
  expect(answered).toEqual([]);

  const fonts = faces.map(({ family }) => font(family, 100));
  const widths = await page.evaluate((fonts) => {
    const surface = document.createElement('canvas').getContext('2d')!;
    return fonts.map((font) => Object.assign(surface, { font }).measureText('mmmmmm').width);
  }, fonts);
  const inNode = fonts.map((font) => Object.assign(surface(1, 1), { font }).measureText('mmmmmm').width);
  // A precision of -1 allows a difference below 10 / 2 = 5 pixels for six letters at size 100.
  // That leaves room for two text renderers, but not for a fallback font of clearly other widths.
  expect(widths).toEqual(inNode.map((width) => expect.closeTo(width, -1)));

  await page.setViewportSize({ width: 500, height: 900 });
  await hint.waitFor({ state: 'visible' });
  expect(await stage.isVisible()).toBe(false);
  await page.setViewportSize({ width: 600, height: 600 });
  await hint.waitFor({ state: 'hidden' });
  expect(await stage.isVisible()).toBe(true);
  expect(await stage.boundingBox()).toMatchObject({ width: 600, height: 360 });

  expect(troubles).toEqual([]);
});

// The tests below play the built game in a browser and the same game without a page, and compare what they show.

const [ACROSS, DOWN] = [16, 10];

/** A part of the stage. */
type Part = readonly [x: number, y: number, width: number, height: number];
const ALL: Part = [0, 0, 800, 480];

/** The canvas's colours in a few large pixels, so that blinking eyes don't count. */
const seen = (page: Page | Frame, part = ALL): Promise<number[]> =>
  page.locator('canvas').evaluate(
    (stage: HTMLCanvasElement, { width, height, part: [x, y, across, down] }) => {
      const small = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
      small.imageSmoothingQuality = 'high';
      // Parts are given in stage units, while the canvas may have more pixels. On the phone it is
      // 1800 wide, so x = 400 on the stage is read at 400 * 1800 / 800 = 900.
      const [scaleX, scaleY] = [stage.width / 800, stage.height / 480];
      small.drawImage(stage, x * scaleX, y * scaleY, across * scaleX, down * scaleY, 0, 0, width, height);
      return [...small.getImageData(0, 0, width, height).data];
    },
    { width: ACROSS, height: DOWN, part },
  );

/**
 * Shrinks the pageless game's picture to the same 16 by 10 pixels, with the same smoothing, as
 * `seen` does with the page's. Both give 640 numbers, which `difference` can compare index by
 * index.
 */
function expected({ game: { stage } }: Play, part = ALL): number[] {
  const painted = surface(stage.width, stage.height);
  paint(stage, painted, 1);
  const small = surface(ACROSS, DOWN);
  small.imageSmoothingQuality = 'high';
  small.drawImage(painted.canvas, ...part, 0, 0, ACROSS, DOWN);
  return [...small.getImageData(0, 0, ACROSS, DOWN).data];
}

/** The mean difference of colours: 30 and more between two screens, 20 between an open and a closed bubble. */
const difference = (a: number[], b: number[]) =>
  a.reduce((sum, value, index) => sum + Math.abs(value - b[index]), 0) / a.length;

/** Pemby's seat in the train. */
const seat: Part = [95, 150, 150, 170];

/** Waits until the page and the game without one show nearly the same in a part of the stage. */
const expectAlike = (page: Page | Frame, play: Play, part: Part, maxDifference = 15): Promise<void> =>
  expect
    .poll(async () => difference(await seen(page, part), expected(play, part)), { timeout: 60_000 })
    .toBeLessThan(maxDifference);

test('a phone that loses its network as it loads gets everything, is silent in the background, and recovers', async () => {
  const page = await browser.newPage(phone);
  await page.addInitScript(measureSound);
  // In the background, some phones empty an app's pictures.
  await page.addInitScript(() => {
    // Remembers each decoded picture so that the test can close them later. `push` returns the new
    // length, so that minus 1 is the index of the picture just added, and the game receives it
    // unchanged.
    const pictures: ImageBitmap[] = [];
    const read = createImageBitmap;
    const remember = (picture: ImageBitmap) => pictures[pictures.push(picture) - 1];
    Object.assign(globalThis, { pictures, createImageBitmap: (file: Blob) => read(file).then(remember) });
  });
  const came = new Set<string>();
  page.on('response', (response) => response.ok() && came.add(new URL(response.url()).pathname));
  await page.route('**/images/_31.png*', (route) => route.fulfill({ status: 404 }));
  // It loses its network at the very beginning, and again in the middle.
  for (const file of ['manifest.json?v*', 'sounds/MarketSound.mp3'])
    await page.route(
      `**/${file}`,
      async (route) => {
        // Once offline, other requests fail too, not just the one that is aborted. `times: 1`
        // takes this handler away after one request, so the game gets the file only by asking for
        // it again.
        await page.context().setOffline(true);
        await route.abort('internetdisconnected');
        await page.waitForTimeout(2500);
        await page.context().setOffline(false);
      },
      { times: 1 },
    );
  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });
  const files = [...manifest.image_manifest, ...manifest.sound_manifest].map(({ src }) => src);
  expect(files.filter((file) => !came.has(`/${file}`))).toEqual(['images/_31.png']);

  await expectSound(page, 'loud');
  await setVisibility(page, 'hidden');
  await expectSound(page, 'none');
  // `splice(0)` hands over all remembered pictures and empties the list. A closed bitmap can't be
  // drawn any more, which imitates the loss.
  await page.evaluate('for (const picture of pictures.splice(0)) picture.close()');
  await setVisibility(page, 'visible');
  await expectSound(page, 'loud');
  await expectAlike(page, await newGame({ phone: true }), ALL, 10);
});

test('in a frame, the game starts without a button and a tune that come late, and is silent out of view', async () => {
  const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
  await page.addInitScript(measureSound);
  for (const late of ['images/play_1.png', 'sounds/WelcomeSound.mp3'])
    await page.route(`**/${late}*`, (route) => route.fulfill({ status: 500 }), { times: 2 });
  await page.route('**/assets/fredoka*.woff2*', (route) => route.fulfill({ status: 404 }));
  const portal = `${site.address}portal.html`;
  // The frame fills the 480 pixels of the window, and the page is 2000 high, so scrolling down by
  // 1000 puts the game wholly out of view while its document still counts as visible.
  const body = `<body style="margin: 0; height: 2000px"><iframe src="/" width="800" height="480" style="border: 0">`;
  await page.route(portal, (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(portal);
  const [, frame] = page.frames();
  await frame.waitForSelector('#container.playing', { timeout: 60_000 });
  const play = await newGame();
  // A matrix ends with its shift, here the button's position on the stage. Only 60 by 60 units
  // around it are compared, so that a missing button weighs heavily in the mean.
  const [, , , , x, y] = play.find('BtnPlay').worldMatrix();
  await expectAlike(frame, play, [x - 30, y - 30, 60, 60], 5);

  await expectSound(frame, 'loud');
  await page.mouse.click(10, 10);
  await page.evaluate('scrollTo(0, 1000)');
  await expectSound(frame, 'none');
  // A key could start the sounds again.
  await page.keyboard.press('Control');
  await expectSound(frame, 'none');
  await page.evaluate('scrollTo(0, 0)');
  await expectSound(frame, 'loud');
});

test('nothing is missing after a server was updated, no picture could be read at first and the graphics chip crashed', async () => {
  // SwiftShader does the work of a graphics chip in software, so there is a GPU process to crash
  // on machines without one. The test uses a browser of its own because the crash hits every page
  // in it.
  const phone = await openBrowser(['--use-angle=swiftshader', '--ignore-gpu-blocklist', '--enable-gpu-rasterization']);
  const page = await phone.newPage({ viewport: { width: 800, height: 480 } });
  await page.route('**/assets/index-*.js*', (route) => route.fulfill({ status: 429 }), { times: 3 });
  await page.route('**/manifest.json*', (route) => route.fulfill({ json: {} }), { times: 1 });
  await page.addInitScript(() => {
    const read = createImageBitmap;
    const tried = new Set<unknown>();
    // The first attempt at each file fails: `tried.add` records it, and the set it returns merely
    // serves as the reason of the rejection. A second attempt with the same blob goes to the real
    // function.
    const readLater = async (file: Blob) => (tried.has(file) ? read(file) : Promise.reject(tried.add(file)));
    Object.assign(globalThis, { createImageBitmap: readLater });
    // The event doesn't bubble from the canvas, so the window must listen in the capture phase. A
    // console message carries it out to the test.
    addEventListener('contextrestored', () => console.info('restored'), true);
  });
  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });
  const play = await newGame();
  await expectAlike(page, play, ALL, 5);

  const restored = page.waitForEvent('console', (message) => message.text() === 'restored');
  await (await phone.newBrowserCDPSession()).send('Browser.crashGpuProcess');
  await restored;
  await expectAlike(page, play, ALL, 5);
  await phone.close();
});

/** Records the points at which a function presses the stage. */
function record(play: Play, act: () => void): Point[] {
  const { press } = play;
  const points: Point[] = [];
  play.press = (x, y) => {
    points.push({ x, y });
    press(x, y);
  };
  act();
  play.press = press;
  return points;
}

/** Removes what web views of 2020 lack, Chromium 87 or iOS 14. The compiler doesn't notice if the game uses it. */
function imitateOldBrowser(): void {
  const newer: [object, ...string[]][] = [
    [Array.prototype, 'at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'],
    [String.prototype, 'at'],
    [Object, 'groupBy', 'hasOwn'],
    [Promise, 'withResolvers'],
    [URL, 'canParse', 'parse'],
    [AbortSignal, 'abort', 'any', 'timeout'],
    [Blob.prototype, 'arrayBuffer', 'text'],
    [CanvasRenderingContext2D.prototype, 'createConicGradient', 'reset', 'roundRect'],
    [globalThis, 'createImageBitmap', 'ImageBitmap', 'reportError', 'scheduler', 'structuredClone'],
    [globalThis, 'AudioContext', 'AudioBufferSourceNode', 'GainNode'],
  ];
  // On iOS 14 Web Audio has another name, calls back and returns nothing.
  const { connect } = AudioNode.prototype;
  const { decodeAudioData } = BaseAudioContext.prototype;
  // The alias has to be made before the loop at the end deletes `AudioContext`, and keeps the
  // constructor alive under the old name.
  Object.assign(globalThis, { webkitAudioContext: AudioContext });
  AudioNode.prototype.connect = function (this: AudioNode, node: AudioNode) {
    Reflect.apply(connect, this, [node]);
  } as typeof connect;
  BaseAudioContext.prototype.decodeAudioData = function (this: BaseAudioContext, bytes, decoded, failed) {
    decodeAudioData.call(this, bytes).then(decoded, failed);
  } as typeof decodeAudioData;
  for (const [owner, ...names] of newer) for (const name of names) Reflect.deleteProperty(owner, name);
}

/** Records the pictures that are shrunk to less than half: browsers skip pixels of them, which frays outlines. */
function noteFrayed(): void {
  const frayed: string[] = [];
  Object.assign(globalThis, { frayed });
  const { drawImage } = CanvasRenderingContext2D.prototype;
  CanvasRenderingContext2D.prototype.drawImage = function (image: HTMLCanvasElement, ...place: unknown[]) {
    // `Math.hypot(a, b)` is the horizontal scale even if the picture is turned. A picture of 200
    // pixels drawn 160 wide at scale 0.5 covers 80, which is below 200 / 2 - 1 = 99, so it is
    // noted. Without a width in the call, the picture's own counts.
    const { a, b } = this.getTransform();
    const painted = Number(place[2] ?? image.width) * Math.hypot(a, b);
    if (this.canvas.id === 'canvas' && image.width > 16 && painted < image.width / 2 - 1)
      frayed.push(`${image.width} pixels on ${painted}`);
    Reflect.apply(drawImage, this, [image, ...place]);
  };
}

test('a phone without Web Audio, held by a thumb on its glass, plays after a turn without a resize event, and a tap that slips wakes it', async () => {
  const { width, height } = phone.viewport;
  const context = await browser.newContext({ ...phone, viewport: { width: height, height: width } });
  const page = await context.newPage();
  const glass = await context.newCDPSession(page);
  const thumb = { id: 1, x: 5, y: 240 };
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: (Point & { id: number })[]) =>
    glass.send('Input.dispatchTouchEvent', { type, touchPoints });
  /** Taps while the thumb stays on the glass. The finger may slip a little. */
  const tap = async ({ x, y }: Point, slip = 0) => {
    await touch('touchStart', thumb, { id: 2, x, y });
    if (slip) await touch('touchMove', thumb, { id: 2, x: x + slip, y });
    await touch('touchEnd', { id: 2, x: x + slip, y });
  };
  await page.addInitScript(() => {
    Reflect.deleteProperty(globalThis, 'AudioContext');
    Reflect.set(globalThis, 'phone', {});
    // Registered before the game's scripts, this listener is called first and keeps the event from
    // all later ones, so the game must notice the turn in another way.
    addEventListener('resize', (event) => event.stopImmediatePropagation(), true);
  });
  await page.goto(site.address);
  await page.getByAltText('Play in landscape mode').waitFor({ timeout: 60_000 });
  await page.setViewportSize(phone.viewport);

  const play = await newGame({ phone: true });
  await expectAlike(page, play, ALL, 5);
  const canvas = page.locator('canvas');
  expect(await canvas.boundingBox()).toEqual({ x: 0, y: 0, width, height });
  expect(await canvas.getAttribute('width')).toBe(`${width * phone.deviceScaleFactor}`);
  await touch('touchStart', thumb);
  await page.waitForTimeout(600);
  for (const name of ['BtnPlay', 'BtnStart']) {
    // Presses the button in the pageless game first and learns its place from it. A point x = 400
    // of the stage lies at 400 * 900 / 800 = 450 on the page, and y is scaled by 450 / 480.
    const { x, y } = pressButton(play, name);
    play.tick(15);
    await tap({ x: (x * width) / 800, y: (y * height) / 480 });
    await expectAlike(page, play, ALL, 5);
  }

  const tell = (event: string) => page.evaluate((event) => document.dispatchEvent(new Event(event)), event);
  await tell('offline');
  await tell('offline');
  const notice = page.getByRole('button', { name: 'OK' });
  // Waits until it no longer moves.
  await notice.click({ trial: true });
  const { x, y } = (await notice.boundingBox())!;
  await tap({ x: x + 20, y: y + 20 });
  await notice.waitFor({ state: 'hidden' });

  await tell('pause');
  const overlay = page.getByText('Tap anywhere to start');
  await overlay.waitFor();
  await tap({ x: 400, y: 240 }, 30);
  await overlay.waitFor({ state: 'hidden' });
});

test('the screens and the first wishes of the train ride look right in a web view of 2020', async () => {
  const play = await newGame();
  /** The height of the bars above and below the stage. */
  const bar = 60;
  const page = await browser.newPage({ viewport: { width: 800, height: 480 + 2 * bar } });
  const troubles: string[] = [];
  page.on('pageerror', (error) => troubles.push(String(error)));
  await page.addInitScript(imitateOldBrowser);
  await page.addInitScript(measureSound);
  await page.addInitScript(noteFrayed);
  // A script can't take CSS properties away, so the stylesheet itself is changed: each `inset` or
  // `gap` declaration is cut to the end of its line.
  await page.route('**/page.css', async (route) => {
    const style = await (await route.fetch()).text();
    await route.fulfill({ contentType: 'text/css', body: style.replace(/\b(inset|gap):.*/g, '') });
  });
  await page.goto(site.address);
  await page.waitForSelector('#container.playing', { timeout: 60_000 });

  // The other mouse button is held.
  await page.mouse.down({ button: 'right' });
  const walk = ['BtnSetting', 'BtnInstruction', 'BtnBack', 'BtnSetting', 'BtnCredit', 'BtnBack', 'BtnSetting'];
  for (const name of [...walk, 'BtnSound', 'BtnSound', 'BtnPlay', 'BtnStart']) {
    // Both games get the same press, so they should arrive at the same screen. The page's window
    // is 120 pixels higher than the stage, which puts the stage 60 lower there.
    const { x, y } = pressButton(play, name);
    play.tick(15);
    await page.mouse.click(x, bar + y);
    await page.waitForTimeout(500);
    await expectAlike(page, play, ALL, 5);
    // The pageless game has had the same presses, so its `isSound` tells what to expect. The
    // button is pressed twice, which tests both directions.
    if (name === 'BtnSound') await expectSound(page, play.game.isSound ? 'loud' : 'quiet');
  }
  await page.mouse.up({ button: 'right' });

  for (const wish of ['h_menucard', 'h_glass', 'h_pemby']) {
    while (findOpenWishes(play.game).length === 0) play.tick();
    const { x, y } = play.find(wish === 'h_menucard' ? 'ohint' : 'bubble');
    await expectAlike(page, play, [x - 50, y - 40, 100, 70]);
    // `grant` fulfils the wish in the pageless game, and the recorded points are then clicked in
    // the page, one by one, with the window's bar added to y.
    const presses = record(play, () => expect(grant(play).wish).toBe(wish));
    for (const { x, y } of presses) {
      await page.mouse.click(x, bar + y);
      await page.waitForTimeout(200);
    }
  }
  play.tick();
  await expectAlike(page, play, seat);
  expect(await page.evaluate('frayed')).toEqual([]);

  // In a level a drawn hand replaces the mouse pointer, which returns beside the stage.
  const cursor = () => page.locator('canvas').evaluate((canvas) => getComputedStyle(canvas).cursor);
  // This point lies on the stage, 100 units below its top edge, and the next one at y = 30, in the
  // middle of the upper bar.
  await page.mouse.move(400, bar + 100);
  await expect.poll(cursor).toBe('none');
  await page.mouse.move(400, bar / 2);
  await expect.poll(cursor).toBe('default');
  await setVisibility(page, 'hidden');
  await expectSound(page, 'none');
  await setVisibility(page, 'visible');
  await expectSound(page, 'loud');
  expect(troubles).toEqual([]);
});
