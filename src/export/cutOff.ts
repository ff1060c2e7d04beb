import { exportFormats } from './exportFormats';
import type { ExportProgress } from './exportInWorker';
import type { ExportOptions } from './exportOptions';

/** What is there of an export that was stopped, and what isn't. */
export function cutOffText({ format }: Pick<ExportOptions, 'format'>, progress: ExportProgress | undefined): string {
  const { name, isOneFile } = exportFormats[format];
  if (isOneFile || !progress) return `There is no new ${name} of the book.`;
  const { current, total, replacesOld } = progress;
  return replacesOld
    ? `${current} of ${total} spreads in the folder are new, the others are old or missing.`
    : `${current} of ${total} spreads are in the folder, the others are missing.`;
}
