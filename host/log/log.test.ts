import { readFileSync, statSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { createLog, logFilePath } from './log';
import { sanitizeError, sanitizeUrl } from './sanitize';

const home = homedir();

test('a packaged build keeps warnings and errors, without home folder, addresses or queries', () => {
  const folder = createFakeHost().folder;
  const log = createLog({ folder, isPackaged: true, version: '1.2.3' });
  log.info('[Update] nothing new');
  log.warn('[Security] Blocked:', join(home, 'a.txt'), 'for ann.smith@studio.example from https://u:p@x.example/a?token=secret#b');
  log.error('[Renderer]', { message: `lost ${home}/b.jpg`, stack: 'private' });
  const lines = readFileSync(logFilePath(folder), 'utf8').trimEnd().split('\n');
  expect(lines.map(line => line.replace(/^\[\d{4}-\d\d-\d\d \d\d:\d\d:\d\d\.\d{3}\] /, ''))).toEqual([
    `[warn] [Security] Blocked: ${join('~', 'a.txt')} for [e-mail] from https://x.example/a`,
    '[error] [Renderer] lost ~/b.jpg',
  ]);
});

test('a full log becomes the old one', () => {
  const folder = createFakeHost().folder;
  const path = logFilePath(folder);
  const log = createLog({ folder, isPackaged: true, version: '1.2.3' });
  log.warn('first');
  writeFileSync(path, 'x'.repeat(5 * 1024 * 1024));
  createLog({ folder, isPackaged: true, version: '1.2.3' }).warn('second');
  createLog({ folder, isPackaged: true, version: '1.2.3' }).warn('third');
  expect(readFileSync(path, 'utf8')).toMatch(/second\n.*third\n$/);
  expect(statSync(path.replace('.log', '.old.log')).size).toBe(5 * 1024 * 1024);
});

test('errors keep their stack, and other values only their kind', () => {
  const error = new Error(`two\nlines in ${home}`);
  expect(sanitizeError(error)).toMatch(/^Error: two\nlines in ~\n {4}at /);
  delete error.stack;
  expect(sanitizeError(error)).toBe('Error: two\nlines in ~');
  expect(sanitizeError(42)).toBe('Unknown error (number)');
  expect(sanitizeUrl('no address')).toBe('[invalid URL]');
});
