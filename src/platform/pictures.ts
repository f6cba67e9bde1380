import { isPicture } from '../library/pictures';
import { reach } from '../library/reach';
import type { Drawable } from '../stage/draw';
import { forgetStills } from '../stage/still';
import type { Screen } from '.';

/** How much of an animation frame may go into preparing later screens. */
const FRAME_BUDGET_MS = 8;
/** The time until a picture that can't be decoded is tried again. It doubles each time. */
const RETRY_DELAY_MS = 1000;

/**
 * The game's pictures in a browser. Those of the next screens are decoded early, which would otherwise delay a level by
 * half a second. All others are removed, since phones have too little memory for all of them.
 */
export class BrowserPictures {
  /** All pictures of the current screen are decoded. */
  complete = false;

  private readonly files = new Map<string, Blob>();
  private readonly images = new Map<string, Copy>();
  private readonly coming = new Map<string, Promise<void>>();
  private readonly needs = new Map<string, string[]>();
  /** The pictures of the current screen, and of those that may follow it. */
  private wanted = new Set<string>();
  private asked = 0;

  readonly get = (id: string, width = Number.POSITIVE_INFINITY): Drawable | undefined => {
    const picture = this.images.get(id);
    if (!picture) this.decode(id);
    return picture && chooseCopy(picture, width).image;
  };

  /** Adds a picture's file. If the current screen or a next one needs it, it is decoded at once. */
  add(id: string, file: Blob): void {
    this.files.set(id, file);
    if (this.wanted.has(id)) void this.read(id).then(forgetStills);
  }

  /** Loads a picture that isn't one of the game's files. */
  load(address: string): void {
    const image = new Image();
    image.onload = () => this.images.set(address, { image, width: image.width });
    image.src = address;
  }

  /** Decodes the pictures of a screen, then those of the screens that may follow it, and removes all others. */
  async getReady(shown: Screen, ...next: Screen[]): Promise<void> {
    const now = ++this.asked;
    const needs = [shown, ...next].map((screen) => this.needs.get(JSON.stringify(screen)));
    this.complete = needs[0]?.every(this.has) === true;
    // Removes the others before the screen is painted, since painting needs memory, too.
    if (needs.every((ids) => ids !== undefined)) this.keepOnly(new Set(needs.flat()));
    const wanted = new Set(await this.neededBy(shown));
    if (now !== this.asked) return;
    // For an unexpected screen all others can be removed: nothing is painted until its pictures are ready.
    if (!this.complete) this.keepOnly(wanted);
    await this.decodeAll(wanted);
    if (now !== this.asked) return;
    this.complete = true;

    for (const screen of next) for (const id of await this.neededBy(screen)) wanted.add(id);
    if (now !== this.asked) return;
    this.keepOnly(wanted);
    await this.decodeAll(wanted);
  }

  /** Decodes all pictures again, since phones may empty those of an app in the background. Each stays until it is replaced. */
  async renew(): Promise<void> {
    await Promise.all([...this.images.keys()].map((id) => (this.files.has(id) ? this.read(id) : this.load(id))));
    forgetStills();
  }

  /** Pictures whose file hasn't come yet count as decoded. */
  private readonly has = (id: string) => this.images.has(id) || !this.files.has(id);

  private keepOnly(wanted: Set<string>): void {
    this.wanted = wanted;
    for (const id of this.images.keys()) if (!wanted.has(id)) this.remove(id);
  }

  /** Removes a picture, unless `load` has loaded it. */
  private remove(id: string): void {
    const image = this.images.get(id)?.image;
    if (!image || !('close' in image)) return;
    this.images.delete(id);
    image.close();
  }

  /** Finds the pictures that a screen or level draws. This also compiles its symbols, a few in each animation frame. */
  async neededBy(screen: Screen): Promise<string[]> {
    const key = JSON.stringify(screen);
    const known = this.needs.get(key);
    if (known) return known;
    const pictures: string[] = [];
    let start = performance.now();
    for (const name of reach(screen)) {
      if (isPicture(name)) pictures.push(name);
      if (performance.now() - start < FRAME_BUDGET_MS) continue;
      await new Promise(requestAnimationFrame);
      start = performance.now();
    }
    this.needs.set(key, pictures);
    return pictures;
  }

  private decodeAll = (ids: Set<string>) => Promise.all([...ids].map((id) => this.decode(id)));

  private decode(id: string): Promise<void> | undefined {
    return this.has(id) ? undefined : (this.coming.get(id) ?? this.read(id));
  }

  /** Decodes a picture. If that fails, as on a phone short of memory, it tries again later and repaints the scenery. */
  private read(id: string, delay = RETRY_DELAY_MS): Promise<void> {
    const coming = createImageBitmap(this.files.get(id)!).then(
      (image) => {
        this.remove(id);
        this.images.set(id, { image, width: image.width });
        this.coming.delete(id);
      },
      (error) => {
        console.warn(`The picture ${id} can't be read:`, error);
        setTimeout(() => this.read(id, 2 * delay).then(forgetStills), delay);
      },
    );
    this.coming.set(id, coming);
    return coming;
  }
}

/** A picture, or a smaller copy of it. */
interface Copy {
  image: ImageBitmap | HTMLImageElement | HTMLCanvasElement;
  /** The image's width, which is slower to read from the image. */
  width: number;
  half?: Copy;
}

/** Narrower pictures have no outlines that could be frayed. */
const MIN_HALVED_PX = 16;

/**
 * Chooses a smaller copy of a picture, as in a mipmap. Browsers skip pixels of pictures that they shrink to less than half
 * their width, which frays outlines.
 */
function chooseCopy(picture: Copy, width: number): Copy {
  if (picture.width < 2 * width || picture.width <= MIN_HALVED_PX) return picture;
  return chooseCopy((picture.half ??= halved(picture)), width);
}

function halved({ image }: Copy): Copy {
  const half = document.createElement('canvas');
  half.width = Math.ceil(image.width / 2);
  half.height = Math.ceil(image.height / 2);
  // Keeps the copy off the graphics chip, which phones take away from apps in the background.
  half.getContext('2d', { willReadFrequently: true })!.drawImage(image, 0, 0, half.width, half.height);
  return { image: half, width: half.width };
}
