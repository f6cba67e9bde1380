// What the game needs of its surroundings. A browser, a phone's app and a test each provide it.

/** The page that shows the stage, the loader and the overlays. */
export interface Page {
  /** The window's size in CSS pixels, and the number of screen pixels for each of them. */
  readonly window: { width: number; height: number; pixelRatio: number };
  onResize(listener: () => void): void;
  fit(size: StageSize): void;

  /** Shows the loader, the stage under the loader, or the stage. */
  phase: 'loading' | 'opening' | 'playing';
  /** Whether the page asks to turn the phone on its side. */
  portraitHint: boolean;
  /** Whether the pause overlay covers the game. */
  blackpatch: boolean;
  /** Shows or hides the mouse pointer. */
  cursor: 'default' | 'none';
  /** Prepares the pictures of a screen, and of those that may follow it. */
  getReady(shown: Screen, ...next: Screen[]): void;
  /** Loads a picture that isn't one of the game's files. Its address is its id on the stage. */
  loadPicture(address: string): void;
}

/** The symbol of a screen or level, or one frame of it. */
export type Screen = string | { of: string; frame: number };

/** The size of the stage on the page, and of its canvas. */
export interface StageSize {
  width: number;
  height: number;
  pixels: { width: number; height: number };
  /** Canvas pixels for one unit of the stage. */
  scale: { x: number; y: number };
}

export interface SoundPlayer {
  /** Volume and muting apply to all sounds at once. */
  volume: number;
  muted: boolean;
  /** Plays a sound from a place in its file, and for a time, both in seconds. A loop plays until it is stopped. */
  play(id: string, loop: boolean, from?: number, lasts?: number): Sound;
  /** Prepares the next tune, so that it begins at once. Without a name, no tune comes next. */
  getReady(next?: string): void;
}

/** The fade-out of a stopped sound. Without it, the sound would click. */
export const FADE_SECONDS = 0.04;

/** A sound that plays. Its volume is multiplied with the master volume. */
export interface Sound {
  volume: number;
  stop(): void;
}

export interface Platform {
  lifecycle: Lifecycle;
  connection: Connection;
  notices: Notices;
  fullScreen: FullScreen;
  /** The phone's ads, or undefined if it has none. */
  ads(): Promise<Ads | undefined>;
}

interface Lifecycle {
  /** The app goes to the background, and comes back. */
  on(event: 'pause' | 'resume', listener: () => void): void;
}

interface Connection {
  /** 'none' without a network; every other value means that there is one. */
  readonly type: string;
  on(event: 'offline', listener: () => void): void;
}

export interface Notices {
  show(notice: Notice): void;
}

/** A short message with one button. */
export interface Notice {
  text: string;
  action: string;
  /** It disappears by itself after a while. */
  brief?: boolean;
  answered?: () => void;
}

export interface FullScreen {
  readonly available: boolean;
  readonly active: boolean;
  enter(): void;
  leave(): void;
  onChange(listener: () => void): void;
}

export type AdType = 'interstitial' | 'rewardvideo';

export interface Ads {
  /** The listener gets the ad's type. */
  on(
    report: 'loaded' | 'loadFailed' | 'willPresent' | 'presented' | 'dismissed',
    listener: (type: string) => void,
  ): void;
  prepare(type: AdType, request: AdRequest): void;
  isInterstitialReady(answer: (ready: boolean) => void): void;
  show(type: AdType): void;
  createBanner(request: AdRequest & BannerPlace): void;
}

export interface AdRequest {
  unit: string;
  autoShow?: boolean;
  /** Asks for ads made for children. */
  forChildren: 'yes';
}

interface BannerPlace {
  position: 'bottom centre';
  overlap: boolean;
  offsetTopBar: boolean;
  background: string;
}
