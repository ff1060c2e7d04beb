import tailwind from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { findBrowser } from './scripts/browser.mjs';
import { templateTables } from './scripts/catalogue/templateTables.mjs';

const quietBrowser = ['--disable-gpu', '--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update', '--disable-sync'];

/** These have a process of their own: they put others in the place of modules (`vi.mock`), or leave open windows with timers behind. */
const apart = [
  'src/lib/templates/pageTemplates.test.ts',
  'src/screens/projectWindow.test.ts',
  'host/export/export.test.ts',
  'host/photos/photoImport.test.ts',
  'host/photos/replacedPhotos.test.ts',
  'host/projects/unsavedWork.test.ts',
];

/** The pages, and all tests: plain ones in Node, components in the browser, journeys through the whole program. */
export default defineConfig({
  plugins: [react(), tailwind(), templateTables()],
  worker: { format: 'es' },
  // imported by a worker or by tests alone, where the development server would find them late and reload the page
  optimizeDeps: {
    include: [
      'react-dom/client',
      '@tiptap/react',
      '@tiptap/starter-kit',
      '@cantoo/pdf-lib',
      '@cantoo/fontkit',
      ...['core', 'converter', 'backend-webgl', 'backend-wasm'].map(name => `@tensorflow/tfjs-${name}`),
    ],
  },
  build: { outDir: 'out/pages', emptyOutDir: false, target: 'chrome130', chunkSizeWarningLimit: 2000 },
  test: {
    retry: process.env.CI ? 1 : 0, // a busy machine may delay a browser once; what is broken fails twice
    browser: { connectTimeout: 300_000 }, // read here alone, not in the project "page"; the plain tests may keep a small machine busy
    projects: [
      {
        extends: true,
        // one process loads the layout tables once for many files
        test: {
          name: 'plain',
          include: ['{src,host,scripts}/**/*.test.ts'],
          exclude: ['**/*.browser.test.*', ...apart],
          environment: 'node',
          testTimeout: 30_000,
          isolate: false,
          setupFiles: ['./test/plain-setup.ts'],
        },
      },
      {
        extends: true,
        test: { name: 'plain, apart', include: apart, environment: 'node', testTimeout: 30_000, setupFiles: ['./test/plain-setup.ts'] },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: ['src/**/*.browser.test.tsx'],
          setupFiles: ['./test/page-setup.ts'],
          expect: { poll: { timeout: 10_000 } },
          testTimeout: 120_000, // on a busy machine finding faces takes longer than half a minute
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
        test: {
          name: 'journeys',
          include: ['test/**/*.journey.ts'],
          environment: 'node',
          globalSetup: './test/journeySetup.ts',
          testTimeout: 300_000, // a busy machine takes its time
          hookTimeout: 60_000,
          expect: { poll: { timeout: 30_000 } },
          maxWorkers: process.platform === 'linux' ? 4 : 1, // elsewhere they share the user's screen, and take the focus from each other
          sequence: { groupOrder: 1 }, // after the others, with the machine to themselves
        },
      },
    ],
  },
});
