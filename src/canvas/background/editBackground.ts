import { externalEditToastMs } from '../../lib/externalEditors';
import { backgroundFile } from '../../project/changes/backgrounds';
import { findSpread } from '../../project/changes/spreadRecords';
import type { ProjectStore } from '../../project/projectStore';
import { ask, cancelButton } from '../../project/questions';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';

/** Opens the photo behind a spread in the user's first external editor. Of backgrounds no versions are made: who relies on those is asked. */
export async function editBackground(store: ProjectStore, spreadId: string, editor: string): Promise<void> {
  const host = hostBridge();
  const keepsOriginals = await host.getNonDestructiveEditing().catch(() => true);
  if (keepsOriginals && !(await mayOverwrite(store, editor))) return;
  const spread = findSpread(store.project, spreadId);
  const path = spread && backgroundFile(spread);
  if (!path) return;
  try {
    await host.editInPhotoshop([path], 0);
    notify('success', `Sent background image to ${editor}. Saving in ${editor} overwrites the file (destructive).`, { durationMs: externalEditToastMs });
  } catch (cause) {
    console.error(`Error sending background to ${editor}:`, cause);
    notify('error', `Failed to send background to ${editor}.`);
  }
}

async function mayOverwrite(store: ProjectStore, editor: string): Promise<boolean> {
  const answer = await ask(store, {
    title: 'Background edits are destructive',
    text: `Non-destructive editing applies to photos in the Photo Library, not to background images. Saving in ${editor} will overwrite this background file on disk.`,
    buttons: [cancelButton, { label: 'Got it', answer: 'yes', isDefault: true }],
  });
  return answer === 'yes';
}
