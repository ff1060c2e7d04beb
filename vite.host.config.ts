import { createHash } from 'node:crypto';
import { defineConfig } from 'vite';

const unlockCode = process.env.KESTROLIA_UNLOCK_CODE;

/** The host process: plain Node modules, with the packages left where npm put them. `--mode development` makes the development build. */
export default defineConfig(({ mode }) => ({
  define: {
    'import.meta.env.KESTROLIA_BUILD_DATE': JSON.stringify(mode === 'production' ? new Date().toISOString() : ''),
    'import.meta.env.KESTROLIA_SERVICES': JSON.stringify(process.env.KESTROLIA_SERVICES ?? ''),
    'import.meta.env.KESTROLIA_UNLOCK_DIGEST': JSON.stringify(unlockCode ? createHash('sha256').update(unlockCode).digest('hex') : ''),
  },
  build: {
    ssr: true,
    outDir: mode === 'production' ? 'out/host' : 'out/host-dev',
    emptyOutDir: false, // another start of the program may just be about to run what is there
    copyPublicDir: false,
    target: 'node20',
    rollupOptions: { input: { main: 'host/main.ts', heicWorker: 'host/images/heicWorker.mjs' }, output: { entryFileNames: '[name].mjs' } },
  },
}));
