import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

// The folders of the pictures, for builds, tools and tests.

const root = new URL('../../', import.meta.url);
/** Pictures cut from the sheets in `art/`. */
export const cutFolder = new URL('.cache/pictures/', root);
const suppliedFolder = new URL('www/images/', root);

/** A picture in `www/images/` replaces the drawn one. */
export const isSupplied = (file: string): boolean => existsSync(new URL(file, suppliedFolder));

export const pictureFile = (file: string): string =>
  fileURLToPath(new URL(file, isSupplied(file) ? suppliedFolder : cutFolder));
