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
  const file = resolve(path);
  const writing = (lastWrites.get(file) ?? Promise.resolve())
    .catch(() => undefined) // the earlier caller was told
    .then(() => replaceFile(file, content))
    .finally(() => {
      if (lastWrites.get(file) === writing) lastWrites.delete(file);
    });
  lastWrites.set(file, writing);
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

async function replaceFile(path: string, content: FileContent): Promise<void> {
  const target = await realpath(path).catch(() => path); // a link stays a link
  const mode = await stat(target).then(old => old.mode, () => undefined);
  if (mode !== undefined) await access(target, constants.W_OK); // a file that the user has protected isn't replaced either
  const temporary = temporaryBeside(target);
  try {
    const file = await open(temporary, 'w', mode ?? 0o666);
    try {
      await writeFile(file, content);
      await file.sync();
    } finally {
      await file.close();
    }
    await renameOver(temporary, target);
  } catch (cause) {
    await rm(temporary, { force: true }).catch(() => undefined); // the first failure is the one to tell
    throw cause;
  }
  await flushFolder(dirname(target));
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
