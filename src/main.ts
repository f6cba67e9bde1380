/// <reference types="vite/client" />
import '@fontsource/baloo-2/latin-700.css';
import '@fontsource/fredoka/latin-500.css';
import '@fontsource/lilita-one/latin-400.css';
import '@fontsource/pacifico/latin-400.css';
import '@fontsource/playfair-display/latin-900-italic.css';
import { levels } from './controller/level';
import { browser } from './platform/browser';
import { BrowserPage } from './platform/page';
import { phone } from './platform/phone';
import { BrowserPictures } from './platform/pictures';
import { show } from './platform/show';
import { BrowserSounds } from './platform/sounds';
import { settings } from './settings';
import { getMobileOperatingSystem } from './shell/device';
import { type Entry, loadFiles, loadFont, type Manifest, mixed, transfer } from './shell/loading';
import { checkLinkStatus, countPageView, setUserInfo } from './shell/services';
import { createGame } from './start';

// The boot, from the empty page to the first screen.

const pictures = new BrowserPictures();
const page = new BrowserPage(pictures);
const player = new BrowserSounds();
const device = getMobileOperatingSystem(navigator.userAgent, navigator.maxTouchPoints);
const platform = window.phone ? phone(window.phone, browser(device)) : browser(device);

const game = createGame({
  page,
  player,
  platform,
  device,
  image: pictures.get,
  surface: (width, height) =>
    Object.assign(document.createElement('canvas'), { width, height }).getContext('2d', { willReadFrequently: true })!,
  random: Math.random,
});
game.initAd();
countPageView(settings, location.pathname);
setUserInfo(game, settings);
checkLinkStatus(game, settings, {
  address: location.href,
  referrer: document.referrer,
  framed: window.parent !== window,
});

const loadSound = async ({ id, src }: Entry) => player.load(id, await transfer(src));
const loadPicture = async ({ id, src }: Entry) => pictures.add(id, await transfer(src));

async function boot(): Promise<void> {
  const { image_manifest, sound_manifest }: Manifest = await (await fetch('manifest.json?v=0.0.0.')).json();
  const fonts = [...document.fonts].map((face) => () => loadFont(face));
  const sounds = sound_manifest.map((entry) => () => loadSound(entry));
  const images = image_manifest.map((entry) => () => loadPicture(entry));
  await loadFiles([...fonts, ...mixed(sounds, images)], page.handleProgress);
  await pictures.getReady('Welcome');

  page.onTap(game.onTap);
  show(game.stage, page);
  game.createGameStage(game.onClick);

  // While the first screens are looked at, the levels are worked out one by one, so that none keeps anybody waiting.
  for (const { scene } of Object.values(levels)) await pictures.neededBy(scene);
}

void boot();
