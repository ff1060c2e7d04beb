import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { findProfile } from './confinedBrowser';

test('who changes to a confined browser and back keeps what pages stored', () => {
  const { folders } = createFakeHost();
  const first = findProfile(folders, false);
  mkdirSync(join(first, 'Default'), { recursive: true });
  const confined = findProfile(folders, true);
  expect(confined).toBe(join(folders.home, 'snap/chromium/common/Kestrolia')); // the only place where it may write
  expect(existsSync(join(confined, 'Default'))).toBe(true);
  expect(findProfile(folders, false)).toBe(first);
  expect(existsSync(join(first, 'Default'))).toBe(true);
});
