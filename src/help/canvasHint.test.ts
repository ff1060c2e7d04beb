import { expect, test } from 'vitest';
import { canvasHint, type HintSituation } from './canvasHint';

const hovers = { nothing: null, photo: 'img1', template: 'template-hover' };

test.each<[keyof typeof hovers, boolean, HintSituation, string]>([
  ['photo', false, { isLayoutEditMode: true }, 'Template Editor:'],
  ['photo', false, { isLayoutEditMode: true, isCoverActive: true }, 'Cover Editor:'],
  ['photo', true, { imageSelectionCount: 3 }, 'Top: Drag to Swap | Bottom: Pan'],
  ['template', false, { isCoverActive: true }, 'Use Up and Down'],
  ['nothing', false, { imageSelectionCount: 3, isMultiSelectActive: true }, '3 images selected.'],
  ['nothing', false, { isMultiSelectActive: true, isCoverActive: true }, 'Multi-select mode active'],
  ['nothing', false, { isCoverActive: true }, 'Drop an image onto the front cover'],
  ['nothing', false, {}, 'Shift + Select'],
])('over %s (zoomed: %s) with %o: %s', (hover, isZoomed, situation, start) => {
  expect(canvasHint(situation, { placeholderId: hovers[hover], isZoomed })).toMatch(new RegExp(`^${start.replace(/[|+.]/g, '\\$&')}`));
});
