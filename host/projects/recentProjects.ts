import { access } from 'node:fs/promises';
import type { RecentProject } from '../../src/types/files';
import { askDrive, FILE_READ_TIMEOUT_MS, isCloudTimeout } from '../files/fileTimeout';
import type { Preferences } from '../context';

const MAX_RECENT_PROJECTS = 20;

export function addRecentProject(preferences: Preferences, path: string, name: string): void {
  const others = preferences.get('recentProjects').filter(project => project.path !== path);
  preferences.set('recentProjects', [{ name, path }, ...others].slice(0, MAX_RECENT_PROJECTS));
}

/** Newest first. Projects whose file is gone are forgotten. */
export async function listRecentProjects(preferences: Preferences): Promise<RecentProject[]> {
  const missing = new Set<string>();
  for (const { path } of preferences.get('recentProjects')) {
    // a drive that is away may come back
    await askDrive(path, () => access(path), FILE_READ_TIMEOUT_MS).catch((cause: unknown) => isCloudTimeout(cause) || missing.add(path));
  }
  const projects = preferences.get('recentProjects'); // again, as one may have been added meanwhile
  const present = projects.filter(project => !missing.has(project.path));
  if (present.length < projects.length) preferences.set('recentProjects', present);
  return present;
}
