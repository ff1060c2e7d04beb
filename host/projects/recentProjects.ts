import { access } from 'node:fs/promises';
import type { RecentProject } from '../../src/types/files';
import { isCloudTimeout, withFileTimeout } from '../caches/fileTimeout';
import type { Preferences } from '../context';

const MAX_RECENT_PROJECTS = 20;

export function addRecentProject(preferences: Preferences, path: string, name: string): void {
  const others = preferences.get('recentProjects').filter(project => project.path !== path);
  preferences.set('recentProjects', [{ name, path }, ...others].slice(0, MAX_RECENT_PROJECTS));
}

/** Newest first. Projects whose file is gone are forgotten. */
export async function listRecentProjects(preferences: Preferences): Promise<RecentProject[]> {
  const missing = new Set<string>();
  let isAnswered = true;
  for (const { path } of preferences.get('recentProjects')) {
    await withFileTimeout(access(path), path).catch((cause: unknown) => (isCloudTimeout(cause) ? (isAnswered = false) : missing.add(path)));
    if (!isAnswered) break; // a drive that is away: the others are shown without having been looked for
  }
  const projects = preferences.get('recentProjects'); // again, as one may have been added meanwhile
  const present = projects.filter(project => !missing.has(project.path));
  if (present.length < projects.length) preferences.set('recentProjects', present);
  return present;
}
