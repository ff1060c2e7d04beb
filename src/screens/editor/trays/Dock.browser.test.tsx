import { page } from 'vitest/browser';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../../../test/book';
import { ProjectStoreContext } from '../../../project/useProject';
import { TooltipProvider } from '../../../ui/Tooltip';
import { Dock } from './Dock';
import { createTrays, setTray } from './trays';

test('a tall tray takes no more than a third of a window that becomes low, and has its own height again with the room', async () => {
  await page.viewport(1400, 900);
  const store = openBook([spread('one', '1-0', ['a'])]);
  const trays = createTrays(store.project.bookSize);
  setTray(trays, 'spreads', 290);
  const screen = await render(
    <ProjectStoreContext value={store}>
      <TooltipProvider>
        <Dock trays={trays} tray="spreads" side="bottom">
          Spreads
        </Dock>
      </TooltipProvider>
    </ProjectStoreContext>,
  );
  const height = () => screen.getByRole('separator').element().parentElement!.offsetHeight;
  for (const [windowHeight, expected] of [
    [900, 290],
    [600, 200],
    [900, 290],
  ] as const) {
    await page.viewport(1400, windowHeight);
    await expect.poll(height).toBe(expected);
  }
});
