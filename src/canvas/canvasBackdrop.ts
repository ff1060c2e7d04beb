import { useEditorView } from '../project/editorView';
import { editsLayout } from '../project/surfaceMode';

/**
 * The colour behind the spreads, for the element around the surface and its trays, whose handles look like a part of it.
 * Another one tells that photos aren't what is being worked on.
 */
export function useCanvasBackdrop(): string {
  const isUsual = useEditorView(({ mode }) => !editsLayout(mode) && mode.name !== 'background');
  return isUsual ? '[--canvas-backdrop:#eceeef] dark:[--canvas-backdrop:rgb(39_39_42)]' : '[--canvas-backdrop:#c9cbcc] dark:[--canvas-backdrop:#48484a]';
}
