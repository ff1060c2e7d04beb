import { connectToHost } from '../window/bridgeConnection';
import { takeJob } from '../window/workerJob';
import type { ExportJob, ExportOutcome, WorkerProgress } from './exportJob';
import { exportJpegs } from './exportJpegs';

/** As with PDFs: away from the page, over a line of its own. */
const host = connectToHost('worker');

takeJob<ExportJob, WorkerProgress, ExportOutcome>((job, report) => exportJpegs(job, { folder: job.path!, fillWidthPx: job.fillWidthPx }, host, report));
