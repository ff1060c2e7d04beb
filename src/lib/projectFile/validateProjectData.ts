import type { ProjectData } from '../../types/project';
import { isRecord } from '../records';

export type ValidatedProject = { valid: true; data: ProjectData } | { valid: false; error: string };

const damaged = 'This project file appears to be corrupted.';

/** Tells whether a parsed file is a project at all. Entries inside its lists are looked at by `dropDamagedEntries`. */
export function validateProjectData(parsed: unknown): ValidatedProject {
  const error = faultOf(parsed);
  return error ? { valid: false, error } : { valid: true, data: parsed as ProjectData };
}

function faultOf(parsed: unknown): string | undefined {
  if (!isRecord(parsed)) return "This doesn't appear to be a valid Kestrolia project file.";
  if (!['spreads', 'images', 'aspectRatio'].every(key => key in parsed)) {
    return 'This file is missing required project data. It may be corrupted or not a Kestrolia project.';
  }
  if (!Array.isArray(parsed.spreads)) return `${damaged} The page layout data is invalid.`;
  if (!Array.isArray(parsed.images)) return `${damaged} The image library data is invalid.`;
  if (!isRecord(parsed.aspectRatio)) return `${damaged} The page size data is invalid.`;
  if (typeof parsed.aspectRatio.dimensions !== 'string' || parsed.aspectRatio.dimensions === '') {
    return `${damaged} The page dimensions are missing.`;
  }
  if ('version' in parsed && typeof parsed.version !== 'number') return `${damaged} The version information is invalid.`;
  return undefined;
}

/** What the host writes when a project is created, before the editor's first save. */
export function isNewProjectStub(parsed: unknown): boolean {
  return (
    isRecord(parsed) &&
    Object.keys(parsed).sort().join() === 'imageGap,images,spreads' &&
    [parsed.images, parsed.spreads].every(list => Array.isArray(list) && list.length === 0)
  );
}
