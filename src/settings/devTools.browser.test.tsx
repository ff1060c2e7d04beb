import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { hostAnswers } from '../../test/hostAnswers';
import { setDevToolsEnabled, startDevTools, useDevTools } from './devTools';

function Shown() {
  return useDevTools().devToolsEnabled ? 'Developer features' : 'Nothing';
}

test('the code that the host knows unlocks, typed anywhere but in a password field', async () => {
  const asked: string[] = [];
  hostAnswers({
    unlockDevTools: async code => {
      asked.push(code);
      return code === 'ab.123456789012.yz' ? { success: true } : { success: false, error: 'Invalid code' };
    },
  });
  const onUnlocked = vi.fn();
  startDevTools(onUnlocked);
  const screen = await render(
    <>
      <input type="password" aria-label="Password" />
      <Shown />
    </>,
  );
  await screen.getByLabelText('Password').click();
  await userEvent.keyboard('ab.123456789012.yz');
  expect(asked).toEqual([]);

  await userEvent.click(document.body);
  await userEvent.keyboard('ab.000000000000.yz');
  await userEvent.keyboard('xAB.1234{ArrowLeft}56789012.yz');
  await expect.element(screen.getByText('Developer features')).toBeVisible();
  setDevToolsEnabled(false);
  await userEvent.keyboard('ab.123456789012.yz');
  await expect.element(screen.getByText('Nothing')).toBeVisible();
  expect([asked, onUnlocked.mock.calls.length]).toEqual([['ab.000000000000.yz', 'ab.123456789012.yz'], 1]);
});
