import { watchKeys } from './keys';
import { isTyping } from './keyTargets';

const restMs = 1500;

/** Resolves when nobody is in the middle of typing. A question that opened by itself would take the next words for its answer. */
export async function untilTypingRests(): Promise<void> {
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

const lookAgainMs = 100;

/** Resolves when no mouse button is down: what opened over a drag would take its drop. */
export async function untilReleased(): Promise<void> {
  while (globalThis.document?.querySelector(':active')) await new Promise(resolve => setTimeout(resolve, lookAgainMs));
}
