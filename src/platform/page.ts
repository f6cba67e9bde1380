import type { Page, Screen, StageSize } from '.';
import type { BrowserPictures } from './pictures';

/** How long a touch keeps the screen on. Some scenes play for 40 seconds; many phones go dark after 30. */
const SCREEN_ON_MS = 90_000;

const element = (id: string) => document.getElementById(id) as HTMLElement;

/** The page in a browser. Its elements are in `index.html`. */
export class BrowserPage implements Page {
  readonly canvas = element('canvas') as HTMLCanvasElement;
  private readonly container = element('container');
  private readonly area = element('animation_container');
  private readonly pauseOverlay = element('blackpatch');

  /** Canvas pixels for one unit of the stage. */
  scale = { x: 1, y: 1 };

  constructor(readonly pictures: BrowserPictures) {
    const preventDrag = (event: Event) => event.preventDefault();
    // Prevents zooming with a trackpad ('wheel', 'gesturestart'), which toddlers couldn't undo, and going back to the last
    // page with a swipe from the edge ('touchstart') or a mouse's side button ('mouseup').
    for (const type of ['contextmenu', 'dragstart', 'touchstart', 'touchmove', 'wheel', 'gesturestart', 'mouseup'])
      addEventListener(type, preventDrag, { passive: false });
    addEventListener('pointerup', keepScreenOn);
  }

  get window() {
    const { clientWidth: width, clientHeight: height } = this.container;
    return { width, height, pixelRatio: devicePixelRatio || 1 };
  }

  /** Some phones send 'resize' too early or not at all, so the size is observed, too. */
  onResize(listener: () => void): void {
    addEventListener('resize', listener);
    new ResizeObserver(listener).observe(this.container);
  }

  /** Not 'click': since every 'touchstart' is prevented, browsers send none for a finger. */
  onTap(listener: () => void): void {
    this.pauseOverlay.addEventListener('pointerup', listener);
  }

  fit({ width, height, pixels, scale }: StageSize): void {
    Object.assign(this.area.style, { width: `${width}px`, height: `${height}px` });
    Object.assign(this.canvas, pixels);
    this.scale = scale;
  }

  /** Shows the loaded part of the game, from 0 to 1. */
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

  /** Shows a hand over buttons, unless the mouse pointer is hidden. */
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

/** Does nothing in older browsers, and in those that save battery. */
async function keepScreenOn(): Promise<void> {
  const lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
  setTimeout(() => lock?.release(), SCREEN_ON_MS);
}
