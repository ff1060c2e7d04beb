import { defaultTargetDpi } from '../lib/printQuality';
import { findCover, spreadsInside } from '../lib/spreads/coverAndInside';
import { coverNumber } from '../lib/spreads/spreadNumber';
import { spreadHasContent } from '../project/spreadContent';
import { spreadPicture } from '../spread/spreadPicture';
import type { Project } from '../types/openProject';
import type { Spread } from '../types/spreads';
import type { PageSide } from '../types/templates';
import { exportFormats } from './exportFormats';
import type { ExportJob, JobSpread } from './exportJob';
import { bothSides, chooseSpreads, type ExportOptions, sheetFileName } from './exportOptions';

/** What the user wants of the book, for workers, which know nothing of projects. Its places are still to be chosen. */
export function planJob(project: Project, bookName: string, options: ExportOptions): { job: ExportJob; droppedAtEnd: number } {
  const { format, pdfLayout, colorSpace, coverExportOption, includeProofingNumbers, innerBleedFillTotalIn } = options;
  const { isOneFile, extension } = exportFormats[format];
  const hasContent = (spread: Spread): boolean => spreadHasContent(project, spread);
  const { chosen, droppedAtEnd } = chooseSpreads(spreadsInside(project), hasContent, options);
  const cover = coverExportOption === 'none' ? undefined : findCover(project);
  const dpi = project.bookSize.dpi || defaultTargetDpi;
  const fillWidthPx = Math.round((innerBleedFillTotalIn / 2) * dpi);

  const sheetsOf = (number: number, sides: readonly PageSide[]): JobSpread['sheets'] =>
    (pdfLayout === 'pages' ? sides : [undefined]).map(side => ({
      ...(side && { side }),
      ...(!isOneFile && { fileName: sheetFileName(bookName, extension, { number, side, isWidened: fillWidthPx > 0 && number !== coverNumber }) }),
    }));
  const job: ExportJob = {
    format,
    colorSpace,
    dpi,
    hasNumbers: includeProofingNumbers,
    fillWidthPx,
    ...(cover && { cover: { picture: spreadPicture(project, cover), sheets: sheetsOf(coverNumber, bothSides) } }),
    spreads: chosen.map(({ spread, number, sides }) => {
      const picture = spreadPicture(project, spread);
      const isBarePaper = !hasContent(spread) && !picture.layers.some(({ kind }) => kind === 'background');
      return { picture, number, isBarePaper, sheets: sheetsOf(number, sides) };
    }),
  };
  return { job, droppedAtEnd };
}
