import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Dialog } from './Dialog';
import { hideNotice, showNotice } from './noticeTurns';
import { Toaster } from './Toaster';

test.each([
  { what: 'a high dialog', height: 2000, stepsAside: true },
  { what: 'a low one', height: 50, stepsAside: false },
])('where $what opens, its title and the notice can both be read', async ({ height, stepsAside }) => {
  const both = (open: boolean) => (
    <>
      <Toaster />
      <Dialog open={open} onOpenChange={() => undefined} title="Export Project">
        <div style={{ height, flexShrink: 0 }} />
      </Dialog>
    </>
  );
  const screen = await render(both(false));
  showNotice({ kind: 'success', text: 'Project saved.' });
  const notice = screen.getByText('Project saved.');
  const place = () => notice.element().getBoundingClientRect();
  await expect.element(notice).toBeVisible();
  const { top } = place();
  await screen.rerender(both(true));
  const title = screen.getByRole('heading', { name: 'Export Project' }).element().getBoundingClientRect();
  expect(place().top > title.bottom).toBe(stepsAside);
  expect(place().top === top).toBe(!stepsAside);
  hideNotice('Project saved.');
});

test('a dialog stays open for whoever presses the button of a notice', async () => {
  let [isOpen, pressed] = [true, 0];
  const screen = await render(
    <>
      <Toaster />
      <Dialog open onOpenChange={open => (isOpen = open)} title="Some Images Can't Be Found" />
    </>,
  );
  showNotice({ kind: 'warning', text: 'It will be lost.', action: { label: 'Save As', run: () => pressed++ } });
  await userEvent.click(screen.getByText('Save As'));
  await new Promise(resolve => setTimeout(resolve, 50)); // a press beside a dialog counts a moment after the click
  expect([isOpen, pressed]).toEqual([true, 1]);
});
