import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { Folders } from '../context';

type UserFolders = Pick<Folders, 'documents' | 'pictures' | 'desktop' | 'downloads'>;

/**
 * The usual name of each folder, and what the system calls it where it says that the user has it elsewhere: on another disk, in
 * OneDrive, in their own language.
 */
const known = {
  documents: { usual: 'Documents', linux: 'XDG_DOCUMENTS_DIR', win32: 'Personal' },
  pictures: { usual: 'Pictures', linux: 'XDG_PICTURES_DIR', win32: 'My Pictures' },
  desktop: { usual: 'Desktop', linux: 'XDG_DESKTOP_DIR', win32: 'Desktop' },
  downloads: { usual: 'Downloads', linux: 'XDG_DOWNLOAD_DIR', win32: '{374DE290-123F-4565-9164-39C4925E467B}' },
};

const registryKey = 'HKCU\\Software\\Microsoft\\Windows\\CurrentVersion\\Explorer\\User Shell Folders';
const patienceMs = 2000;

interface Machine {
  platform: NodeJS.Platform;
  home: string;
  env: Record<string, string | undefined>;
  /** Where Linux desktops keep their settings. */
  configRoot: string;
  readRegistry?: typeof exportRegistry;
}

/** The folders that the system's file manager shows to the user under these names. */
export function findUserFolders(machine: Machine): UserFolders {
  const { platform, home } = machine;
  const moved = movedFolders(machine);
  const find = (name: keyof UserFolders): string => {
    const { usual, ...names } = known[name];
    return moved.get(names[platform as keyof typeof names]) ?? join(home, usual);
  };
  return { documents: find('documents'), pictures: find('pictures'), desktop: find('desktop'), downloads: find('downloads') };
}

function movedFolders({ platform, home, env, configRoot, readRegistry = exportRegistry }: Machine): Map<string, string> {
  try {
    if (platform === 'linux') return linuxFolders(readFileSync(join(configRoot, 'user-dirs.dirs'), 'utf8'), home);
    if (platform === 'win32') return windowsFolders(readRegistry(env), env);
  } catch {
    // no desktop wrote them down, or this user may not read the registry: then they are where they usually are
  }
  return new Map();
}

function linuxFolders(text: string, home: string): Map<string, string> {
  return new Map([...text.matchAll(/^(XDG_\w+)="(.+)"$/gm)].map(([, name = '', path = '']) => [name, resolve(path.replace('$HOME', () => home))]));
}

/** The values of an exported registry key that are whole paths once their variables, such as %USERPROFILE%, are filled in. */
function windowsFolders(exported: string, env: Machine['env']): Map<string, string> {
  const lines = exported.replace(/\\\r?\n\s*/g, ''); // long values go on in the next line
  const values = [...lines.matchAll(/^"(.+?)"=(?:"(.*)"|hex\(2\):([\da-f,]*))\r?$/gim)].map(([, name = '', plain, bytes = '']): [string, string] => {
    const value = plain?.replace(/\\(.)/g, '$1') ?? Buffer.from(bytes.replaceAll(',', ''), 'hex').toString('utf16le').replaceAll('\0', '');
    return [name, value.replace(/%([^%]+)%/g, (variable, key: string) => env[key] ?? variable)];
  });
  return new Map(values.filter(([, path]) => /^(?:[a-z]:\\|\\\\)[^%]*$/i.test(path)));
}

/** An exported file holds every letter; what the same program prints has lost those that old consoles don't know. */
function exportRegistry({ SystemRoot = 'C:\\Windows' }: Machine['env']): string {
  const folder = mkdtempSync(join(tmpdir(), 'kestrolia-'));
  try {
    const file = join(folder, 'folders.reg');
    execFileSync(join(SystemRoot, 'System32', 'reg.exe'), ['export', registryKey, file], { stdio: 'ignore', timeout: patienceMs, windowsHide: true });
    return readFileSync(file, 'utf16le');
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
