import { useEffect, useState, type DragEvent } from 'react';
import { isEditingBackground } from '../../canvas/background/backgroundMode';
import { isEditingLayout, tellFilesStayInLibrary } from '../../canvas/layoutEdit/layoutMode';
import { isCoverShown } from '../../project/derived';
import { importDroppedFiles } from '../../project/photoFiles/importPhotos';
import type { ProjectStore } from '../../project/projectStore';
import { isOsFileDrag } from '../../window/dragData';
import { notify } from '../../window/notify';

/** Where files from the system hang over the editor. */
export type FileDrag = 'canvas' | 'elsewhere' | null;

/** Files dropped anywhere come into the photo library, unless a part of the editor takes them for itself. */
export function useFileDrag(store: ProjectStore) {
  const [over, setOver] = useState<FileDrag>(null);

  useEffect(() => {
    const end = (): void => setOver(null);
    // a part that takes the drop keeps the event for itself
    for (const type of ['drop', 'dragend'] as const) addEventListener(type, end, { capture: true });
    return () => {
      for (const type of ['drop', 'dragend'] as const) removeEventListener(type, end, { capture: true });
    };
  }, []);

  function onDragOver(event: DragEvent): void {
    if (!isOsFileDrag(event)) return;
    event.preventDefault();
    event.dataTransfer.dropEffect = 'copy';
    const isForLibrary = isCoverShown(store) || isEditingLayout(store) || isEditingBackground(store);
    setOver(isOnCanvas(event) && !isForLibrary ? 'canvas' : 'elsewhere');
  }

  function onDragLeave(event: DragEvent): void {
    if (event.relatedTarget === null) setOver(null); // out of the window
  }

  function onDrop(event: DragEvent): void {
    if (!isOsFileDrag(event)) return;
    event.preventDefault();
    const isForCover = isOnCanvas(event) && isCoverShown(store);
    const isForLayout = isOnCanvas(event) && isEditingLayout(store);
    const isForBackground = isOnCanvas(event) && isEditingBackground(store);
    void importDroppedFiles(store, event.nativeEvent).then(photos => {
      if (photos.length === 0) return;
      if (isForLayout) tellFilesStayInLibrary();
      else if (isForBackground) notify('info', 'Background Edit mode is active - images imported to Photo Library only.', { durationMs: 4000 });
      else if (isForCover)
        notify('info', 'Cover is active - images imported to Photo Library only. Drag a photo onto the cover from there.', { durationMs: 4000 });
    });
  }

  // parts that take drops for themselves don't pass these events on
  return { over, handlers: { onDragOverCapture: onDragOver, onDragLeaveCapture: onDragLeave, onDrop } };
}

function isOnCanvas({ target }: DragEvent): boolean {
  return target instanceof Element && target.closest('[data-spread-canvas]') !== null;
}
