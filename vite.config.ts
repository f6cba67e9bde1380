import { defineConfig } from 'vite';
import { drawnPictures } from './tools/pictures/vite.ts';

export default defineConfig({
  // The built page works wherever it lies, also inside a phone's app.
  base: './',
  publicDir: 'www',
  plugins: [drawnPictures()],
  build: { chunkSizeWarningLimit: 1000, modulePreload: { polyfill: false } },
});
