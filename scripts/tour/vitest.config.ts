import { defineConfig } from 'vitest/config';

/** Takes the tour's pictures anew: `npx vitest run --config scripts/tour/vitest.config.ts` */
export default defineConfig({
  test: {
    include: ['scripts/tour/takePictures.ts'],
    globalSetup: './test/journeySetup.ts',
    testTimeout: 600_000,
    hookTimeout: 60_000,
  },
});
