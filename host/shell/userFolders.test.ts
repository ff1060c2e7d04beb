import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { findUserFolders } from './userFolders';

const windows = { platform: 'win32', home: 'C:\\Users\\ann', env: { USERPROFILE: 'C:\\Users\\ann' }, configRoot: '' } as const;

test('on Windows the folders are where the registry says, in OneDrive or on a server', () => {
  const exported = [
    'Windows Registry Editor Version 5.00',
    '',
    '[HKEY_CURRENT_USER\\Software\\Microsoft\\Windows\\CurrentVersion\\Explorer\\User Shell Folders]',
    '"Personal"=hex(2):25,00,55,00,53,00,45,00,52,00,50,00,52,00,4f,00,46,00,49,00,\\',
    '  4c,00,45,00,25,00,5c,00,4f,00,6e,00,65,00,44,00,72,00,69,00,76,00,65,00,20,\\',
    '  00,13,20,20,00,4d,00,fc,00,6c,00,6c,00,65,00,72,00,5c,00,14,04,3e,04,3a,04,\\',
    '  43,04,3c,04,35,04,3d,04,42,04,4b,04,00,00',
    '"My Pictures"="\\\\\\\\NAS\\\\Photos"',
    '"Desktop"="%GONE%\\\\Desktop"',
    '"{374DE290-123F-4565-9164-39C4925E467B}"=dword:00000001',
  ].join('\r\n');
  expect(findUserFolders({ ...windows, readRegistry: () => exported })).toEqual({
    documents: 'C:\\Users\\ann\\OneDrive – Müller\\Документы',
    pictures: '\\\\NAS\\Photos',
    desktop: join(windows.home, 'Desktop'),
    downloads: join(windows.home, 'Downloads'),
  });
});

test('a registry that nobody may read leaves the usual folders', () => {
  const readRegistry = (): never => {
    throw new Error('Registry editing has been disabled by your administrator.');
  };
  expect(findUserFolders({ ...windows, readRegistry }).documents).toBe(join(windows.home, 'Documents'));
});

test('on Linux they have the names that the desktop gave them', () => {
  const configRoot = mkdtempSync(join(tmpdir(), 'kestrolia-'));
  onTestFinished(() => rmSync(configRoot, { recursive: true }));
  writeFileSync(join(configRoot, 'user-dirs.dirs'), '# written by the desktop\nXDG_DESKTOP_DIR="$HOME/Schreibtisch"\nXDG_PICTURES_DIR="/data/Bilder"\n');
  const folders = findUserFolders({ platform: 'linux', home: '/home/ann', env: {}, configRoot });
  expect(folders).toMatchObject({ desktop: resolve('/home/ann/Schreibtisch'), pictures: resolve('/data/Bilder'), documents: join('/home/ann', 'Documents') });
});
