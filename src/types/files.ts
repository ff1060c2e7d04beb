import type { ImageFile } from './photos';
import type { Canceled, Failure } from './results';

/** Records of project files and photos that cross the bridge. */

export interface RecentProject {
  name: string;
  path: string;
}

export type CreateProjectAnswer = { success: true; filePath: string; projectDirectoryPath: string } | Canceled | Failure;
export type PickProjectAnswer = { success: true; filePath: string } | Canceled | Failure;
export type LoadProjectAnswer =
  | { success: true; data: unknown; filePath: string; projectDirectoryPath: string }
  | { success: false; error: true; message: string };
export type SaveProjectAnswer = { success: true; filePath: string } | (Failure & { needsSaveAs?: true });
export type SaveProjectAsAnswer = PickProjectAnswer;

export interface ImportOptions {
  generatePreviews?: boolean;
}

/** A photo as the host read it; the page gives it what is missing and adds it to the library. */
export type ImportedPhoto = Omit<ImageFile, 'id'> & { id?: string };

export interface HostImportProgress {
  stage: 'scanning' | 'starting_import' | 'importing' | 'error';
  current: number;
  total: number;
  filename?: string;
  error?: string;
}

/** Sent when the file of a photo changed on disk and its thumbnail and preview were made again. */
export interface FileUpdated {
  originalPath: string;
  thumbnailUrl: string | null;
  previewUrl: string | null;
  dateTaken: number | null;
  dateModified: number | null;
  naturalWidth: number | null;
  naturalHeight: number | null;
  /** Apply without a notice and without an undo step. */
  quiet: boolean;
}

export interface FileUpdateError {
  originalPath: string;
  error: string;
  quiet: boolean;
}

export interface StaleCheckEntry {
  originalPath: string;
  dateModified: number | null;
  naturalWidth?: number | null;
  naturalHeight?: number | null;
  thumbnailUrl: string | null;
  previewUrl: string | null;
}

export interface StaleCheckAnswer {
  checked: number;
  refreshed: number;
  skipped?: true;
}

/** Where a photo that had moved is now; `newPath` is null when it was not found. */
export interface RelinkRecord {
  originalPath: string;
  newPath: string | null;
}
