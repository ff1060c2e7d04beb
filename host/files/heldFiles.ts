import { renameSync } from 'node:fs';
import { open, rename } from 'node:fs/promises';
import { setTimeout as wait } from 'node:timers/promises';
import { errorCode } from '../../src/lib/errors';
import { ask } from './drives';

const attempts = 10;

/**
 * Puts a new file in the place of an old one. On Windows other programs may hold either: virus scanners and previews for a
 * moment, which is waited for; a viewer until the user closes it, and then this fails with the code EBUSY.
 */
export async function renameOver(from: string, to: string, { platform = process.platform, move = rename } = {}): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await move(from, to);
    } catch (cause) {
      await wait(pauseAfter(cause, attempt, platform));
    }
  }
}

/** The same while everything else waits. */
export function renameOverSync(from: string, to: string, { platform = process.platform, move = renameSync } = {}): void {
  for (let attempt = 1; ; attempt++) {
    try {
      return move(from, to);
    } catch (cause) {
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, pauseAfter(cause, attempt, platform));
    }
  }
}

/** Milliseconds until the next try. Fails when there is no use in one. */
function pauseAfter(cause: unknown, attempt: number, platform: NodeJS.Platform): number {
  if (platform !== 'win32') throw cause;
  if (attempt < attempts) return attempt * 50;
  // Windows calls it a missing permission, but whoever could write the new file beside the old one has that
  if (['EPERM', 'EACCES'].includes(errorCode(cause) ?? '')) throw Object.assign(new Error('Another program holds the file.', { cause }), { code: 'EBUSY' });
  throw cause;
}

/** Whether another program has the file open and lets nobody write to it, as some viewers do on Windows. */
export function isHeld(path: string): Promise<boolean> {
  const tryOpening = (): Promise<void> => open(path, 'r+').then(file => file.close());
  return ask(path, tryOpening).then(
    () => false,
    (cause: unknown) => errorCode(cause) === 'EBUSY',
  );
}
