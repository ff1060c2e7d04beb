import { watchKeys } from './keys';
import { isTyping } from './keyTargets';

const restMs = 1500;
const lookAgainMs = 100;

/** What each window of the program tells the others. Workers and some tests have no page. */
const typing = globalThis.document && new BroadcastChannel('typing');
let lastTypedElsewhere = -Infinity;
typing?.addEventListener('message', () => (lastTypedElsewhere = performance.now()));

/** For a window beside the project's: a question there comes to the front, and would take the next words. */
export function tellOfTyping(): () => void {
  return watchKeys(() => isTyping(document.activeElement) && typing?.postMessage(null));
}

/** Resolves when nobody is in the middle of typing. A question that opened by itself would take the next words for its answer. */
export async function untilTypingRests(): Promise<void> {
  while (performance.now() - lastTypedElsewhere < restMs) await pause();
  const focused = globalThis.document?.activeElement; // workers and some tests have no page
  if (!focused || !isTyping(focused)) return;
  await new Promise<void>(resolve => {
    const rest = (): void => {
      stopWatching();
      resolve();
    };
    let timer = setTimeout(rest, restMs);
    const stopWatching = watchKeys(() => {
      clearTimeout(timer);
      timer = setTimeout(rest, restMs);
    });
  });
}

/** A drag from another window or program presses nothing in this one, but is heard of as long as the hand isn't quite still. */
let lastDragged = -Infinity;
if (typing) {
  addEventListener('dragover', () => (lastDragged = performance.now()), { capture: true });
  addEventListener('drop', () => (lastDragged = -Infinity), { capture: true });
}

/** Resolves when nothing is dragged and no mouse button is down: what opened over a drag would take its drop. */
export async function untilReleased(): Promise<void> {
  while (performance.now() - lastDragged < restMs || globalThis.document?.querySelector(':active')) await pause();
}

function pause(): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, lookAgainMs));
}
