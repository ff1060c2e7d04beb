import { popGraphicsState, rgb, StandardFonts } from '@cantoo/pdf-lib';
import { messageOf } from '../lib/errors';
import { createPdfFile, type PdfFile } from '../spread/pdfFile';
import { createPen, drawImage, type PdfSheet } from '../spread/pdfPen';
import { createPhotoSource, WritingFailed } from '../spread/photoSource';
import { printPhotoRequest, printSpread } from '../spread/printSpread';
import type { HostBridge } from '../types/bridge';
import type { ExportColorSpace, IccProfile } from '../types/export';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';
import { type PaintedCover, paintCover } from './paintCover';

const foldGrey = rgb(0.78, 0.78, 0.78);

/**
 * Writes the book as one PDF, with the cover in front of it or in a PDF of its own. A file has its name only when it is whole, and
 * none has before all spreads are drawn. A book that fails takes no cover with it that has its own file.
 */
export async function exportPdf(job: ExportJob, host: HostBridge, report: (progress: WorkerProgress) => void): Promise<ExportOutcome> {
  const { path, coverPath, cover, spreads, colorSpace, dpi, hasNumbers } = job;
  const profileOf = async (space: ExportColorSpace): Promise<IccProfile | undefined> => {
    const answer = await host.getIccProfile(space);
    return answer.success ? answer : undefined;
  };
  const keptBeside: NonNullable<ExportOutcome['keptBeside']>[number][] = [];
  const [outputProfile, srgbProfile] = await Promise.all([profileOf(colorSpace), profileOf('srgb')]);
  const createFile = (filePath: string): Promise<PdfFile> =>
    createPdfFile({
      outputProfile,
      srgbProfile,
      async write(piece, isLast) {
        const answer = await host.savePdfFile(filePath, piece, { continues: !isLast });
        if (!answer.success) throw new WritingFailed(answer.error);
        if (answer.keptAs) keptBeside.push({ wanted: filePath, path: answer.keptAs });
      },
    });
  const total = spreads.length + (cover ? 1 : 0);
  const first = cover ? 1 : 0;

  if (cover) report({ begun: 1, done: 0, step: 'Rendering', share: 0, isCover: true });
  const painted = cover && (await paintCover(cover, job, host).catch(asProblem));
  const coverPages = painted && !('problem' in painted) ? painted : undefined;
  const book = path ? await drawBook(path).catch(asFailure) : undefined;
  const coverEnd = painted && ('problem' in painted ? painted : coverPath ? await writeCover(coverPath).catch(asProblem) : ('written' as const));
  const bookEnd = book && ('failure' in book ? book : await book.file.finish().then(() => book, asFailure));

  const failures = bookEnd && 'failure' in bookEnd ? [bookEnd.failure] : [];
  const missingInside = bookEnd && 'missing' in bookEnd ? bookEnd.missing : [];
  return {
    written: bookEnd && failures.length === 0 ? 1 : 0,
    failures,
    missing: [...(coverEnd === 'written' ? coverPages!.missing : []), ...missingInside],
    keptBeside,
    ...(coverEnd && { cover: coverEnd }),
  };

  /** All but its end. */
  async function drawBook(bookPath: string): Promise<{ file: PdfFile; missing: ExportOutcome['missing'] }> {
    const file = await createFile(bookPath);
    if (cover && !coverPath && coverPages) await addCover(file, cover, coverPages, outputProfile);

    const { photoOf, missing } = createPhotoSource({
      spreads,
      request: (layer, photo) => printPhotoRequest(layer, photo, dpi),
      async load({ file: { originalPath }, grayscale, exposure }, request) {
        const answer = await host.loadImageDataForPdf(originalPath, { ...request, colorSpace, grayscale, exposure });
        return answer?.success ? file.addImage(answer) : undefined;
      },
      pixelsAtOnce: 250_000_000,
      largestFirst: true,
      onLoad: tell,
    });
    const numberFont = hasNumbers ? file.document.embedStandardFont(StandardFonts.HelveticaBold) : undefined;

    tell(0);
    for (const { picture, isBarePaper, sheets } of spreads) {
      const { widthPt, heightPt } = picture;
      const pages = sheets.map(({ side }): PdfSheet => {
        const page = file.addPage({ width: side ? widthPt / 2 : widthPt, height: heightPt });
        return { page, leftPt: side === 'right' ? widthPt / 2 : 0, ...(side && { side }) };
      });
      await printSpread(pages, picture, { file, photoOf, numberFont });
      if (isBarePaper && !sheets[0]?.side)
        pages[0]!.page.drawLine({ start: { x: widthPt / 2, y: 0 }, end: { x: widthPt / 2, y: heightPt }, thickness: 0.5, color: foldGrey });
    }
    report({ begun: total, done: total, step: 'Saving', share: 1 });
    return { file, missing };
  }

  async function writeCover(filePath: string): Promise<'written'> {
    const file = await createFile(filePath);
    await addCover(file, cover!, coverPages!, outputProfile);
    await file.finish();
    return 'written';
  }

  /** The photos of all spreads come at the same time, so spreads are counted by the work that they make. */
  function tell(share: number): void {
    const done = first + share * spreads.length;
    report({ begun: Math.min(total, Math.floor(done) + 1), done: Math.floor(done), step: 'Rendering', share: done / total });
  }
}

const asProblem = (cause: unknown): { problem: string } => ({ problem: messageOf(cause) });
const asFailure = (cause: unknown): { failure: string } => ({ failure: messageOf(cause) });

/** Each sheet of the cover is a page with one picture. */
async function addCover(
  file: PdfFile,
  { picture, sheets }: NonNullable<ExportJob['cover']>,
  { jpegs }: PaintedCover,
  profile: IccProfile | undefined,
): Promise<void> {
  for (const [index, { jpeg, width, height }] of jpegs.entries()) {
    const image = await file.addImage({ imageType: 'jpeg', imageBuffer: jpeg, iccProfileBuffer: profile?.iccProfile ?? null, width, height });
    const size = { width: sheets[index]!.side ? picture.widthPt / 2 : picture.widthPt, height: picture.heightPt };
    const page = file.addPage(size);
    const pen = createPen({ page }, size.height);
    drawImage(pen, { left: 0, top: 0, ...size }, image);
    pen.draw([popGraphicsState()]);
  }
}
