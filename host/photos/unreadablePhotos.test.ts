import { readFileSync, truncateSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { generateThumbnail } from '../caches/derivatives';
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
