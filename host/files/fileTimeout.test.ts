import { expect, test } from 'vitest';
import { askDrive, withFileTimeout } from './fileTimeout';

test('a drive that is away is asked once, until it answers', async () => {
  let asked = 0;
  let answer = (): void => undefined;
  const ask = (path: string) => askDrive(path, () => new Promise<void>(resolve => (asked++, (answer = resolve))), 10);
  await expect(ask('/Volumes/Archive/2026/Smith/a.jpg')).rejects.toThrow('too long');
  await expect(ask('/Volumes/Archive/2026/Jones/b.jpg')).rejects.toThrow('too long');
  expect(asked).toBe(1);
  answer();
  await new Promise(resolve => setTimeout(resolve));
  void ask('/Volumes/Archive/2026/Jones/b.jpg').catch(() => undefined);
  expect(asked).toBe(2);
});

test('the time for which the computer sleeps counts for no file', async () => {
  const reading = withFileTimeout(new Promise(resolve => setTimeout(() => resolve('a photo'), 620)), '/photos/a.jpg', 600);
  await new Promise(resolve => setTimeout(resolve));
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 610); // nothing goes on, as in a sleep
  expect(await reading).toBe('a photo');
});

test.each([
  { cloud: 'C:\\Users\\ann\\OneDrive\\', own: 'C:\\Users\\ann\\Pictures\\b.jpg' },
  { cloud: '/Users/ann/Library/Mobile Documents/com~apple~CloudDocs/', own: '/Users/ann/Library/Application Support/Kestrolia/thumbnails/b.webp' },
])("the system's own disk goes on answering beside a cloud folder that is away: $cloud", async ({ cloud, own }) => {
  const never = new Promise<void>(() => undefined);
  await expect(askDrive(`${cloud}a.jpg`, () => never, 10)).rejects.toThrow('too long');
  await expect(askDrive(`${cloud}b.jpg`, async () => 'there')).rejects.toThrow('too long');
  expect(await askDrive(own, async () => 'there')).toBe('there');
});
