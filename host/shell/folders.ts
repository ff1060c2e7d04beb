import { join } from 'node:path';
import type { Folders } from '../context';
import { findUserFolders } from './userFolders';

interface Machine {
  platform: NodeJS.Platform;
  home: string;
  env: Record<string, string | undefined>;
  /** The program's own folder. */
  resources: string;
}

/** Where this system keeps a program's data and its user's files. */
export function findFolders({ platform, home, env, resources }: Machine): Folders {
  const dataRoots: Partial<Record<NodeJS.Platform, string>> = {
    darwin: join(home, 'Library', 'Application Support'),
    win32: env.APPDATA || join(home, 'AppData', 'Roaming'),
  };
  const configRoot = env.XDG_CONFIG_HOME || join(home, '.config');
  return {
    userData: join(dataRoots[platform] ?? configRoot, 'Kestrolia'),
    ...findUserFolders({ platform, home, env, configRoot }),
    home,
    resources,
  };
}
