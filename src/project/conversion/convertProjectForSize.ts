import { counted } from '../../lib/counted';
import { nameInPath } from '../../lib/fileName';
import { messageOf } from '../../lib/errors';
import { projectToData } from '../../lib/projectFile/projectData';
import { sanitizeProjectFileName } from '../../lib/projectFile/validateProjectName';
import { loadOverlayFontFaces } from '../../lib/text/letterFaces';
import type { BookSize } from '../../types/book';
import type { Project } from '../../types/openProject';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import type { ProjectSession } from '../projectSession';
import type { ProjectStore } from '../projectStore';
import { whenFree } from '../questions';
import { startCopy } from '../runningWork';
import { buildConvertedProject } from './buildConvertedProject';
import { measureText } from './textSize';

interface OpenBook {
  store: ProjectStore;
  session: ProjectSession;
}

/**
 * Saves the open project, writes a copy of it in another size into a folder that the user chooses, and opens the copy. That may take
 * a while: who has another project open by then goes on there, and can open the copy when he wants. `finish` has the last word on the copy.
 */
export async function convertProjectForSize(
  { store, session }: OpenBook,
  bookSize: BookSize,
  name: string,
  finish = async (copy: Project, _source: Project): Promise<Project> => copy,
): Promise<void> {
  if (!session.filePath) return notify('info', 'Save your project first, then duplicate it for a different size.');
  const endCopy = startCopy(store);
  try {
    const isSaved = await session.save();
    if (!store.isShown) return notify('info', 'No copy was made, because you had left the project before.', { durationMs: 6000 });
    if (!isSaved) return;
    await loadOverlayFontFaces([...store.project.spreads, store.project.savedCoverSpread].flatMap(spread => spread?.texts ?? []));
    const source = store.project;
    const converted = await finish(buildConvertedProject(source, bookSize, nameOfFile(session.filePath), measureText), source);
    const answer = await hostBridge().duplicateProjectForSize({
      projectData: projectToData(converted, { includeProofing: false }),
      projectName: sanitizeProjectFileName(name) || 'My Book Project',
    });
    endCopy();
    if ('canceled' in answer) return;
    if (!answer.success) return answer.code === 'folderExists' ? undefined : reportFailure(answer.error); // the host has told of it
    const { sourceAspectRatioId, targetAspectRatioId, totalSpreads: total } = converted.conversionReview!;
    const what = sourceAspectRatioId === targetAspectRatioId ? 'Copied with the updated size specs' : `Converted ${counted(total, 'spread')}`;
    await whenFree(store, () => {
      const open = () => session.openProject(answer.filePath);
      if (!store.isShown) return notify('success', `"${nameOfFile(answer.filePath)}" is ready.`, { durationMs: 15_000, action: { label: 'Open', run: open } });
      notify('success', `${what}. Opening the new project…`);
      return open();
    });
  } catch (cause) {
    console.error('Error during conversion to another size:', cause);
    reportFailure(messageOf(cause));
  } finally {
    endCopy();
  }
}

function reportFailure(error: string): void {
  notify('error', `Couldn't create the duplicate: ${error || 'Unknown error'}`);
}

function nameOfFile(path: string): string {
  return nameInPath(path).replace(/\.[^.]*$/, '') || 'Project';
}
