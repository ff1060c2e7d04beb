import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../test/book';
import { ProjectStoreContext } from '../project/useProject';
import { CanvasHintBar } from './CanvasHintBar';

test('while Ctrl is held, the hint tells that a click adds to the selection', async () => {
  const screen = await render(
    <ProjectStoreContext value={openBook([spread('one', '1-1')])}>
      <CanvasHintBar />
    </ProjectStoreContext>,
  );
  await userEvent.keyboard('{Control>}');
  await expect.element(screen.getByText('Multi-select mode active')).toBeVisible();
  await userEvent.keyboard('{/Control}');
  await expect.element(screen.getByText(/^Shift \+ Select/)).toBeVisible();
});
