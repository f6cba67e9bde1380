import { defineConfig } from 'vitest/config';

/** Long enough for a slow computer that has other work. */
const A_MINUTE = 60_000;

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    globalSetup: 'tools/browser.ts',
    testTimeout: 2 * A_MINUTE,
    hookTimeout: 2 * A_MINUTE,
    // Playing a level takes seconds: only what takes longer is named.
    slowTestThreshold: A_MINUTE / 6,
  },
});
