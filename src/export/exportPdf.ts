import { rgb, StandardFonts } from '@cantoo/pdf-lib';
import { createPdfFile } from '../spread/pdfFile';
import type { PdfSheet } from '../spread/pdfPen';
import { printPhotoRequest, printSpread } from '../spread/printSpread';
import type { HostBridge } from '../types/bridge';
import type { ExportColorSpace, IccProfile } from '../types/export';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';
import { createPhotoSource } from './photoSource';

const foldGrey = rgb(0.78, 0.78, 0.78);

/** Writes the book as one PDF. The file has its name only when it is whole; a failure ends the run. */
export async function exportPdf({ spreads, colorSpace, dpi, hasNumbers }: ExportJob, path: string, host: HostBridge, report: (progress: WorkerProgress) => void): Promise<ExportOutcome> {
  const profileOf = async (space: ExportColorSpace): Promise<IccProfile | undefined> => {
    const answer = await host.getIccProfile(space);
    return answer.success ? answer : undefined;
  };
  const [outputProfile, srgbProfile] = await Promise.all([profileOf(colorSpace), profileOf('srgb')]);
  const file = await createPdfFile({
    outputProfile,
    srgbProfile,
    async write(piece, isLast) {
      const answer = await host.savePdfFile(path, piece, { continues: !isLast });
      if (!answer.success) throw new Error(answer.error);
    },
  });

  const { photoOf, missing } = createPhotoSource({
    spreads,
    request: (layer, photo) => printPhotoRequest(layer, photo, dpi),
    async load({ file: { originalPath }, grayscale, exposure }, request) {
      const answer = await host.loadImageDataForPdf(originalPath, { ...request, colorSpace, grayscale, exposure });
      return answer?.success ? file.addImage(answer) : undefined;
    },
    megapixelsAtOnce: 250,
  });
  const numberFont = hasNumbers ? file.document.embedStandardFont(StandardFonts.HelveticaBold) : undefined;

  for (const [index, { picture, isEmpty, sheets }] of spreads.entries()) {
    report({ begun: index + 1, done: index, step: 'Rendering', share: index / spreads.length });
    const { widthPt, heightPt } = picture;
    const pages = sheets.map(({ side }): PdfSheet => {
      const page = file.addPage({ width: side ? widthPt / 2 : widthPt, height: heightPt });
      return { page, leftPt: side === 'right' ? widthPt / 2 : 0, ...(side && { side }) };
    });
    await printSpread(pages, picture, { file, photoOf, numberFont });
    if (isEmpty && !sheets[0]?.side) pages[0]!.page.drawLine({ start: { x: widthPt / 2, y: 0 }, end: { x: widthPt / 2, y: heightPt }, thickness: 0.5, color: foldGrey });
  }
  report({ begun: spreads.length, done: spreads.length, step: 'Saving', share: 1 });
  await file.finish();
  return { written: 1, failures: [], missing: missing() };
}
