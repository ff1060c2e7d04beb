/** How a book can leave the program. What the formats have in common reads these properties, so that a new one is an entry here and its worker. */
export interface ExportFormat {
  /** In sentences. */
  name: string;
  /** In the dialog. */
  label: string;
  extension: string;
  /** The whole book, which keeps its page count and may be its cover alone. Otherwise each spread or page is a file, and all lie in one folder. */
  isOneFile: boolean;
  /** As covers always do. A canvas can't be of any size. */
  pagesNeedCanvas: boolean;
  /** It takes an `ExportJob`, tells its `WorkerProgress` and answers the `ExportOutcome`. */
  startWorker(): Worker;
}

export const exportFormats = {
  jpeg: {
    name: 'JPEG',
    label: 'JPEG Images',
    extension: 'jpg',
    isOneFile: false,
    pagesNeedCanvas: true,
    startWorker: () => new Worker(new URL('./jpegWorker.ts', import.meta.url), { type: 'module' }),
  },
  pdf: {
    name: 'PDF',
    label: 'PDF',
    extension: 'pdf',
    isOneFile: true,
    pagesNeedCanvas: false,
    startWorker: () => new Worker(new URL('./pdfWorker.ts', import.meta.url), { type: 'module' }),
  },
} satisfies Record<string, ExportFormat>;

export type ExportFormatId = keyof typeof exportFormats;
