import type { MissingPhoto, NumberedSpread } from '../spread/photoSource';
import type { ExportColorSpace } from '../types/export';
import type { PageSide } from '../types/templates';
import type { ExportFormatId } from './exportFormats';

/** All that a worker needs for one run: the book as it was when the run began. */
export interface ExportJob extends Places {
  format: ExportFormatId;
  colorSpace: ExportColorSpace;
  dpi: number;
  hasNumbers: boolean;
  /** Pixels that each page shows of the other one. */
  fillWidthPx: number;
  cover?: Pick<JobSpread, 'picture' | 'sheets'>;
  spreads: readonly JobSpread[];
}

export interface Places {
  /** The book's file, or the folder of its pages. Missing when only the cover is written. */
  path?: string | undefined;
  /** When the cover gets a file of its own beside the book's. */
  coverPath?: string | undefined;
  /** Files in the folder that the run replaces. */
  replaced?: readonly string[];
  /** Files of earlier exports of the whole book that this one doesn't replace: whoever prints all that lies in the folder prints them too. */
  leftOver?: readonly string[];
}

export interface JobSpread extends NumberedSpread {
  /** Nothing lies on it, not even a photo behind all spreads. */
  isBarePaper: boolean;
  /** The whole spread, or single pages of it, with the name of the file if each has its own. */
  sheets: readonly { side?: PageSide; fileName?: string }[];
}

/** What a worker tells of its spreads. */
export interface WorkerProgress {
  begun: number;
  done: number;
  /** "Saving" once all are drawn. */
  step: 'Rendering' | 'Saving';
  /** Of its work, 0..1. */
  share: number;
  isCover?: true;
}

export interface ExportOutcome {
  written: number;
  /** Why files are missing, a sentence for each. */
  failures: readonly string[];
  /** Missing when none was wanted. */
  cover?: 'written' | { problem: string };
  /** Files whose old one another program held to the end, and where the new ones are instead. */
  keptBeside?: readonly { wanted: string; path: string }[];
  /** Why nothing more could be written: the disk is full or gone. The remaining pages weren't drawn. */
  endedBy?: string | undefined;
  missing: readonly MissingPhoto[];
}
