import { connectToHost } from '../lib/bridgeConnection';
import { messageOf } from '../lib/errors';
import { exportJpegs } from './exportJpegs';
import type { ExportJob, WorkerMessage, WorkerProgress } from './exportJob';
import { exportPdf } from './exportPdf';

/** Draws the book away from the page, which stays usable. It has its own line to the host; when the worker ends, the host drops what it asked for. */
const host = connectToHost('worker');

addEventListener('message', async ({ data: job }: MessageEvent<ExportJob>) => {
  const send = (message: WorkerMessage): void => postMessage(message);
  const report = (progress: WorkerProgress): void => send({ kind: 'progress', progress });
  try {
    const outcome = job.output.format === 'pdf' ? await exportPdf(job, job.output.path, host, report) : await exportJpegs(job, job.output, host, report);
    send({ kind: 'done', outcome });
  } catch (cause) {
    console.error('[Export]', cause);
    send({ kind: 'failed', reason: messageOf(cause) });
  }
});
