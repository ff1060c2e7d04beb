import { dealOut, runInWorkers } from '../lib/workerJob';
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

/** A worker paints pictures more slowly than the host encodes them, so two share them; one file is the work of one. Undefined when the signal ended it. */
export async function exportInWorkers(job: ExportJob, onProgress: (progress: ExportProgress) => void, signal: AbortSignal): Promise<ExportOutcome | undefined> {
  const { cover, spreads } = job;
  const { name, isOneFile, startWorker } = exportFormats[job.format];
  const parts = dealOut(spreads, !isOneFile && spreads.length > 3 ? 2 : 1);
  const progress = parts.map((): WorkerProgress => ({ begun: 0, done: 0, step: 'Rendering', share: 0 }));
  const unit = spreads[0]?.sheets[0]?.side ? 'page' : 'spread';

  function report(latest: WorkerProgress, part: number): void {
    progress[part] = latest;
    const total = spreads.length + (cover ? 1 : 0);
    const sum = (count: (of: WorkerProgress) => number): number => progress.reduce((all, of) => all + count(of), 0);
    const [begun, done, share] = [sum(of => of.begun), sum(of => of.done), sum(of => of.share) / parts.length];
    const isSaving = latest.step === 'Saving';
    const message = latest.isCover ? 'Cover: Rendering...' : isOneFile && isSaving ? `Saving ${name} file...` : `${unit} ${isSaving ? done : begun}/${total}: ${latest.step}...`;
    onProgress({ current: done, total, share, message });
  }

  const jobs = parts.map((part, index): ExportJob => (index === 0 ? { ...job, spreads: part } : withoutCover({ ...job, spreads: part })));
  const outcomes = await runInWorkers<WorkerProgress, ExportOutcome>(jobs, startWorker, { onProgress: report, signal });
  return (
    outcomes && {
      written: outcomes.reduce((all, { written }) => all + written, 0),
      failures: outcomes.flatMap(({ failures }) => failures),
      ...(outcomes[0]?.cover && { cover: outcomes[0].cover }),
      keptBeside: outcomes.flatMap(({ keptBeside = [] }) => keptBeside),
      endedBy: outcomes.find(({ endedBy }) => endedBy)?.endedBy,
      missing: outcomes.flatMap(({ missing }) => missing).sort((a, b) => a.position - b.position),
    }
  );
}

function withoutCover({ cover: _cover, ...job }: ExportJob): ExportJob {
  return job;
}
