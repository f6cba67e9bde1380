/// <reference types="vite/client" />
import './platform/polyfills';
import baloo from '@fontsource/baloo-2/files/baloo-2-latin-700-normal.woff2?url';
import fredoka from '@fontsource/fredoka/files/fredoka-latin-500-normal.woff2?url';
import lilita from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url';
import '@fontsource/pacifico/latin-400.css';
import playfair from '@fontsource/playfair-display/files/playfair-display-latin-900-italic.woff2?url';
import { levels } from './controller/level';
import { faces } from './library/fonts';
import { reach } from './library/reach';
import { browser } from './platform/browser';
import { BrowserPage } from './platform/page';
import { phone } from './platform/phone';
import { BrowserPictures } from './platform/pictures';
import { playStage } from './platform/play-stage';
import { BrowserSounds, silence } from './platform/sounds';
import { settings } from './settings';
import { getMobileOperatingSystem } from './shell/device';
import { loadFiles, loadManifest, merge } from './shell/loading';
import { checkLinkStatus, countPageView, setUserInfo } from './shell/services';
import { createGame } from './start';

// Starts the game: loads its files and opens the first screen.

const pictures = new BrowserPictures();
const page = new BrowserPage(pictures);
const device = getMobileOperatingSystem(navigator.userAgent, navigator.maxTouchPoints);
const audio = window.AudioContext ? new BrowserSounds(device) : silence;
const platform = window.phone ? phone(window.phone, browser(device)) : browser(device);

const game = createGame({
  page,
  player: audio,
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

platform.lifecycle.on('resume', () => void pictures.renew());

// The stage's fonts. Browsers never retry a font that a style sheet loads.
const fontFiles = { 'Baloo 2': baloo, Fredoka: fredoka, 'Lilita One': lilita, 'Playfair Display': playfair };
const addFace = async ({ family, weight, style }: (typeof faces)[number], file: Blob) => {
  // 'lnum': digits as high as capital letters.
  const features = { weight: `${weight}`, style, featureSettings: "'lnum'" };
  document.fonts.add(await new FontFace(family, await file.arrayBuffer(), features).load());
};

/** Loads an image of `index.html` again if it has failed. */
async function reloadIfFailed(image: HTMLImageElement): Promise<void> {
  const use = (file: Blob) => {
    image.src = URL.createObjectURL(file);
  };
  await image.decode().catch(() => loadFiles([{ src: image.src, use }]));
}

async function boot(): Promise<void> {
  for (const image of document.images) void reloadIfFailed(image);
  const manifest = loadManifest();
  // The game may begin without the last files, so the pictures of the first screen come first, and are decoded at once.
  const first = new Set(reach('Welcome'));
  void pictures.getReady('Welcome');
  const { image_manifest, sound_manifest } = await manifest;
  image_manifest.sort((one, other) => Number(first.has(other.id)) - Number(first.has(one.id)));
  const fonts = faces.map((face) => ({ src: fontFiles[face.family], use: (file: Blob) => addFace(face, file) }));
  const sounds = sound_manifest.map(({ id, src }) => ({ src, use: (file: Blob) => audio.load(id, file) }));
  const images = image_manifest.map(({ id, src }) => ({ src, use: (file: Blob) => pictures.add(id, file) }));
  await loadFiles([...fonts, ...merge(sounds, images)], page.handleProgress);
  await pictures.getReady('Welcome');

  page.onTap(game.onTap);
  playStage(game.stage, page);
  game.createGameStage(game.onClick);

  // Compiles the levels while the player looks at the first screens, so that levels open at once.
  for (const { scene } of Object.values(levels)) await pictures.neededBy(scene);
}

void boot();
