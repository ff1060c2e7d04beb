import { createStore, type StoreApi } from 'zustand/vanilla';
import type { Box } from '../../lib/layoutEdit/boxes';
import type { TemplateEditor, TemplateEditorState } from '../editorState';
import { type CanvasTransform, canvasTransform, hitTestHandle, hitTestPlaceholder, type PixelPoint, templateToCanvas } from './canvasTransform';
import { getSelectedIndices, getSelectionBounds } from './selection';

/** What the hand is doing, for the drawing. */
export interface DragState {
  draggedIndices: readonly number[];
  /** In fractions of the template. */
  marquee: Box | null;
}

export const atRest: DragState = { draggedIndices: [], marquee: null };

export const createDragState = (): StoreApi<DragState> => createStore(() => atRest);

export interface TemplateSheet {
  editor: TemplateEditor;
  canvas: HTMLCanvasElement;
  dragState: StoreApi<DragState>;
}

export type Pointer = Pick<PointerEvent, 'clientX' | 'clientY'>;
type Hover = Pick<TemplateEditorState, 'hoveredIndex' | 'hoverMode'>;

export function transformOf({ editor, canvas }: TemplateSheet): CanvasTransform {
  const { dimension, pageTemplateInfo } = editor.state.getState();
  return canvasTransform({ width: canvas.clientWidth, height: canvas.clientHeight }, dimension, pageTemplateInfo?.pageSide);
}

/** What a press there would take hold of. */
export function hitTest(sheet: TemplateSheet, pointer: Pointer): Hover {
  const { editor } = sheet;
  const point = pointOn(sheet, pointer);
  const transform = transformOf(sheet);
  const placeholders = editor.displayedPlaceholders();
  const selected = getSelectedIndices(editor);
  if (selected.length > 1) {
    const handle = hitTestGroupHandle(sheet, point);
    return handle ? { hoveredIndex: -1, hoverMode: handle } : placeholderAt(sheet, pointer);
  }
  // where placeholders meet, the handles of the selected one are those that are seen
  for (const index of [...selected, ...fromTop(placeholders)]) {
    const handle = hitTestHandle(point, templateToCanvas(transform, placeholders[index]!));
    if (handle) return { hoveredIndex: index, hoverMode: handle };
  }
  return placeholderAt(sheet, pointer);
}

function hitTestGroupHandle(sheet: TemplateSheet, point: PixelPoint) {
  const bounds = getSelectionBounds(sheet.editor);
  return bounds && hitTestHandle(point, templateToCanvas(transformOf(sheet), bounds));
}

/** The topmost one. */
export function placeholderAt(sheet: TemplateSheet, pointer: Pointer): Hover {
  const [point, transform, placeholders] = [pointOn(sheet, pointer), transformOf(sheet), sheet.editor.displayedPlaceholders()];
  const index = placeholders.findLastIndex(placeholder => hitTestPlaceholder(point, templateToCanvas(transform, placeholder)));
  return { hoveredIndex: index, hoverMode: index >= 0 ? 'move' : 'none' };
}

const fromTop = (placeholders: readonly unknown[]): number[] => placeholders.map((_, index) => index).toReversed();

export function pointOn({ canvas }: TemplateSheet, { clientX, clientY }: Pointer): PixelPoint {
  const { left, top } = canvas.getBoundingClientRect();
  return { x: clientX - left, y: clientY - top };
}
