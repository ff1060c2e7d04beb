import { access } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { RecentProject } from '../../src/types/files';
import { exists, isGone } from '../files/exists';
import { askDrive, FILE_READ_TIMEOUT_MS, isCloudTimeout } from '../files/fileTimeout';
import type { Preferences } from '../context';
import { isSamePath } from '../paths/samePath';

const MAX_RECENT_PROJECTS = 20;

export function addRecentProject(preferences: Preferences, path: string, name: string): void {
  const others = preferences.get('recentProjects').filter(project => !isSamePath(project.path, path));
  preferences.set('recentProjects', [{ name, path }, ...others].slice(0, MAX_RECENT_PROJECTS));
}

/** Newest first, without those that aren't there. They are forgotten, unless their whole disk or place is away and may come back. */
export async function listRecentProjects(preferences: Preferences): Promise<RecentProject[]> {
  const missing = new Set<string>();
  const forgotten = new Set<string>();
  for (const { path } of preferences.get('recentProjects')) {
    const isMissing = await askDrive(path, () => access(path), FILE_READ_TIMEOUT_MS).then(
      () => false,
      (cause: unknown) => !isCloudTimeout(cause),
    );
    if (!isMissing) continue;
    missing.add(path);
    if ((await isGone(path)) && (await exists(dirname(dirname(path))))) forgotten.add(path);
  }
  const projects = preferences.get('recentProjects'); // again, as one may have been added meanwhile
  if (forgotten.size > 0)
    preferences.set(
      'recentProjects',
      projects.filter(({ path }) => !forgotten.has(path)),
    );
  return projects.filter(({ path }) => !missing.has(path));
}
