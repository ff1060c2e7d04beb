import { expect, test } from 'vitest';
import { asHostWrites, joinPath, pathSteps, splitPath } from './paths';

test.each([
  { path: '/home/anna/Book.pdf', folder: '/home/anna', name: 'Book.pdf' },
  { path: '/home/', folder: '/', name: 'home' },
  { path: '/', folder: '/', name: '' },
  { path: 'Book.pdf', folder: '', name: 'Book.pdf' },
  { path: 'D:\\Smith\\Book.pdf', folder: 'D:\\Smith', name: 'Book.pdf' },
  { path: 'D:\\Smith', folder: 'D:\\', name: 'Smith' },
  { path: 'D:\\', folder: 'D:\\', name: '' },
])('"$path" is "$name" in "$folder"', ({ path, folder, name }) => {
  expect(splitPath(path)).toEqual({ folder, name });
  if (folder && name) expect(joinPath(folder, name)).toBe(path.replace(/\/$/, ''));
});

test.each([
  { path: '/home/anna', names: ['/', 'home', 'anna'] },
  { path: 'D:\\Smith', names: ['D:\\', 'Smith'] },
  { path: '\\\\studio\\photos\\2025', names: ['\\\\studio\\photos', '2025'] },
])('the steps to "$path"', ({ path, names }) => {
  const steps = pathSteps(path);
  expect(steps.map(step => step.name)).toEqual(names);
  expect(steps.at(-1)?.path).toBe(path);
});

test.each([
  { typed: 'D:/Smith/Book.pdf', path: 'D:\\Smith\\Book.pdf' },
  { typed: 'D:', path: 'D:\\' },
  { typed: '/home/anna/Smith\\Jones', path: '/home/anna/Smith\\Jones' },
])('typed as "$typed"', ({ typed, path }) => {
  expect(asHostWrites(typed)).toBe(path);
});
