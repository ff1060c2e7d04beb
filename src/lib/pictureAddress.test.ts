import { expect, test } from 'vitest';
import { pictureAddress, pictureFile, storedPicture } from './pictureAddress';

test.each([
  { name: 'a number sign in the folder', stored: 'safe-file:///home/ann/Smith #2/a b.jpg' },
  { name: 'a lone percent sign', stored: 'safe-file:///home/ann/100%.jpg' },
  { name: 'what looks like an escape', stored: 'safe-file:///home/ann/50%25 off.jpg' },
  { name: 'a question mark', stored: 'safe-file:///home/ann/who?.jpg' },
  { name: 'a Windows path', stored: 'safe-file:///C:/Photos/Zoë.jpg' },
])('a picture is found again: $name', ({ stored }) => {
  const page = 'http://kestrolia.localhost/';
  expect(storedPicture(new URL(pictureAddress(stored), page))).toBe(stored);
  const fresh = new URL(pictureAddress(`${stored}?t=1766`), page);
  expect(fresh.search).toBe('?t=1766');
  expect(storedPicture(fresh)).toBe(stored);
});

test('other addresses stay as they are', () => {
  expect(pictureAddress('data:image/png;base64,AA==')).toBe('data:image/png;base64,AA==');
});

test.each([
  { stored: 'safe-file:///home/ann/a.jpg?t=17', file: '/home/ann/a.jpg' },
  { stored: 'safe-file:///C:/Photos/a.jpg', file: 'C:\\Photos\\a.jpg' },
  { stored: 'safe-file://///NAS/Photos/a.jpg?v=3', file: '\\\\NAS\\Photos\\a.jpg' },
  { stored: 'C:\\Photos\\a.jpg', file: 'C:\\Photos\\a.jpg' },
])('the file behind $stored is named as in the library', ({ stored, file }) => {
  expect(pictureFile(stored)).toBe(file);
});
