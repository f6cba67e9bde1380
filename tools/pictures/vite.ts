import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { cutPictures, writeTable } from './cut.ts';
import { isSupplied, pictureFile } from './files.ts';

/** Cuts the pictures when the dev server or a build starts and gives them to the page as `images/NAME`. */
export function drawnPictures(): Plugin {
  let files: string[];
  return {
    name: 'drawn-pictures',
    async buildStart() {
      // A test tells if the committed table is out of date, so testing must not renew it.
      if (!process.env.VITEST) writeTable();
      files = await cutPictures();
    },
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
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
