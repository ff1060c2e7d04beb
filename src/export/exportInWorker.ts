import { runInWorker } from '../lib/workerJob';
import { exportFormats } from './exportFormats';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';

export interface ExportProgress {
  /** Spreads that are done. */
  current: number;
  total: number;
  message: string;
  /** 0..1 */
  share: number;
}

/** Undefined when the signal ended it. */
export async function exportInWorker(job: ExportJob, onProgress: (progress: ExportProgress) => void, signal: AbortSignal): Promise<ExportOutcome | undefined> {
  const { cover, spreads } = job;
  const { name, isOneFile, startWorker } = exportFormats[job.format];
  const total = spreads.length + (cover ? 1 : 0);
  const unit = spreads[0]?.sheets[0]?.side ? 'page' : 'spread';

  function report({ begun, done, step, share, isCover }: WorkerProgress): void {
    const isSaving = step === 'Saving';
    const message = isCover
      ? 'Cover: Rendering...'
      : isOneFile && isSaving
        ? `Saving ${name} file...`
        : `${unit} ${isSaving ? done : begun}/${total}: ${step}...`;
    onProgress({ current: done, total, share, message });
  }

  return runInWorker(job, startWorker, { onProgress: report, signal });
}
