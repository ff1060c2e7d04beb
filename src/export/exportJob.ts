import type { SpreadPicture } from '../spread/picture';
import type { ExportColorSpace } from '../types/export';
import type { PageSide } from '../types/templates';

/** All that the worker needs for one run: the book as it was when the run began. */
export interface ExportJob {
  colorSpace: ExportColorSpace;
  dpi: number;
  hasNumbers: boolean;
  spreads: readonly JobSpread[];
  output: { format: 'pdf'; path: string } | { format: 'jpeg'; folder: string; fillWidthPx: number };
}

export interface JobSpread {
  picture: SpreadPicture;
  /** Inside the cover, from 1. */
  position: number;
  /** Nothing but paper. */
  isEmpty: boolean;
  /** The whole spread, or single pages of it; for pictures with the name of the file. */
  sheets: readonly { side?: PageSide; fileName?: string }[];
}

/** What a worker tells of its spreads. */
export interface WorkerProgress {
  begun: number;
  done: number;
  step: 'Rendering' | 'Saving';
  /** Of its work, 0..1. */
  share: number;
}

export interface ExportOutcome {
  written: number;
  /** Why files are missing, a sentence for each. */
  failures: readonly string[];
  /** Photos and backgrounds that couldn't be read, by the spread's position. */
  missing: readonly { position: number; photos: number }[];
}

export type WorkerMessage = { kind: 'progress'; progress: WorkerProgress } | { kind: 'done'; outcome: ExportOutcome } | { kind: 'failed'; reason: string };
