import { defineConfig } from 'vite';
import { drawnPictures } from './tools/pictures/vite.ts';

export default defineConfig({
  // The built page works wherever it lies, also inside a phone's app.
  base: './',
  publicDir: 'www',
  plugins: [drawnPictures()],
  // A phone's web view of 2020 starts it; `src/tsconfig.json` and a test hold the code to that, too.
  build: {
    target: ['chrome87', 'safari14'],
    modulePreload: { polyfill: false },
    // Else every build that cuts pictures reports how long that took.
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
