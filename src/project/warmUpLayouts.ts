import type { ImageFile } from '../types/photos';
import { chooseTemplate } from './changes/chooseLayout';
import type { ProjectStore } from './projectStore';

/** Nobody's photos, landscapes and portraits. */
const photos = Array.from({ length: 12 }, (_, index): ImageFile => {
  const [naturalWidth, naturalHeight] = index % 3 === 0 ? [2000, 3000] : [3000, 2000];
  return { id: `${index}`, name: '', originalPath: '', naturalWidth, naturalHeight };
});

/**
 * The first layouts that a window works out take several times as long as all later ones, so some are tried while
 * nothing else is going on, before a drop waits for them. Answers what stops that.
 */
export function warmUpLayouts(store: ProjectStore): () => void {
  let waiting = requestIdleCallback(() => {
    chooseTemplate(store, photos.slice(0, 5));
    waiting = requestIdleCallback(() => chooseTemplate(store, photos));
  });
  return () => cancelIdleCallback(waiting);
}
