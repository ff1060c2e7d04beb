import { connectToHost } from '../lib/bridgeConnection';
import { takeJob } from '../lib/workerJob';
import { exportJpegs } from './exportJpegs';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';
import { exportPdf } from './exportPdf';

/** Draws the book away from the page, which stays usable. It has its own line to the host; when the worker ends, the host drops what it asked for. */
const host = connectToHost('worker');

takeJob<ExportJob, WorkerProgress, ExportOutcome>((job, report) =>
  job.output.format === 'pdf' ? exportPdf(job, job.output.path, host, report) : exportJpegs(job, job.output, host, report),
);
