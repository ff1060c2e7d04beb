import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openBook, photo, spread } from '../../../test/book';
import { setSpreadBackground } from '../../project/changes/backgrounds';
import { ProjectStoreContext } from '../../project/useProject';
import { SpreadCanvas } from '../SpreadCanvas';
import { toggleBackgroundEditing } from './backgroundMode';

async function openBackground(width = 1264) {
  await page.viewport(width, 516);
  const store = openBook([spread('one', '1-0', ['a']), spread('two', '__blank__')], { library: 'b' });
  const screen = await render(
    <div style={{ width, height: 516 }}>
      <ProjectStoreContext value={store}>
        <SpreadCanvas />
      </ProjectStoreContext>
    </div>,
  );
  setSpreadBackground(store, 'one', photo('b')); // 800 pixels high behind a spread of 400
  toggleBackgroundEditing(store);
  return { store, screen };
}

test('dragging anywhere on the spread moves its background in one undo step; the photos above stay, and come back when it is done', async () => {
  const { store, screen } = await openBackground();
  await screen.getByRole('button', { name: 'Hide placed images' }).click();
  const frame = screen.container.querySelector<HTMLElement>('[data-placeholder-id]')!;
  await expect.poll(() => getComputedStyle(frame).visibility).toBe('hidden');

  const { left, top } = frame.getBoundingClientRect();
  const steps = store.state.getState().undoSteps.length;
  const { images } = store.project.spreads[0]!;
  const surface = document.elementFromPoint(left + 100, top + 100)!;
  for (const [type, y] of [
    ['pointerdown', 0],
    ['pointermove', 30],
    ['pointermove', 80],
    ['pointerup', 80],
  ] as const) {
    surface.dispatchEvent(new PointerEvent(type, { bubbles: true, clientX: left + 100, clientY: top + 100 + y, buttons: type === 'pointerup' ? 0 : 1 }));
  }
  const { spreadBackgroundData, images: after } = store.project.spreads[0]!;
  expect([spreadBackgroundData?.transform?.focalY, store.state.getState().undoSteps.length - steps]).toEqual([expect.closeTo(0.4), 1]);
  expect(after).toBe(images);

  await userEvent.keyboard('{Escape}');
  await expect.poll(() => getComputedStyle(frame).visibility).toBe('visible');
});

test('the slider turns a background finely enough to straighten a horizon', async () => {
  const { store, screen } = await openBackground();
  const slider = screen.getByRole('slider', { name: 'Rotate' });
  const rotation = () => store.project.spreads[0]!.spreadBackgroundData?.transform?.rotation;
  await expect.element(slider).toBeVisible();
  (slider.element() as HTMLElement).focus();
  await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowRight}{ArrowLeft}');
  expect(rotation()).toBe(1);
  await userEvent.keyboard('{End}');
  expect(rotation()).toBe(180);
  await userEvent.keyboard('{PageDown}');
  expect(rotation()).toBe(175);
  const track = slider.element().parentElement!.parentElement!;
  await userEvent.click(track, { position: { x: track.clientWidth / 2 + 8, y: track.clientHeight / 2 } });
  expect(Math.abs(rotation()!)).toBeLessThan(2);
});

test("a press in the background's menu takes no hold of the photo", async () => {
  const { store, screen } = await openBackground();
  const steps = store.state.getState().undoSteps.length;
  const surface = screen.container.querySelector('.cursor-grab')!;
  await userEvent.click(surface, { button: 'right', position: { x: 100, y: 100 } });
  await screen.getByRole('menuitem').click();
  await userEvent.hover(surface, { position: { x: 160, y: 160 } });
  await userEvent.hover(surface, { position: { x: 200, y: 200 } });
  expect(store.state.getState().undoSteps.length).toBe(steps);
});

test.each([448, 524, 620])('every slider keeps a length on a surface of %i pixels', async width => {
  const { screen } = await openBackground(width);
  await expect.element(screen.getByRole('slider', { name: 'Rotate' })).toBeVisible();
  for (const name of ['Opacity', 'Zoom', 'Rotate']) {
    const track = screen.getByRole('slider', { name }).element().parentElement!.parentElement!;
    expect(track.clientWidth, name).toBeGreaterThanOrEqual(48);
  }
});
