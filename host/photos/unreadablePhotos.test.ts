import { readFileSync, rmSync, statSync, symlinkSync, truncateSync, utimesSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { generateThumbnail } from '../caches/derivatives';
import { ask } from '../files/drives';
import { registerFileAvailability } from './fileAvailability';
import { registerUnreadablePhotos } from './unreadablePhotos';

test.each([
  { name: 'as it was is fine', change: () => undefined, problem: null },
  { name: 'that was edited is fine', change: (path: string) => writeFileSync(path, readFileSync(resolve('test/photos/coffee.jpg'))), problem: null },
  { name: 'that was cut off is damaged', change: (path: string) => truncateSync(path, 20_000), problem: 'damaged' },
  {
    name: 'overwritten with something else of the same length is damaged',
    change: (path: string) => writeFileSync(path, Buffer.alloc(readFileSync(path).length, 7)),
    problem: 'damaged',
  },
  ...(process.platform === 'linux'
    ? [
        {
          name: 'that the system can not read is not damaged',
          change: (path: string) => (rmSync(path), symlinkSync('/proc/self/mem', path)),
          problem: 'unreadable',
        },
      ]
    : []),
])('a photo $name', async ({ change, problem }) => {
  const host = createFakeHost();
  registerUnreadablePhotos(host);
  host.openProject.set({ folder: host.folder, file: join(host.folder, 'a.ks') });
  const path = join(host.folder, 'a.jpg');
  writeFileSync(path, readFileSync(resolve('test/photos/astronaut.jpg')));
  await generateThumbnail(host, host.folder, path);
  change(path);
  expect(await host.request('file:find-unreadable', [path, join(host.folder, 'gone.jpg')])).toEqual([problem, 'missing']);
});

test('no photo on a drive that gives no answer is called missing', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const host = createFakeHost();
  registerUnreadablePhotos(host);
  registerFileAvailability(host);
  const photos = [1, 2, 3, 4].map(number => join(host.folder, 'server', `${number}.jpg`));
  for (const photo of photos.slice(1)) void ask(photo, () => new Promise(resolve => onTestFinished(() => resolve(undefined)))).catch(() => undefined);
  vi.advanceTimersByTime(20_000);
  expect([await host.request('file:check-exists', photos), await host.request('file:find-unreadable', photos)]).toEqual([
    photos.map(() => null),
    photos.map(() => 'unreadable'),
  ]);
});

test.runIf(process.platform === 'win32')('a photo on a server that is away is missing', async () => {
  const host = createFakeHost();
  registerUnreadablePhotos(host);
  expect(await host.request('file:find-unreadable', ['\\\\nowhere\\photos\\a.jpg'])).toEqual(['missing']);
});

test('a photo that could not be decoded is looked at again', async () => {
  const host = createFakeHost();
  registerUnreadablePhotos(host);
  const path = join(host.folder, 'a.jpg');
  const photo = readFileSync(resolve('test/photos/astronaut.jpg'));
  writeFileSync(path, Buffer.alloc(photo.length));
  const { atime, mtime } = statSync(path);
  expect(await host.request('file:find-unreadable', [path])).toEqual(['damaged']);
  writeFileSync(path, photo);
  utimesSync(path, atime, mtime);
  expect(await host.request('file:find-unreadable', [path])).toEqual([null]);
});
