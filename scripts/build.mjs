// Brings the built program in out/ up to date: the pages, the host as users get it, and the host for tests and development.
import { mkdtempSync, readdirSync, rmdirSync, rmSync, statSync, symlinkSync, unlinkSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureWritable, stop } from './packages.mjs';
import { inTurn } from './turns.mjs';

const root = join(import.meta.dirname, '..');
/** A slow machine would else be told which part of the build took how long. */
const quiet = { rollupOptions: { checks: { pluginTimings: false } } };
const dayMs = 24 * 60 * 60 * 1000;

/** `built` is there only after a build that went to its end, and as old as its beginning: what changes meanwhile is built the next time. */
const parts = {
  pages: { built: 'out/pages.built', config: 'vite.config.ts', mode: 'production', sources: ['src', 'public', 'index.html'] },
  host: { built: 'out/host.built', config: 'vite.host.config.ts', mode: 'production', sources: ['src', 'host', 'scripts', 'package.json'] },
  developmentHost: { built: 'out/host-dev.built', config: 'vite.host.config.ts', mode: 'development', sources: ['src', 'host', 'scripts', 'package.json'] },
};

if (process.argv[1] === import.meta.filename) await buildWhatChanged(...Object.keys(parts));

export async function buildWhatChanged(...names) {
  if (staleParts(names).length > 0) await inTurn(() => build(staleParts(names)));
}

function staleParts(names) {
  return names.map(name => parts[name]).filter(part => process.env.KESTROLIA_UNLOCK_CODE || process.env.KESTROLIA_SERVICES || isStale(part));
}

async function build(stale) {
  if (stale.length === 0) return; // another start has built them meanwhile
  ensureWritable('node_modules', 'out');
  const vite = await import('vite');
  await withPlainPath(async (path, options) => {
    for (const { built, config, mode } of stale) {
      const [stamp, start] = [join(root, built), new Date()];
      rmSync(stamp, { force: true });
      process.env.NODE_ENV = mode; // which React is built in; a test runner would have set its own
      await vite.build({ root: path, configFile: join(path, config), mode, logLevel: 'warn', build: quiet, ...options });
      writeFileSync(stamp, '');
      utimesSync(stamp, start, start);
    }
  });
  removeOldAssets();
}

/** For Vite a file's path ends at "#" or "?". In a folder with such a name it finds the program through a link. */
async function withPlainPath(work) {
  if (!/[#?]/.test(root)) return work(root);
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-build-'));
  const link = join(folder, 'program');
  try {
    symlinkSync(root, link, 'junction'); // the kind that Windows lets everybody make, but not to a network drive
  } catch {
    rmdirSync(folder);
    stop(`The program can't be built in "${root}". Please move it to a folder without "#" in its path.`);
  }
  try {
    await work(link, { resolve: { preserveSymlinks: true } });
  } finally {
    unlinkSync(link);
    rmdirSync(folder);
  }
}

function isStale({ built, config, sources }) {
  const builtAt = changedAt(built);
  return [config, 'package-lock.json', ...sources].some(source => changedAt(source) > builtAt || filesIn(source).some(file => changedAt(file) > builtAt));
}

function filesIn(folder) {
  try {
    return readdirSync(join(root, folder), { recursive: true }).map(name => join(folder, name));
  } catch {
    return []; // a file, or not there
  }
}

function changedAt(path) {
  return statSync(join(root, path), { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

/** A build leaves the files of earlier ones, since a program that runs meanwhile may still load them. */
function removeOldAssets() {
  for (const file of filesIn('out/pages/assets')) if (Date.now() - changedAt(file) > dayMs) rmSync(join(root, file));
}
