import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { createPreferences } from './preferences';

function openWith(text?: string) {
  const { folder, log } = createFakeHost();
  const userData = join(folder, 'other');
  mkdirSync(userData);
  if (text !== undefined) writeFileSync(join(userData, 'user-preferences.json'), text);
  const onDisk = (): unknown => JSON.parse(readFileSync(join(userData, 'user-preferences.json'), 'utf8'));
  return { userData, preferences: createPreferences(userData, log), onDisk };
}

test('a first start writes the defaults, and each change is on disk at once', () => {
  const { preferences, onDisk } = openWith();
  expect(onDisk()).toMatchObject({ recentProjects: [], nonDestructiveEditing: true });
  preferences.set('returnFolderPath', '/returns');
  expect(onDisk()).toMatchObject({ returnFolderPath: '/returns' });
});

test.each(['{"recentProjects": [', '[]', ''])('damaged preferences (%s) are set aside and start anew', text => {
  const { userData, preferences } = openWith(text);
  expect(preferences.get('externalEditors')).toEqual([null, null, null]);
  const aside = readdirSync(userData).find(name => name.includes('damaged')) ?? '';
  expect(readFileSync(join(userData, aside), 'utf8')).toBe(text);
});

test('a damaged value takes its default, and the others stay', () => {
  const { preferences } = openWith(
    JSON.stringify({ recentProjects: [null], proofToProjectMapping: 4, lastProjectParentPath: ['/'], returnFolderPath: '/returns' }),
  );
  expect(['recentProjects', 'proofToProjectMapping', 'lastProjectParentPath', 'returnFolderPath'].map(key => preferences.get(key as 'recentProjects'))).toEqual(
    [[], {}, null, '/returns'],
  );
});

test.each([
  { name: 'moves into the first slot', editors: [null, null, null], expected: ['/ps', null, null], legacy: null },
  { name: 'stays beside editors that are set', editors: [null, '/gimp', null], expected: [null, '/gimp', null], legacy: '/ps' },
])('the single editor of older versions $name', ({ editors, expected, legacy }) => {
  const { preferences } = openWith(JSON.stringify({ photoshopPath: '/ps', externalEditors: editors }));
  expect(preferences.get('externalEditors')).toEqual(expected);
  expect(preferences.get('photoshopPath')).toBe(legacy);
});

test("a file that can't be read keeps the program from starting, with a sentence that names it", () => {
  const { folder, log } = createFakeHost();
  mkdirSync(join(folder, 'user-preferences.json'));
  expect(() => createPreferences(folder, log)).toThrow(/^Kestrolia Designer can't read its settings in .*user-preferences\.json/);
});
