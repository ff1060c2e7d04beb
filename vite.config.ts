import tailwind from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { findBrowser } from './scripts/browser.mjs';

const quietBrowser = ['--disable-gpu', '--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update', '--disable-sync'];

/** The pages, and all tests: plain ones in Node, components in the browser, journeys through the whole program. */
export default defineConfig({
  plugins: [react(), tailwind()],
  worker: { format: 'es' },
  build: { outDir: 'out/pages', emptyOutDir: true, target: 'chrome130', chunkSizeWarningLimit: 2000 },
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'plain', include: ['{src,host,scripts}/**/*.test.ts'], exclude: ['**/*.browser.test.*'], environment: 'node' },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: ['src/**/*.browser.test.tsx'],
          setupFiles: ['./test/page-setup.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: { executablePath: findBrowser() ?? 'chromium', args: quietBrowser } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        extends: true,
        test: { name: 'journeys', include: ['test/**/*.journey.ts'], environment: 'node', testTimeout: 120_000, hookTimeout: 120_000, fileParallelism: false },
      },
    ],
  },
});
