import { join, resolve } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { colourProfileName, tryReadICCProfileHeader } from './colourProfileName';
import { registerImageInformation } from './imageInformation';

test('a photo tells its upright size, profile, rating and capture time', async () => {
  const host = createFakeHost();
  registerImageInformation(host);
  const path = join(host.folder, 'a.jpg');
  const xmp =
    '<x:xmpmeta xmlns:x="adobe:ns:meta/"><rdf:RDF xmlns:rdf="r"><rdf:Description xmlns:xmp="http://ns.adobe.com/xap/1.0/" xmp:Rating="3"/></rdf:RDF></x:xmpmeta>';
  await sharp({ create: { width: 40, height: 30, channels: 3, background: 'red' } })
    .withMetadata({ orientation: 6 })
    .withExifMerge({ IFD2: { DateTimeOriginal: '2024:05:06 07:08:09' } })
    .withIccProfile(resolve('build/AdobeRGB1998.icc'))
    .withXmp(xmp)
    .toFile(path);
  const answer = await host.request('image:get-exif-data', `safe-file://${path}`);
  expect(answer).toMatchObject({
    success: true,
    exifData: {
      dimensions: { width: 30, height: 40 },
      colorProfile: 'Compatible with Adobe RGB (1998)',
      rating: 3,
      captureTime: new Date(2024, 4, 6, 7, 8, 9).toLocaleString(undefined, { dateStyle: 'medium', timeStyle: 'short' }),
      raw: { icc: { ColorSpaceData: 'RGB 8-bit', FormattedDateTime: expect.any(String) } },
    },
  });
  expect(await host.request('image:get-exif-data', join(host.folder, 'gone.jpg'))).toEqual({
    success: false,
    error: 'The file or its folder can no longer be found.',
  });
  expect(await host.request('image:get-exif-data', 'a.txt')).toEqual({ success: false, error: 'File type not allowed: .txt' });
});

test('transparency is no colour', async () => {
  const host = createFakeHost();
  registerImageInformation(host);
  const path = join(host.folder, 'a.png');
  await sharp({ create: { width: 4, height: 3, channels: 4, background: 'red' } })
    .toColourspace('rgb16')
    .toFile(path);
  const answer = await host.request('image:get-exif-data', path);
  expect(answer).toMatchObject({ exifData: { raw: { icc: { ColorSpaceData: 'RGB 16-bit' } } } });
});

function profile(text: string, length = 2000): Buffer {
  const bytes = Buffer.alloc(length);
  bytes.write('acsp', 36);
  bytes.write(text, 200);
  return bytes;
}

test.each([
  { name: 'its own name', tags: { ProfileDescription: 'My Monitor', Model: 'X' }, expected: 'My Monitor' },
  { name: 'its maker', tags: { DeviceMfgDesc: 'Epson' }, expected: 'Epson Profile' },
  { name: 'its id', tags: { ProfileID: 'x Pro Photo y' }, expected: 'ProPhoto RGB' },
  { name: 'the camera', tags: { Model: 'Canon EOS R5' }, expected: 'Canon Canon EOS R5 Default' },
  { name: 'its class', tags: { ProfileClass: 'Monitor Class' }, expected: 'Monitor ICC Profile' },
  { name: 'a known name in its bytes', icc: profile('Display P3 or sRGB'), expected: 'Display P3 or sRGB' },
  { name: 'its size', icc: Buffer.alloc(150_000), expected: 'Medium ICC Profile (146KB)' },
  { name: 'the EXIF colour space when it is empty', icc: Buffer.alloc(0), tags: { ColorSpace: 2 }, expected: 'Adobe RGB' },
  { name: 'the colour space of the pixels', space: 'b-w' as const, expected: 'b-w' },
  { name: 'the default', expected: 'sRGB (default)' },
])('a colour profile is called by $name', ({ tags = {}, icc, space, expected }) => {
  expect(colourProfileName(tags, {}, { ...(icc && { icc }), ...(space && { space }) } as Parameters<typeof colourProfileName>[2])).toBe(expected);
});

test('bytes that are no profile have no name, and a profile without a known one is called by its size', () => {
  expect(tryReadICCProfileHeader(Buffer.alloc(2000))).toBeNull();
  expect(tryReadICCProfileHeader(profile('nothing'))).toEqual({ profileName: 'ICC Profile (2KB)', size: 2000 });
});
