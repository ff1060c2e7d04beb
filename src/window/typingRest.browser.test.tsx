import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { untilReleased, untilTypingRests } from './typingRest';

test('what would ask the user waits until he has stopped typing, and no longer', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const field = document.body.appendChild(document.createElement('textarea'));
  onTestFinished(() => {
    field.remove();
    vi.useRealTimers();
  });
  await untilTypingRests();
  field.focus();
  let isFree = false;
  void untilTypingRests().then(() => (isFree = true));
  for (const word of ['Emma ', '& ', 'Jo']) {
    await vi.advanceTimersByTimeAsync(1000);
    await userEvent.keyboard(word);
  }
  await vi.advanceTimersByTimeAsync(1000);
  expect([field.value, isFree]).toEqual(['Emma & Jo', false]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(isFree).toBe(true); // the field still has the focus
});

test.each([
  { what: 'types in another window', until: untilTypingRests, goOn: () => new BroadcastChannel('typing').postMessage(null) },
  { what: 'drags something over from elsewhere', until: untilReleased, goOn: () => dispatchEvent(new DragEvent('dragover')) },
])('it also waits while he $what', async ({ until, goOn }) => {
  await until();
  goOn();
  await new Promise(resolve => setTimeout(resolve, 50)); // it comes from window to window
  const start = performance.now();
  await until();
  expect(performance.now() - start).toBeGreaterThan(1000);
});
