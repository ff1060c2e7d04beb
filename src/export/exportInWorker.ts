import { runInWorker } from '../window/workerJob';
import { exportFormats } from './exportFormats';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';

export interface ExportProgress {
  /** Spreads that are done. */
  current: number;
  total: number;
  message: string;
  /** 0..1 */
  share: number;
  /** Files of an earlier export give way to the new ones, one after the other. */
  replacesOld: boolean;
}

/** Undefined when the signal ended it. */
export async function exportInWorker(job: ExportJob, onProgress: (progress: ExportProgress) => void, signal: AbortSignal): Promise<ExportOutcome | undefined> {
  const { cover, spreads } = job;
  const { name, isOneFile, startWorker } = exportFormats[job.format];
  const total = spreads.length + (cover ? 1 : 0);
  const unit = spreads[0]?.sheets[0]?.side ? 'page' : 'spread';
  const before = cover ? 1 : 0; // it has no number

  function report({ begun, done, step, share, isCover }: WorkerProgress): void {
    const message = isCover
      ? 'Cover: Rendering...'
      : isOneFile && step === 'Saving'
        ? `Saving ${name} file...`
        : `${unit} ${Math.max(1, begun - before)}/${spreads.length}: ${step}...`;
    onProgress({ current: done, total, share, message, replacesOld: Boolean(job.replaced?.length) });
  }

  return runInWorker(job, startWorker, { onProgress: report, signal });
}
