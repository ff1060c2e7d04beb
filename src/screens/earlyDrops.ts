import { isOsFileDrag } from '../window/dragData';
import { pathsOfDroppedFiles } from '../window/droppedFiles';
import { notify } from '../window/notify';
import type { ProjectWindow } from './projectWindow';

/** Files dropped while no project is open: a project opens, and photos learn where they belong. */
export function listenForEarlyDrops(projectWindow: ProjectWindow): void {
  for (const type of ['dragover', 'drop'] as const) {
    addEventListener(
      type,
      event => {
        const { name } = projectWindow.state.getState();
        if ((name !== 'start' && name !== 'setup') || !isOsFileDrag(event)) return;
        event.preventDefault();
        event.dataTransfer!.dropEffect = 'copy';
        if (type === 'drop') void take([...event.dataTransfer!.files]);
      },
      { capture: true },
    );
  }

  async function take(files: File[]): Promise<void> {
    const project = (await pathsOfDroppedFiles(files)).find(path => /\.ks$/i.test(path));
    if (project) return projectWindow.open(project);
    notify('info', 'Photos belong to a project. Create or open one first, then drop them there.', { id: 'early-drop', durationMs: 5000 });
  }
}
