import { expect, test } from 'vitest';
import { photosMode, type SurfaceMode } from '../project/surfaceMode';
import { canvasHint, type HintSituation } from './canvasHint';

const nothing: HintSituation = {
  mode: photosMode,
  isTemplateHovered: false,
  partInHand: 'photos',
  hoveredSpreadId: null,
  selectedPhotoIds: [],
  selectedSpreadIds: [],
  isPhotoLibraryFullscreen: false,
  isPhotoLibraryDetached: false,
  isCoverActive: false,
  isMultiSelectActive: false,
};
const over = (isZoomed: boolean) => ({ ...photosMode, hoveredPlaceholder: { placeholderId: 'img1', isZoomed } });
const editingCover = { ...photosMode, name: 'cover' } as const;
const text: SurfaceMode = { name: 'text', textId: 't', isTyping: false, over: editingCover };

test.each<[string, Partial<HintSituation>, string]>([
  ['a photo while a layout is edited', { mode: { ...over(false), name: 'layout' } }, 'Template Editor:'],
  ['a text of the cover while that is edited', { mode: text, isCoverActive: true }, 'Cover Editor:'],
  ['a zoomed photo', { mode: over(true), selectedPhotoIds: ['a', 'b', 'c'] }, 'Top: Drag to Swap | Bottom: Pan'],
  ['a layout of the tray', { isTemplateHovered: true, isCoverActive: true }, 'Use Up and Down'],
  ['nothing, with photos selected', { selectedPhotoIds: ['a', 'b', 'c'], isMultiSelectActive: true }, '3 images selected.'],
  ["nothing, with photos selected in the library's own window", { selectedPhotoIds: ['a'], isPhotoLibraryDetached: true }, '1 image selected.'],
  ['nothing, with photos selected that Delete no longer means', { selectedPhotoIds: ['a'], partInHand: 'canvas' }, 'Shift + Select'],
  ['a photo, with a text in hand', { mode: { ...text, over: over(false) } }, 'Top: Drag to Swap | Bottom: Pan'],
  ['nothing, while photos can be added to the selection', { isMultiSelectActive: true, isCoverActive: true }, 'Multi-select mode active'],
  ['nothing on the cover', { isCoverActive: true }, 'Drop an image onto the front cover'],
  ['nothing', {}, 'Shift + Select'],
])('over %s', (_over, situation, start) => {
  expect(canvasHint({ ...nothing, ...situation }).startsWith(start)).toBe(true);
});
