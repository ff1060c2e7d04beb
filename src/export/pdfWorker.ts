import { connectToHost } from '../window/bridgeConnection';
import { takeJob } from '../window/workerJob';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';
import { exportPdf } from './exportPdf';

/** Draws the book away from the page, which stays usable. It has its own line to the host; when the worker ends, the host drops what it asked for. */
const host = connectToHost('worker');

takeJob<ExportJob, WorkerProgress, ExportOutcome>((job, report) => exportPdf(job, host, report));
