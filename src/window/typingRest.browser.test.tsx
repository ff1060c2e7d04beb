import { expect, onTestFinished, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { untilTypingRests } from './typingRest';

test('what would ask the user waits until he has stopped typing, and no longer', async () => {
  const field = document.body.appendChild(document.createElement('textarea'));
  onTestFinished(() => field.remove());
  await untilTypingRests();
  field.focus();
  let isFree = false;
  void untilTypingRests().then(() => (isFree = true));
  for (const word of ['Emma ', '& ', 'Jo']) {
    await new Promise(resolve => setTimeout(resolve, 700));
    await userEvent.keyboard(word);
  }
  expect([field.value, isFree]).toEqual(['Emma & Jo', false]);
  await expect.poll(() => isFree, { timeout: 3000 }).toBe(true); // the field still has the focus
});
