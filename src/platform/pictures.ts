import { reach } from '../library/reach';
import type { Drawable } from '../stage/draw';
import { forgetStills } from '../stage/still';
import type { Screen } from '.';

/** A frame may spend so many milliseconds on what shows later. */
const A_LITTLE = 8;
/** Milliseconds until a picture that can't be read is tried again. Each further time it takes twice as long. */
const AGAIN = 1000;

/**
 * The game's pictures in a browser. Those that show soon are decoded ahead, or the first look at a level would take half
 * a second. The others are let go: all of them at once are more than a phone likes to hold.
 */
export class BrowserPictures {
  /** What the shown screen draws is there. */
  complete = false;

  private readonly files = new Map<string, Blob>();
  private readonly images = new Map<string, Copy>();
  private readonly coming = new Map<string, Promise<void>>();
  private readonly needs = new Map<string, string[]>();
  private asked = 0;

  readonly get = (id: string, width = Number.POSITIVE_INFINITY): Drawable | undefined => {
    const picture = this.images.get(id);
    if (!picture) this.decode(id);
    return picture && smooth(picture, width).image;
  };

  add(id: string, file: Blob): void {
    this.files.set(id, file);
  }

  /** From anywhere on the web. */
  load(address: string): void {
    const image = new Image();
    image.onload = () => this.images.set(address, { image, width: image.width });
    image.src = address;
  }

  /** Decodes what a screen draws, then what those draw that may follow it, and lets go of all else. */
  async getReady(shown: Screen, ...next: Screen[]): Promise<void> {
    const now = ++this.asked;
    const needs = [shown, ...next].map((screen) => this.needs.get(JSON.stringify(screen)));
    this.complete = needs[0]?.every(this.has) === true;
    // Room is made before the screen is painted, since painting takes memory too.
    if (needs.every((ids) => ids !== undefined)) this.keepOnly(new Set(needs.flat()));
    const wanted = new Set(await this.neededBy(shown));
    if (now !== this.asked) return;
    // Nothing is painted until a screen that nobody expected is there, so it can take the place of all else.
    if (!this.complete) this.keepOnly(wanted);
    await this.decodeAll(wanted);
    if (now !== this.asked) return;
    this.complete = true;

    for (const screen of next) for (const id of await this.neededBy(screen)) wanted.add(id);
    if (now !== this.asked) return;
    this.keepOnly(wanted);
    await this.decodeAll(wanted);
  }

  /** A phone may empty the pictures of a game that it has in the background. Each stays until its successor is there. */
  async renew(): Promise<void> {
    await Promise.all([...this.images.keys()].map((id) => (this.files.has(id) ? this.read(id) : this.load(id))));
    forgetStills();
  }

  /** What never arrived is not waited for. */
  private readonly has = (id: string) => this.images.has(id) || !this.files.has(id);

  private keepOnly(wanted: Set<string>): void {
    for (const id of this.images.keys()) if (!wanted.has(id)) this.letGo(id);
  }

  /** Those from the web stay. */
  private letGo(id: string): void {
    const image = this.images.get(id)?.image;
    if (!image || !('close' in image)) return;
    this.images.delete(id);
    image.close();
  }

  /** Which pictures a screen or level draws. With them all its symbols are worked out, little by little. */
  async neededBy(screen: Screen): Promise<string[]> {
    const key = JSON.stringify(screen);
    const known = this.needs.get(key);
    if (known) return known;
    const pictures: string[] = [];
    let begun = performance.now();
    for (const name of reach(screen)) {
      if (this.files.has(name)) pictures.push(name);
      if (performance.now() - begun < A_LITTLE) continue;
      await new Promise(requestAnimationFrame);
      begun = performance.now();
    }
    this.needs.set(key, pictures);
    return pictures;
  }

  private decodeAll = (ids: Set<string>) => Promise.all([...ids].map((id) => this.decode(id)));

  private decode(id: string): Promise<void> | undefined {
    return this.has(id) ? undefined : (this.coming.get(id) ?? this.read(id));
  }

  /** A phone that is short of memory may read it later. Nobody waits for that, but scenery is painted anew then. */
  private read(id: string, again = AGAIN): Promise<void> {
    const coming = createImageBitmap(this.files.get(id)!).then(
      (image) => {
        this.letGo(id);
        this.images.set(id, { image, width: image.width });
        this.coming.delete(id);
      },
      (error) => {
        console.warn(`The picture ${id} can't be read:`, error);
        setTimeout(() => this.read(id, 2 * again).then(forgetStills), again);
      },
    );
    this.coming.set(id, coming);
    return coming;
  }
}

/** A picture, or a smaller copy of it. */
interface Copy {
  image: ImageBitmap | HTMLImageElement | HTMLCanvasElement;
  /** To ask the image itself takes a browser longer. */
  width: number;
  half?: Copy;
}

/** No outline is left in a picture this narrow. */
const TINY = 16;

/**
 * Browsers skip pixels of a picture that they shrink to less than half its width, which frays its outlines. A copy half
 * as large then takes its place, or one half as large as that.
 */
function smooth(picture: Copy, width: number): Copy {
  if (picture.width < 2 * width || picture.width <= TINY) return picture;
  return smooth((picture.half ??= halved(picture)), width);
}

function halved({ image }: Copy): Copy {
  const half = document.createElement('canvas');
  half.width = Math.ceil(image.width / 2);
  half.height = Math.ceil(image.height / 2);
  // What is read often stays off the graphics chip, which a phone takes away from a game in the background.
  half.getContext('2d', { willReadFrequently: true })!.drawImage(image, 0, 0, half.width, half.height);
  return { image: half, width: half.width };
}
