import { expect, test } from 'vitest';
import type { HostBridge } from '../types/bridge';
import type { ExportJob } from './exportJob';
import { exportPdf } from './exportPdf';
import { reportOf } from './exportReport';

test('a book that fails leaves its cover, which has its own file, and both are told', async () => {
  const picture = { widthPt: 144, heightPt: 72, cornerRadiusPt: 0, layers: [{ kind: 'paper', color: '#336699' }] } as const;
  const job: ExportJob = {
    format: 'pdf',
    path: '/full/Book.pdf',
    coverPath: '/prints/Cover.pdf',
    colorSpace: 'srgb',
    dpi: 72,
    hasNumbers: false,
    fillWidthPx: 0,
    cover: { picture, sheets: [{}] },
    spreads: [{ picture, number: 1, isBarePaper: false, sheets: [{}] }],
  };
  const written: string[] = [];
  const host = {
    getIccProfile: async () => ({ success: false, error: '' }),
    convertAndGenerateJpeg: async () => ({ success: true, jpeg: new Uint8Array(9) }),
    async savePdfFile(path: string, _piece: Uint8Array, options?: { continues: boolean }) {
      if (path.startsWith('/full')) return { success: false, error: 'The disk is full.' };
      if (!options?.continues) written.push(path);
      return { success: true };
    },
  } as unknown as HostBridge;
  const outcome = await exportPdf(job, host, () => undefined);
  expect(written).toEqual(['/prints/Cover.pdf']);
  expect(reportOf(job, outcome)).toEqual({ problem: 'PDF Export Failed: The disk is full.\nCover PDF exported to /prints/Cover.pdf.' });
});
