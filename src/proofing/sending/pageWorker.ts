import { connectToHost } from '../../lib/bridgeConnection';
import { messageOf } from '../../lib/errors';
import type { PageJob, PageWorkerMessage } from './pageJob';
import { paintPages } from './paintPages';

/** Paints a proof's pages away from the page, which stays usable, and hands them to the host over a line of its own. */
const host = connectToHost('worker');

addEventListener('message', async ({ data: job }: MessageEvent<PageJob>) => {
  const send = (message: PageWorkerMessage): void => postMessage(message);
  try {
    send({ kind: 'done', pages: await paintPages(job, host, current => send({ kind: 'progress', current })) });
  } catch (cause) {
    console.error('[Proofing]', cause);
    send({ kind: 'failed', reason: messageOf(cause) || 'Export failed' });
  }
});
