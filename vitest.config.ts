import { defineConfig } from 'vitest/config';

const MINUTE_MS = 60_000;

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    globalSetup: 'tools/browser.ts',
    // Long enough for a slow computer that is busy.
    testTimeout: 2 * MINUTE_MS,
    hookTimeout: 2 * MINUTE_MS,
    // Tests that play a level take seconds, so only slower ones are reported.
    slowTestThreshold: MINUTE_MS / 6,
  },
});
