import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ColorPicker } from '../ui/color/ColorPicker';
import { answerKeys } from '../window/keys';
import { cancelTab } from './cancelTab';

function isTabCancelled(): boolean {
  const press = new KeyboardEvent('keydown', { key: 'Tab', bubbles: true, cancelable: true });
  const stop = answerKeys('window', cancelTab, undefined);
  document.activeElement!.dispatchEvent(press);
  stop();
  return press.defaultPrevented;
}

test('Tab goes into a screen that is a form from anywhere, but into no panel over the canvas', async () => {
  const start = await render(
    <main data-allow-tab-navigation="screen">
      <button type="button">New Project</button>
    </main>,
  );
  expect(isTabCancelled()).toBe(false);
  await start.unmount();
  const editor = await render(
    <div data-allow-tab-navigation>
      <input aria-label="Size" />
    </div>,
  );
  expect(isTabCancelled()).toBe(true);
  await editor.getByLabelText('Size').click();
  expect(isTabCancelled()).toBe(false);
});

test('the numbers of a colour are filled in one after the other, wherever the colour is chosen', async () => {
  const picker = await render(<ColorPicker color="#000000" onChange={() => undefined} />);
  await picker.getByLabelText('R', { exact: true }).click();
  expect(isTabCancelled()).toBe(false);
});
