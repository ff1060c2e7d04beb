import type { ImageFile } from './photos';

/** What the project window and the Photo Library's own window tell each other. The host passes it on unread. */

/** The library as the project window last showed it. */
export interface LibraryState {
  /** Goes up with each one. */
  seq: number;
  /** The project's file; null while none is open. */
  projectId: string | null;
  /** Without their `faceData`, which is most of a record. */
  images: readonly ImageFile[];
  usedImageIds: readonly string[];
  /** The first spread that shows each placed photo; 0 for the cover. */
  imageSpreadNumberMap: Readonly<Record<string, number>>;
  importProgress: { current: number; total: number } | null;
}

/** What the user wants done, mostly with the photos. The project window does it, and asks what has to be asked. */
export type LibraryAction =
  | { type: 'selection-changed' | 'remove-from-spreads' | 'remove-from-project' | 'vudad-ororor' | 'create-spread-from-selection'; imageIds: readonly string[] }
  | { type: 'edit-in-external-editor'; imageIds: readonly string[]; editorSlot: number }
  | { type: 'turn-page'; direction: 'prev' | 'next'; isHeld: boolean }
  /** Without paths the user picks the files. */
  | { type: 'import-request'; filePaths?: readonly string[] };

/** Photos that are dragged out of the library's window: another window may not see what a drag carries. */
export interface LibraryDragSession {
  kind: 'single' | 'multiple';
  /** In the order in which they are to be placed. */
  imageIds: readonly string[];
  images: readonly ImageFile[];
}
