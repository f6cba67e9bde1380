// What lies around the game. A browser, a phone's app and a test each bring their own.

/** The page that shows the stage and what lies over it. */
export interface Page {
  /** The window's size in CSS pixels, and how many of the screen's pixels make one of them. */
  readonly window: { width: number; height: number; pixelRatio: number };
  onResize(listener: () => void): void;
  fit(size: StageSize): void;

  /** The loader alone, the stage under the loader, the stage alone. */
  phase: 'loading' | 'opening' | 'playing';
  /** Asks to turn the phone on its side. */
  portraitHint: boolean;
  /** Covers a paused game. */
  blackpatch: boolean;
  /** Whether the system's own pointer shows. */
  cursor: 'default' | 'none';
  /** Gets the pictures of a screen ready to be drawn, and those of the screens that may follow it. */
  getReady(shown: Screen, ...next: Screen[]): void;
  /** Gets a picture from the web. The stage can draw it by its address, once it is there. */
  loadPicture(address: string): void;
}

/** The symbol of a screen or level, or the one frame of it that will show. */
export type Screen = string | { of: string; frame: number };

/** The stage on the page, and the pixels that it is painted with. */
export interface StageSize {
  width: number;
  height: number;
  pixels: { width: number; height: number };
  /** Pixels to a unit of the stage. */
  scale: { x: number; y: number };
}

export interface SoundPlayer {
  /** Both act at once on all sounds, also on those that play already. */
  volume: number;
  muted: boolean;
  /** It begins so many seconds inside its file, and may end before its file does. A loop goes on until it's stopped. */
  play(id: string, loop: boolean, from?: number, lasts?: number): Sound;
  /** Lets the tune that comes next begin at once. There is only one; without a name there is none. */
  getReady(next?: string): void;
}

/** Seconds that a sound takes to end when it's stopped. Cut off at once, it would click. */
export const FADE = 0.04;

/** One play of a sound. Its own volume multiplies the player's. */
export interface Sound {
  volume: number;
  stop(): void;
}

export interface Platform {
  lifecycle: Lifecycle;
  connection: Connection;
  notices: Notices;
  fullScreen: FullScreen;
  /** The phone's ads, or nothing where there are none. */
  ads(): Promise<Ads | undefined>;
}

interface Lifecycle {
  /** The app leaves the foreground, and comes back to it. */
  on(event: 'pause' | 'resume', listener: () => void): void;
}

interface Connection {
  /** 'none' without a network; whatever else it says counts as one. */
  readonly type: string;
  on(event: 'offline', listener: () => void): void;
}

export interface Notices {
  show(notice: Notice): void;
}

/** A short message and the one thing to answer. */
export interface Notice {
  text: string;
  action: string;
  /** Goes away by itself after a while. */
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
  /** Each of these is told the ad's type. */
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
  /** Only ads made for children. */
  forChildren: 'yes';
}

interface BannerPlace {
  position: 'bottom centre';
  overlap: boolean;
  offsetTopBar: boolean;
  background: string;
}
