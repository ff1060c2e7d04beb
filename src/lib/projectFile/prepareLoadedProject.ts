import type { Project } from '../../types/openProject';
import type { ProjectData } from '../../types/project';
import { fail, type Result } from '../../types/results';
import { withPageSizePt } from '../bookSizes/bookSize';
import { emptyCustomSize, readCustomSize } from '../bookSizes/customSize';
import { resolveProjectDpi } from '../bookSizes/vendorCatalog';
import { messageOf } from '../errors';
import { isMeasure } from '../records';
import { dropDamagedEntries } from './dropDamagedEntries';
import { currentProjectVersion, migrateProjectData } from './migrateProjectData';
import { newProject, projectFromData } from './projectData';
import { isNewProjectStub, validateProjectData } from './validateProjectData';

export interface PreparedProject {
  project: Project;
  /** Damaged entries that were left out. */
  dropped: number;
  /** The file holds no project yet: it was created, and never saved. */
  isStub: boolean;
}

/** Makes the project to work with from a parsed file, or says why it can't be opened. */
export function prepareLoadedProject(parsed: unknown): Result<PreparedProject> {
  if (isNewProjectStub(parsed)) return { success: true, project: newProject(defaultBookSize()), dropped: 0, isStub: true };
  const checked = validateProjectData(parsed);
  if (!checked.valid) return fail(checked.error);
  if ((checked.data.version ?? 1) > currentProjectVersion) {
    return fail('This project was created with a newer version of Kestrolia. Please update the application.');
  }
  let migrated: ProjectData;
  try {
    migrated = migrateProjectData(checked.data);
  } catch (cause) {
    return fail(`Failed to open project: ${messageOf(cause)}`);
  }
  const { data, dropped } = dropDamagedEntries(migrated);
  const size = withPageSizePt(data.aspectRatio);
  if (![size.widthPt, size.heightPt].every(side => isMeasure(side) && side > 0))
    return fail('This project file appears to be corrupted. The page size data is invalid.');

  return { success: true, project: projectFromData(data, { ...size, dpi: resolveProjectDpi(size) }), dropped, isStub: false };
}

/** For a project whose chosen size was never written. */
function defaultBookSize(): Project['bookSize'] {
  const reading = readCustomSize({ ...emptyCustomSize, width: '11', height: '8.25', bleed: '0.125' }, 'in');
  if (reading.state !== 'valid') throw new Error('The default size breaks the limits of custom sizes.');
  return reading.size;
}
