import type { EventChannel, SendChannel, SendPayload } from '../../src/types/bridge';
import type { Host, PageWindow } from '../context';

const tickMs = 250;

type Question = Extract<EventChannel, 'check-dirty-state' | 'save-before-quit' | 'request-project-state-for-backup' | 'keep-unsaved-work'>;

/**
 * What the page of the project window answers, or undefined when it is silent for too long. The clock stands still while the
 * user is in one of our dialogs.
 */
export function askPage<Answer extends SendChannel>(
  { bridge, dialogs, log }: Host,
  page: PageWindow,
  question: Question,
  answerChannel: Answer,
  limitMs: number,
): Promise<SendPayload<Answer> | undefined> {
  return new Promise(resolve => {
    let left = limitMs;
    const clock = setInterval(() => {
      if (!dialogs.isAnyOpen) left -= tickMs;
      if (left > 0) return;
      log.info(`[Main Process] No answer to ${question} in time.`);
      finish(undefined);
    }, tickMs);
    const stopListening = bridge.listen(answerChannel, (from, answer) => {
      if (from.kind === 'project') finish(answer);
    });
    function finish(answer: SendPayload<Answer> | undefined): void {
      clearInterval(clock);
      stopListening();
      resolve(answer);
    }
    page.send(question);
  });
}
