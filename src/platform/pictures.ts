import { reach } from '../library/reach';
import type { Drawable } from '../stage/draw';

/** A frame may spend so many milliseconds on what shows later. */
const A_LITTLE = 8;

/**
 * The game's pictures in a browser. Those that show soon are decoded ahead, or the first look at a level would take half
 * a second. The others are let go: all of them at once are more than a phone likes to hold.
 */
export class BrowserPictures {
  /** What the shown screen draws is there. */
  complete = false;

  private readonly files = new Map<string, Blob>();
  private readonly images = new Map<string, ImageBitmap | HTMLImageElement>();
  private readonly coming = new Map<string, Promise<void>>();
  private readonly needs = new Map<string, string[]>();
  private asked = 0;

  readonly get = (id: string): Drawable | undefined => {
    const image = this.images.get(id);
    if (!image) this.decode(id);
    return image;
  };

  add(id: string, file: Blob): void {
    this.files.set(id, file);
  }

  /** From anywhere on the web. */
  load(address: string): void {
    const image = new Image();
    image.onload = () => this.images.set(address, image);
    image.src = address;
  }

  /** Decodes what a screen draws, then what those draw that may follow it, and lets go of all else. */
  async getReady(shown: string, ...next: string[]): Promise<void> {
    const now = ++this.asked;
    this.complete = this.needs.get(shown)?.every((id) => this.images.has(id)) === true;
    await this.decodeAll(await this.neededBy(shown));
    if (now !== this.asked) return;
    this.complete = true;

    const wanted = new Set<string>();
    for (const symbol of [shown, ...next]) for (const id of await this.neededBy(symbol)) wanted.add(id);
    if (now !== this.asked) return;
    for (const [id, image] of this.images) {
      if (wanted.has(id) || image instanceof HTMLImageElement) continue;
      this.images.delete(id);
      image.close();
    }
    await this.decodeAll([...wanted]);
  }

  /** Which pictures a screen or level draws. With them all its symbols are worked out, little by little. */
  async neededBy(symbol: string): Promise<string[]> {
    const known = this.needs.get(symbol);
    if (known) return known;
    const pictures: string[] = [];
    let begun = performance.now();
    for (const name of reach(symbol)) {
      if (this.files.has(name)) pictures.push(name);
      if (performance.now() - begun < A_LITTLE) continue;
      await new Promise(requestAnimationFrame);
      begun = performance.now();
    }
    this.needs.set(symbol, pictures);
    return pictures;
  }

  private decodeAll = (ids: string[]) => Promise.all(ids.map((id) => this.decode(id)));

  private decode(id: string): Promise<void> | undefined {
    const file = this.files.get(id);
    if (!file || this.images.has(id) || this.coming.has(id)) return this.coming.get(id);
    const coming = createImageBitmap(file)
      .then((image) => void this.images.set(id, image))
      .catch(() => void this.files.delete(id))
      .finally(() => this.coming.delete(id));
    this.coming.set(id, coming);
    return coming;
  }
}
