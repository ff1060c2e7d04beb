import { defineConfig } from 'vite';

/** The host process: plain Node modules, with the packages left where npm put them. */
export default defineConfig({
  build: {
    ssr: true,
    outDir: 'out/host',
    emptyOutDir: true,
    target: 'node20',
    rollupOptions: { input: { main: 'host/main.ts' }, output: { entryFileNames: '[name].mjs' } },
  },
});
