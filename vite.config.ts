import { defineConfig } from 'vite';
import { drawnPictures } from './tools/pictures/vite.ts';

export default defineConfig({
  // Relative addresses, so that the built page works in any folder, and inside a phone's app.
  base: './',
  publicDir: 'www',
  plugins: [drawnPictures()],
  // The game runs in browsers of 2020. `src/tsconfig.json` and a test check that the code keeps to it.
  build: {
    target: ['chrome87', 'safari14'],
    license: { fileName: 'licenses.md' },
    modulePreload: { polyfill: false },
    // Otherwise each build that cuts pictures reports how long that took.
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
