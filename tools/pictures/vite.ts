import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { cutPictures, writeTable } from './cut.ts';
import { isSupplied, pictureFile } from './files.ts';

const SHEET = /\bart[\\/][^\\/]+\.svg$/;

/** Cuts the pictures when the dev server or a build starts, and serves them as `images/NAME`. */
export function drawnPictures(): Plugin {
  let files: string[];
  async function cut() {
    files = await cutPictures();
    // A test tells if the committed table is out of date, so testing must not renew it.
    if (!process.env.VITEST) writeTable();
  }
  return {
    name: 'drawn-pictures',
    buildStart: cut,
    configureServer({ watcher, ws, config, middlewares }) {
      // Cuts a changed sheet again and reloads the page: one after the other, or an older version might come last.
      let done = Promise.resolve();
      watcher.on('all', (_, file) => {
        if (!SHEET.test(file)) return;
        done = done.then(cut).then(
          () => ws.send({ type: 'full-reload' }),
          (error: Error) => config.logger.error(error.message),
        );
      });
      middlewares.use((request, response, next) => {
        const file = /^\/images\/([^/?]+)/.exec(request.url ?? '')?.[1];
        if (!file || !files?.includes(file)) return next();
        response.setHeader('Content-Type', file.endsWith('.jpg') ? 'image/jpeg' : 'image/png');
        response.end(readFileSync(pictureFile(file)));
      });
    },
    generateBundle() {
      for (const file of files) {
        if (isSupplied(file)) continue;
        this.emitFile({ type: 'asset', fileName: `images/${file}`, source: readFileSync(pictureFile(file)) });
      }
    },
  };
}
