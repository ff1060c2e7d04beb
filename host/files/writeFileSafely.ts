import { createHash } from 'node:crypto';
import { closeSync, constants, fsyncSync, openSync, realpathSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { access, open, realpath, rename, rm, stat, writeFile } from 'node:fs/promises';
import { basename, dirname, join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

/** What comes in pieces is written piece by piece, and the program goes on in between. */
export type FileContent = string | Uint8Array | Iterable<string> | AsyncIterable<Uint8Array>;

const lastWrites = new Map<string, Promise<void>>();

/**
 * Writes a user's file. Whatever happens meanwhile (a crash, a full disk), the path holds either the old content
 * or the new one, whole. Writes to one path follow each other in the order of their calls. The folder must exist.
 */
export function writeFileSafely(path: string, content: FileContent): Promise<void> {
  return writeFilesTogether([{ path, content }]);
}

/** Files that belong together: none takes its place before all are written. */
export function writeFilesTogether(files: readonly { path: string; content: FileContent }[]): Promise<void> {
  const targets = files.map(({ path, content }) => ({ path: resolve(path), content }));
  const writing = Promise.allSettled(targets.map(({ path }) => lastWrites.get(path))) // earlier callers were told
    .then(() => replaceFiles(targets))
    .finally(() => {
      for (const { path } of targets) if (lastWrites.get(path) === writing) lastWrites.delete(path);
    });
  for (const { path } of targets) lastWrites.set(path, writing);
  return writing;
}

/** The same for small files that must be on disk when the call returns. */
export function writeFileSafelySync(path: string, content: string): void {
  const target = existingOr(path);
  const temporary = temporaryBeside(target);
  try {
    const file = openSync(temporary, 'w', 0o600);
    try {
      writeFileSync(file, content);
      fsyncSync(file);
    } finally {
      closeSync(file);
    }
    renameSync(temporary, target);
  } catch (cause) {
    rmSync(temporary, { force: true });
    throw cause;
  }
}

async function replaceFiles(files: readonly { path: string; content: FileContent }[]): Promise<void> {
  const written: { temporary: string; target: string }[] = [];
  try {
    for (const { path, content } of files) written.push(await writeBeside(path, content));
    for (const { temporary, target } of written) await renameOver(temporary, target);
  } catch (cause) {
    for (const { temporary } of written) await removeTemporary(temporary);
    throw cause;
  }
  for (const folder of new Set(written.map(({ target }) => dirname(target)))) await flushFolder(folder);
}

/** Writes what is to take the place of the file at this path. */
async function writeBeside(path: string, content: FileContent): Promise<{ temporary: string; target: string }> {
  const target = await realpath(path).catch(() => path); // a link stays a link
  const old = await stat(target).catch(() => undefined);
  if (old?.isDirectory()) throw Object.assign(new Error('A folder has this name.'), { code: 'EISDIR' });
  if (old) await access(target, constants.W_OK); // a file that the user has protected isn't replaced either
  const temporary = temporaryBeside(target);
  try {
    const file = await open(temporary, 'w', old?.mode ?? 0o666);
    try {
      await writeFile(file, content);
      await file.sync();
    } finally {
      await file.close();
    }
    return { temporary, target };
  } catch (cause) {
    await removeTemporary(temporary);
    throw cause;
  }
}

async function removeTemporary(path: string): Promise<void> {
  await rm(path, { force: true }).catch(() => undefined); // the first failure is the one to tell
}

/** One name for each target, so that what a crash left behind is used up by the next write. */
function temporaryBeside(target: string): string {
  const name = createHash('sha256').update(basename(target)).digest('hex').slice(0, 12);
  return join(dirname(target), `.saving-${name}.tmp`);
}

/** On Windows a virus scanner or a preview may hold the old file for a moment. */
async function renameOver(from: string, to: string): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await rename(from, to);
    } catch (cause) {
      if (process.platform !== 'win32' || attempt === 10) throw cause;
      await wait(attempt * 50);
    }
  }
}

/** Makes the rename itself last. Some systems and network drives can't do it, and the file is whole either way. */
async function flushFolder(folder: string): Promise<void> {
  const handle = await open(folder, 'r').catch(() => undefined);
  await handle?.sync().catch(() => undefined);
  await handle?.close();
}

function existingOr(path: string): string {
  try {
    return realpathSync(path);
  } catch {
    return path;
  }
}
