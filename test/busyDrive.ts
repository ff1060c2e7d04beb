import { join } from 'node:path';
import { onTestFinished, vi } from 'vitest';
import { ask } from '../host/files/drives';

/** Until the test ends, the drive of this folder is busy with photos that others ask for. No time passes meanwhile, so it isn't silent. */
export function keepDriveBusy(folder: string): void {
  vi.useFakeTimers();
  let answer = (): void => undefined;
  const answered = new Promise<void>(resolve => (answer = resolve));
  const photos = Array.from({ length: 40 }, (_, photo) => ask(join(folder, `${photo}.jpg`), () => answered));
  onTestFinished(async () => {
    answer();
    await Promise.all(photos);
    vi.useRealTimers();
  });
}
