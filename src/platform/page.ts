import type { Page, Screen, StageSize } from '.';
import type { BrowserPictures } from './pictures';

/** Milliseconds that a touch keeps the screen on. A child watches for up to 40 seconds; many phones go dark after 30. */
const WATCHED = 90_000;

const element = (id: string) => document.getElementById(id) as HTMLElement;

/** The browser's page; its elements stand in `index.html`. */
export class BrowserPage implements Page {
  readonly canvas = element('canvas') as HTMLCanvasElement;
  private readonly container = element('container');
  private readonly area = element('animation_container');
  private readonly pauseOverlay = element('blackpatch');

  /** Pixels of the canvas to a unit of the stage. */
  scale = { x: 1, y: 1 };

  constructor(readonly pictures: BrowserPictures) {
    const prevent = (event: Event) => event.preventDefault();
    // Two fingers on a trackpad zoom by 'wheel' or 'gesturestart', and nobody small would find the way back.
    // A finger from the edge ('touchstart') or a mouse's side button ('mouseup') would lead to the page before.
    for (const type of ['contextmenu', 'dragstart', 'touchstart', 'touchmove', 'wheel', 'gesturestart', 'mouseup'])
      addEventListener(type, prevent, { passive: false });
    addEventListener('pointerup', keepScreenOn);
  }

  get window() {
    const { clientWidth: width, clientHeight: height } = this.container;
    return { width, height, pixelRatio: devicePixelRatio || 1 };
  }

  /** Some phones that are turned tell it before or after the page has its new size, or not at all. */
  onResize(listener: () => void): void {
    addEventListener('resize', listener);
    new ResizeObserver(listener).observe(this.container);
  }

  /** A small finger slips, and then there is no click. */
  onTap(listener: () => void): void {
    this.pauseOverlay.addEventListener('pointerup', listener);
  }

  fit({ width, height, pixels, scale }: StageSize): void {
    Object.assign(this.area.style, { width: `${width}px`, height: `${height}px` });
    Object.assign(this.canvas, pixels);
    this.scale = scale;
  }

  /** Says how much of the game is loaded, from 0 to 1. */
  readonly handleProgress = (part: number): void => {
    element('progress_count').textContent = `${Math.floor(part * 100)}%`;
  };

  set phase(phase: Page['phase']) {
    this.container.className = phase;
  }

  set portraitHint(shown: boolean) {
    element('portraitHint').hidden = !shown;
  }

  set blackpatch(shown: boolean) {
    this.pauseOverlay.hidden = !shown;
  }

  set cursor(cursor: Page['cursor']) {
    document.documentElement.style.cursor = cursor;
  }

  /** A hand points at buttons, unless the game has a hand of its own there. */
  set overButton(over: boolean) {
    this.canvas.style.cursor = over && document.documentElement.style.cursor !== 'none' ? 'pointer' : '';
  }

  getReady(shown: Screen, ...next: Screen[]): void {
    void this.pictures.getReady(shown, ...next);
  }

  loadPicture(address: string): void {
    this.pictures.load(address);
  }
}

/** Older browsers can't, and one that saves its battery won't. */
async function keepScreenOn(): Promise<void> {
  const lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
  setTimeout(() => lock?.release(), WATCHED);
}
