import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { messageOf } from '../../src/lib/errors';
import type { Folders, Log } from '../context';
import { openingAddress } from './pageServer';

interface Needs {
  folders: Pick<Folders, 'home' | 'resources'>;
  env: Record<string, string | undefined>;
  /** The browser's program file. */
  browserProgram: string;
  log: Log;
}

/**
 * Gives our windows the program's name and icon on Linux desktops, which look for them in a file called as the browser calls the windows.
 * Menus leave it out. Someone who keeps the icon in the dock starts the program with it.
 */
export function writeDesktopEntry({ folders, env, browserProgram, log }: Needs): void {
  const dataHome = env.XDG_DATA_HOME?.startsWith('/') ? env.XDG_DATA_HOME : join(folders.home, '.local', 'share');
  const applications = join(dataHome, 'applications');
  const file = join(applications, `${windowName(browserProgram)}.desktop`);
  const entry = [
    '[Desktop Entry]',
    'Type=Application',
    'Name=Kestrolia Designer',
    `Icon=${text(join(folders.resources, 'public', 'icon.svg'))}`,
    `Exec=${[process.execPath, join(folders.resources, 'scripts', 'start.mjs')].map(argument).join(' ')}`,
    'StartupNotify=true',
    'StartupWMClass=Kestrolia', // what windows are called without Wayland
    'SingleMainWindow=true', // docks offer no second one
    'NoDisplay=true',
    '',
  ].join('\n');
  try {
    if (read(file) === entry) return; // the program's folder may have moved since
    mkdirSync(applications, { recursive: true });
    writeFileSync(file, entry);
  } catch (cause) {
    log.warn('[Main Process] The desktop shows our windows without name and icon:', messageOf(cause));
  }
}

/** The browser makes it of the first page's address and its own profile. */
function windowName(browserProgram: string): string {
  const { host, pathname } = new URL(openingAddress);
  return `${/edge/i.test(browserProgram) ? 'msedge' : 'chrome'}-${host}_${pathname.replaceAll('/', '_')}-Default`;
}

function read(file: string): string | undefined {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return undefined;
  }
}

function text(value: string): string {
  return value.replaceAll('\\', '\\\\').replaceAll('\n', '\\n');
}

function argument(value: string): string {
  return text(`"${value.replace(/["`$\\]/g, '\\$&').replaceAll('%', '%%')}"`);
}
