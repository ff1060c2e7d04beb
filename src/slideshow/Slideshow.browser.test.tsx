import { userEvent } from 'vitest/browser';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../test/book';
import { selectSpread } from '../project/changes/spreadList';
import { ProjectStoreContext } from '../project/useProject';
import { Slideshow } from './Slideshow';

test('the show goes on by itself and by hand, in a circle, over photos that cannot be read; its keys reach nobody else', async () => {
  const store = openBook([spread('a', '1-0', ['gone']), spread('b', '__blank__'), spread('c', '__blank__')]);
  selectSpread(store, 'c');
  const onClose = vi.fn();
  const behind = vi.fn();
  addEventListener('keydown', behind);
  const screen = await render(
    <ProjectStoreContext value={store}>
      <Slideshow onClose={onClose} isForEditor={({ key }) => key === 's'} />
    </ProjectStoreContext>,
  );
  const counter = screen.getByText(/\d \/ 3/);
  const seen = () => screen.container.querySelectorAll('[aria-hidden=false]').length;
  await expect.element(counter).toHaveTextContent('3 / 3');

  const seenMeanwhile: number[] = [];
  const watching = new MutationObserver(() => seenMeanwhile.push(seen()));
  watching.observe(screen.container, { subtree: true, childList: true, attributes: true });
  const since = performance.now(); // a busy machine may tell late that it is seen
  await userEvent.keyboard('{ArrowRight}');
  await expect.element(counter).toHaveTextContent('1 / 3');
  await expect.poll(seen).toBe(1);
  watching.disconnect();
  expect(seenMeanwhile).toContain(0); // black first
  await expect.poll(() => counter.element().textContent, { timeout: 8000 }).toBe('2 / 3');
  expect(performance.now() - since).toBeGreaterThan(4900);

  await userEvent.keyboard(' {ArrowLeft}');
  await expect.element(counter).toHaveTextContent('1 / 3');
  await expect.element(screen.getByRole('button', { name: 'Play (Space)' })).toBeVisible();
  expect(screen.getByLabelText("This photo can't be shown").elements()).toEqual([]); // clients see the frame
  store.change('Remove spreads', project => ({ ...project, spreads: project.spreads.slice(0, 1) }));
  await expect.element(screen.getByText('1 / 1')).toBeVisible();
  store.undo();
  await userEvent.keyboard('{ArrowLeft}');
  await expect.element(counter).toHaveTextContent('3 / 3');
  store.change('Remove spread', project => ({ ...project, spreads: project.spreads.slice(0, 2) }));
  await expect.element(screen.getByText('2 / 2')).toBeVisible();

  await userEvent.keyboard('g{Delete}s{Escape}');
  expect(onClose).toHaveBeenCalledOnce();
  expect(behind.mock.calls.map(([event]) => (event as KeyboardEvent).key)).toEqual(['s']);
  removeEventListener('keydown', behind);
});
