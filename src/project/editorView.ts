import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { PageSide, SpreadTemplate } from '../types/templates';
import type { EditorDialog } from './editorDialog';
import { useProjectStore } from './useProject';

/** Which part of the editor the keyboard acts on. */
export type EditorPart = 'canvas' | 'photos' | 'spreads' | 'templates';

/** What the parts of the editor know of each other and nobody saves: selection, pointer, modes, the open question. */
export interface EditorView {
  focusedPart: EditorPart | null;
  isFocusMode: boolean;
  isPhotoLibraryFullscreen: boolean;

  /** Selected in the photo library. */
  selectedPhotoIds: readonly string[];
  /** Selected on the design surface, all of them on the current spread. */
  selectedPlaceholderIds: readonly string[];
  /** Selected in the spreads tray. */
  selectedSpreadIds: readonly string[];

  /** Under the pointer. */
  hoveredPlaceholder: { placeholderId: string; isZoomed: boolean } | null;
  hoveredSpreadId: string | null;

  /** The layout under the pointer in the templates tray, shown on the current spread until the pointer leaves. */
  preview: { template: SpreadTemplate; side?: PageSide } | null;

  /** The question or dialog on screen, with what it is about. One at a time. */
  dialog: EditorDialog | null;

  detectionProgress: { current: number; total: number } | null;
}

const nothingYet: EditorView = {
  focusedPart: null,
  isFocusMode: false,
  isPhotoLibraryFullscreen: false,
  selectedPhotoIds: [],
  selectedPlaceholderIds: [],
  selectedSpreadIds: [],
  hoveredPlaceholder: null,
  hoveredSpreadId: null,
  preview: null,
  dialog: null,
  detectionProgress: null,
};

export type EditorViewStore = ReturnType<typeof createEditorView>;

export function createEditorView() {
  return createStore<EditorView>(() => nothingYet);
}

export function useEditorViewStore(): EditorViewStore {
  return useProjectStore().view;
}

export function useEditorView<Selected>(select: (view: EditorView) => Selected): Selected {
  return useStore(useEditorViewStore(), select);
}
