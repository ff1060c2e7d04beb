import { messageOf } from '../../lib/errors';
import { externalEditorName, externalEditToastMs } from '../../lib/externalEditors';
import type { ImageFile } from '../../types/photos';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import type { ProjectStore } from '../projectStore';
import { startWork } from '../runningWork';
import { type SentVersion, versionsForEditor } from './editVersions';

/** Each may open a window of its own. */
const maxPhotos = 20;

/** Files that an editor is about to get. A second copy would take the place of the first one in the book, while the user works on both. */
const onTheirWay = new Set<string>();

export interface ChosenEditor {
  slot: number;
  /** Null: Photoshop, wherever it is. */
  path: string | null;
}

/** Opens photos in another program. Unless the user wants the originals edited, it gets versions of them. */
export async function sendImagesToExternalEditor(store: ProjectStore, { slot, path }: ChosenEditor, chosen: readonly ImageFile[]): Promise<void> {
  const host = hostBridge();
  const editor = externalEditorName(path);
  if (chosen.length > maxPhotos) {
    return notify('warning', `You can edit a maximum of ${maxPhotos} images in ${editor} at once. You have selected ${chosen.length} images.`);
  }
  if (!chosen.some(({ originalPath }) => originalPath)) return notify('error', 'No valid image paths found to edit.');
  const photos = chosen.filter(({ originalPath }) => originalPath && !onTheirWay.has(originalPath));
  const [first] = photos;
  if (!first) return notify('info', 'Photos are still being copied for your photo editor.');
  const originals = [...new Set(photos.map(({ originalPath }) => originalPath))];

  const control = new AbortController();
  /** The editor gets them, and the book that they came from takes its versions: nothing can be stopped any more. */
  let isHandingOver = false;
  const stop = (): string => {
    if (isHandingOver) return '';
    control.abort();
    return 'No photos were sent to the editor.';
  };
  const endWork = startWork({ kind: 'edits', store, stop });
  for (const original of originals) onTheirWay.add(original);
  try {
    const keepsOriginals = await host.getNonDestructiveEditing();
    const versions = keepsOriginals ? await versionsForEditor(store, originals, control.signal) : undefined;
    const paths = versions?.map(version => version.path) ?? originals;
    if (paths.length === 0 || control.signal.aborted) return; // the user knows why
    isHandingOver = true;
    await host.editInPhotoshop(paths, slot);
    versions?.forEach(version => version.use());
    const what = paths.length > 1 ? `${paths.length} images` : (versions?.[0] ?? first).name;
    notify('success', versions ? versionsText(what, editor, versions) : originalsText(what, editor, paths.length), { durationMs: externalEditToastMs });
  } catch (cause) {
    console.error(`Error sending images to ${editor}:`, cause);
    const reason = messageOf(cause).replace(/\.$/, '') || 'Unknown error';
    notify('error', `Failed to send images to ${editor}. ${reason}.`, { durationMs: externalEditToastMs });
  } finally {
    for (const original of originals) onTheirWay.delete(original);
    endWork();
  }
}

function versionsText(what: string, editor: string, versions: readonly SentVersion[]): string {
  const sent = `Sent ${what} to ${editor}`;
  const isOne = versions.length === 1;
  const reopened = versions.filter(({ isReopened }) => isReopened).length;
  const made = versions.length - reopened;
  if (made === 0)
    return `${sent}. Reopened the version${isOne ? '' : 's'} already in your project, no new ${isOne ? 'copy' : 'copies'} made (non-destructive).`;
  if (reopened === 0) return `${sent} as ${isOne ? 'a new version' : 'new versions'} (non-destructive). Your original${isOne ? ' is' : 's are'} untouched.`;
  const plural = (count: number): string => (count > 1 ? 's' : '');
  return `${sent}: ${made} as new version${plural(made)} (non-destructive); ${reopened} reopened as the existing version${plural(reopened)} (non-destructive).`;
}

function originalsText(what: string, editor: string, count: number): string {
  return `Sent ${what} to ${editor}. Saving in ${editor} overwrites the original file${count > 1 ? 's' : ''} (destructive).`;
}
