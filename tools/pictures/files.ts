import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

// Where pictures lie on a computer that builds the game or runs it without a browser.

const root = new URL('../../', import.meta.url);
/** Cut from the sheets in `art/`. */
export const cutFolder = new URL('.cache/pictures/', root);
const suppliedFolder = new URL('www/images/', root);

/** A picture that somebody put into `www/images/` wins over the drawn one. */
export const isSupplied = (file: string): boolean => existsSync(new URL(file, suppliedFolder));

export const pictureFile = (file: string): string =>
  fileURLToPath(new URL(file, isSupplied(file) ? suppliedFolder : cutFolder));
