import { templateEditorVisit } from '../settings/templateEditorVisit';
import { showWrittenTemplates, writtenTemplates } from '../settings/writtenTemplates';
import { isSomethingOpen } from '../window/keyTargets';
import type { ProjectWindow } from './projectWindow';

/** After the last of several files. */
const settleMs = 1000;
const retryMs = 500;

/**
 * When the built-in templates have changed, the page loads anew, with the open book as it stands. It waits until nothing is
 * open or under way that this would break off.
 */
export function followWrittenTemplates({ reload, isBusy }: ProjectWindow): void {
  let settling: ReturnType<typeof setTimeout>;
  let retry: ReturnType<typeof setTimeout>;
  import.meta.hot?.on('templates:written', () => {
    clearTimeout(settling);
    settling = setTimeout(showWrittenTemplates, settleMs);
  });
  writtenTemplates.subscribe(reloadInTime);

  function reloadInTime(): void {
    clearTimeout(retry);
    if (templateEditorVisit.getState().isOpen || isSomethingOpen() || isBusy()) retry = setTimeout(reloadInTime, retryMs);
    else void reload();
  }
}
