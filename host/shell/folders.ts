import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Folders } from '../context';

interface Machine {
  platform: NodeJS.Platform;
  home: string;
  env: Record<string, string | undefined>;
  /** The program's own folder. */
  resources: string;
}

/** Where this system keeps a program's data and its user's documents. */
export function findFolders({ platform, home, env, resources }: Machine): Folders {
  const dataRoots: Partial<Record<NodeJS.Platform, string>> = {
    darwin: join(home, 'Library', 'Application Support'),
    win32: env.APPDATA || join(home, 'AppData', 'Roaming'),
  };
  const configRoot = env.XDG_CONFIG_HOME || join(home, '.config');
  return {
    userData: join(dataRoots[platform] ?? configRoot, 'Kestrolia'),
    documents: (platform === 'linux' && documentsOnLinux(configRoot, home)) || join(home, 'Documents'),
    home,
    resources,
  };
}

/** Linux desktops name the folder in the user's language and say where it is. */
function documentsOnLinux(configRoot: string, home: string): string | undefined {
  try {
    const text = readFileSync(join(configRoot, 'user-dirs.dirs'), 'utf8');
    return /^XDG_DOCUMENTS_DIR="(.+)"$/m.exec(text)?.[1]?.replace('$HOME', home);
  } catch {
    return undefined; // no desktop wrote one
  }
}
