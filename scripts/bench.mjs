// npm run bench: runs the programs of bench/, all or those whose name contains an argument, each in a process like the host's.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { cpus, release, totalmem } from 'node:os';
import { join } from 'node:path';
import { hostEnvironment } from './hostEnvironment.mjs';
import { ensurePackages } from './packages.mjs';

ensurePackages();
const root = join(import.meta.dirname, '..');
const wanted = process.argv.slice(2);
const names = readdirSync(join(root, 'bench'))
  .filter(file => file.endsWith('.bench.ts'))
  .map(file => file.slice(0, -'.ts'.length))
  .filter(name => wanted.length === 0 || wanted.some(part => name.includes(part)));
const input = Object.fromEntries(names.map(name => [name, join(root, 'bench', `${name}.ts`)]));

const { build } = await import('vite');
await build({
  root,
  configFile: false,
  logLevel: 'warn',
  build: { ssr: true, outDir: 'out/bench', target: 'node20', minify: false, rollupOptions: { input, output: { entryFileNames: '[name].mjs' } } },
});

console.log(
  `${cpus().length} x ${cpus()[0]?.model.trim()}, ${Math.round(totalmem() / 2 ** 30)} GB, ${process.platform} ${release()}, Node ${process.versions.node}`,
);
const failed = names.filter(name => {
  console.log(`\n${name}`);
  const env = { ...process.env, ...hostEnvironment };
  return spawnSync(process.execPath, [join(root, 'out/bench', `${name}.mjs`)], { cwd: root, stdio: 'inherit', env }).status !== 0;
});
if (failed.length > 0) {
  console.log(`\nFailed: ${failed.join(', ')}`);
  process.exit(1);
}
