import { connectToHost } from '../../window/bridgeConnection';
import { takeJob } from '../../window/workerJob';
import type { PageJob, PagesDone } from './pageJob';
import { paintPages } from './paintPages';

/** Paints a proof's pages away from the page, which stays usable, and hands them to the host over a line of its own. */
const host = connectToHost('worker');

takeJob<PageJob, number, PagesDone>((job, report) => paintPages(job, host, report));
