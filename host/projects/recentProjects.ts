import { access } from 'node:fs/promises';
import type { RecentProject } from '../../src/types/files';
import type { Preferences } from '../context';

const MAX_RECENT_PROJECTS = 20;

export function addRecentProject(preferences: Preferences, path: string, name: string): void {
  const others = preferences.get('recentProjects').filter(project => project.path !== path);
  preferences.set('recentProjects', [{ name, path }, ...others].slice(0, MAX_RECENT_PROJECTS));
}

/** Newest first. Projects whose file is gone are forgotten. */
export async function listRecentProjects(preferences: Preferences): Promise<RecentProject[]> {
  const missing = new Set<string>();
  await Promise.all(preferences.get('recentProjects').map(({ path }) => access(path).catch(() => missing.add(path))));
  const projects = preferences.get('recentProjects'); // again, as one may have been added meanwhile
  const present = projects.filter(project => !missing.has(project.path));
  if (present.length < projects.length) preferences.set('recentProjects', present);
  return present;
}
