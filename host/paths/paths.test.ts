import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { cacheUrlToPath, toSafeFileUrl, validateImagePath, validatePdfPath } from './pathGuards';
import { rebaseProjectCacheUrls } from './rebaseCacheUrls';

const quiet = { warn: () => undefined };

test.each([
  { name: 'a plain path literally', value: '/p/IMG%201.jpg', path: '/p/IMG%201.jpg' },
  { name: 'a stored address', value: 'safe-file:///p/Smith #2/100%.jpg', path: '/p/Smith #2/100%.jpg' },
  { name: 'an address that an image element encoded', value: 'safe-file:///p/a%20b.jpg', path: '/p/a b.jpg' },
  { name: 'dots in a path', value: '/p/../q/a.TIF', path: '/q/a.TIF' },
])('takes $name', async ({ value, path }) => {
  expect(await validateImagePath(value, quiet, 'linux')).toEqual({ valid: true, normalizedPath: path });
});

test('takes a name that looks encoded as it is when there is such a file', async () => {
  const { folder } = createFakeHost();
  const photo = join(folder, '50%25 off.jpg');
  writeFileSync(photo, '');
  expect(await validateImagePath(toSafeFileUrl(photo), quiet)).toEqual({ valid: true, normalizedPath: photo });
});

test.skipIf(process.platform === 'win32')('takes such a name as it is also when the drive can not tell whether the file is there', async () => {
  const photo = join(createFakeHost().folder, '50%25 off.jpg');
  symlinkSync(photo, photo); // any question about it fails
  expect(await validateImagePath(toSafeFileUrl(photo), quiet)).toEqual({ valid: true, normalizedPath: photo });
});

test.each([
  { path: 'C:\\Photos\\a.jpg', address: 'safe-file:///C:/Photos/a.jpg' },
  { path: '\\\\NAS\\Photos\\a.jpg', address: 'safe-file://///NAS/Photos/a.jpg' },
])('on Windows $path is found again by its address', async ({ path, address }) => {
  expect(toSafeFileUrl(path, 'win32')).toBe(address);
  for (const given of [address, address.slice('safe-file://'.length), `safe-file://${path}`]) {
    expect(await validateImagePath(given, quiet, 'win32')).toEqual({ valid: true, normalizedPath: path });
  }
});

test.each([
  { check: validateImagePath, value: 42, error: 'Invalid file path provided.' },
  { check: validateImagePath, value: '/p/notes.txt', error: 'File type not allowed: .txt' },
  { check: validateImagePath, value: '/p/id_rsa', error: 'File type not allowed: no extension' },
  { check: validatePdfPath, value: '/p/Book.pdf.exe', error: 'File type not allowed for PDF save: .exe' },
])('refuses $value', async ({ check, value, error }) => {
  expect(await check(value, quiet)).toEqual({ valid: false, error });
});

test('reads a cache address with at most one cache buster', () => {
  const url = toSafeFileUrl('/p/Smith #2/thumbnail_cache/a.webp', 'linux');
  expect(cacheUrlToPath(`${url}?t=17`, 'linux')).toBe('/p/Smith #2/thumbnail_cache/a.webp');
  expect(cacheUrlToPath(`${url}?v=1&t=2`, 'linux')).toBeUndefined();
});

test('a moved project finds the caches beside it, at any depth, and keeps what it can not place', async () => {
  const { folder, folders } = createFakeHost();
  const project = join(folder, 'Smith #2');
  mkdirSync(join(project, 'thumbnail_cache'), { recursive: true });
  writeFileSync(join(project, 'thumbnail_cache', 'here.webp'), '');
  const missing = 'safe-file:///old/thumbnail_cache/missing.webp';
  const elsewhere = ['/old', '/C:/old', '///NAS/old'].map(place => ({ url: `safe-file://${place}/thumbnail_cache/here.webp` }));
  const here = toSafeFileUrl(join(project, 'thumbnail_cache', 'here.webp'));
  const machineCache = toSafeFileUrl(join(folders.userData, 'thumbnail_cache', 'here.webp'));
  const data = {
    images: [{ thumbnailUrl: 'safe-file:///old/thumbnail_cache/here.webp?t=3', previewUrl: missing }],
    spreads: [{ background: { url: machineCache } }],
    elsewhere,
  };

  expect(await rebaseProjectCacheUrls(data, project, folders.userData)).toBe(4);
  expect(data).toEqual({
    images: [{ thumbnailUrl: here, previewUrl: missing }],
    spreads: [{ background: { url: machineCache } }],
    elsewhere: elsewhere.map(() => ({ url: here })),
  });
});
