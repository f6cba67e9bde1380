import { defineConfig } from 'vitest/config';

/** Long enough for a slow computer that has other work, and for installing a browser. */
const A_MINUTE = 60_000;

export default defineConfig({
  test: { include: ['tests/**/*.test.ts'], testTimeout: 2 * A_MINUTE, hookTimeout: 10 * A_MINUTE },
});
