import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../../test/book';
import { defaultCoverSpread } from '../../lib/cover/coverGeometry';
import { shapeOfCover } from '../../project/derived';
import { ProjectStoreContext } from '../../project/useProject';
import { setUserSetting } from '../../settings/userSettings';
import { SpreadCanvas } from '../SpreadCanvas';
import { SpinePanel } from './SpinePanel';

test('a click on a guide leaves its width automatic; a drag goes on from what there was', async () => {
  await page.viewport(1300, 700);
  setUserSetting('showCoverSpineGuides', true);
  const store = openBook([defaultCoverSpread({ outerCornerRadiusPt: 30 }), spread('one', '1-0')]);
  await render(
    <ProjectStoreContext value={store}>
      <div style={{ width: 1264, height: 600 }}>
        <SpreadCanvas />
      </div>
    </ProjectStoreContext>,
  );
  const config = () => store.project.spreads[0]!.coverConfig!;
  const drag = (key: string, byX: number, byY = 0): void => {
    const handle = document.querySelector(`[data-guide="${key}"]`)!;
    const { left, top } = handle.getBoundingClientRect();
    const at = (x: number, y: number) => ({ bubbles: true, clientX: left + 3 + x, clientY: top + 3 + y });
    handle.dispatchEvent(new PointerEvent('pointerdown', at(0, 0)));
    window.dispatchEvent(new PointerEvent('pointermove', at(byX, byY)));
    window.dispatchEvent(new PointerEvent('pointerup', at(byX, byY)));
  };
  await expect.poll(() => document.querySelector('[data-guide="spine front"]')).toBeTruthy();

  for (const key of ['spine front', 'crease back', 'corner']) drag(key, 1);
  expect([config(), store.state.getState().undoSteps.length]).toEqual([{ ...defaultCoverSpread().coverConfig, outerCornerRadiusPt: 30 }, 0]);

  const { spineWidthIn, widthIn } = shapeOfCover(store.project);
  const pxPerIn = document.querySelector('[data-cover-guides]')!.clientWidth / widthIn;
  drag('spine front', 0.2 * pxPerIn);
  expect(config().spineWidthIn).toBeCloseTo(spineWidthIn + 0.4);
  drag('corner', (4 / 72) * pxPerIn, (-4 / 72) * pxPerIn);
  expect(config().outerCornerRadiusPt).toBeCloseTo(26);
});

test('keys take a spine step by step away from its estimated width, which draws the pointer to it', async () => {
  const store = openBook([defaultCoverSpread(), spread('one', '1-0')]);
  await render(
    <ProjectStoreContext value={store}>
      <SpinePanel />
    </ProjectStoreContext>,
  );
  const { spineWidthIn } = shapeOfCover(store.project);
  page.getByRole('slider', { name: 'Spine Width' }).element().focus();
  await userEvent.keyboard('{ArrowRight}{ArrowRight}');
  expect(shapeOfCover(store.project).spineWidthIn).toBeGreaterThan(spineWidthIn + 0.004);
});
