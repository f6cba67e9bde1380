import type { Page, Screen, StageSize } from '.';
import type { BrowserPictures } from './pictures';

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
    const preventDrag = (event: Event) => event.preventDefault();
    for (const type of ['contextmenu', 'dragstart']) addEventListener(type, preventDrag);
    addEventListener('touchmove', preventDrag, { passive: false });
  }

  get window() {
    return { width: innerWidth, height: innerHeight, pixelRatio: devicePixelRatio || 1 };
  }

  onResize(listener: () => void): void {
    addEventListener('resize', listener);
  }

  onTap(listener: () => void): void {
    this.pauseOverlay.addEventListener('click', listener);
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
