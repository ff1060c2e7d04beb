import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { allSpreadTemplates } from '../../src/lib/templates/catalogue';
import type { ProjectStore } from '../../src/project/projectStore';
import { ProjectStoreContext } from '../../src/project/useProject';
import { SpreadsTray } from '../../src/trays/spreads/SpreadsTray';
import type { ImageFile } from '../../src/types/photos';
import type { Spread } from '../../src/types/spreads';
import { Toaster } from '../../src/ui/Toaster';
import { TooltipProvider } from '../../src/ui/Tooltip';
import '../../src/ui/theme.css';
import { openBook } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';

hostAnswers();

declare global {
  var book: ProjectStore;
}

/** A book of 100 spreads with three to twelve photos each. Whoever drives the page serves the pictures. */
const photos = Array.from({ length: 1000 }, (_, index): ImageFile => {
  const isUpright = index % 3 === 1;
  const thumbnailUrl = `safe-file:///photos/${isUpright ? 'upright' : 'wide'}-${index}.jpg`;
  const [naturalWidth, naturalHeight] = isUpright ? [4000, 6000] : [6000, 4000];
  return { id: `photo-${index}`, name: `DSC_${index}.jpg`, originalPath: `/photos/${index}.jpg`, thumbnailUrl, naturalWidth, naturalHeight };
});
let placed = 0;
const spreads = Array.from({ length: 100 }, (_, index): Spread => {
  const template = allSpreadTemplates.filter(({ images }) => images.length === 3 + (index % 10))[index % 7]!;
  const images = template.images.map(({ id: placeholderId }) => ({ placeholderId, imageId: photos[placed++ % photos.length]!.id }));
  return { id: `spread-${index + 1}`, templateId: template.id, images };
});

globalThis.book = openBook(spreads, { images: photos });

createRoot(document.getElementById('root')!).render(
  createElement(TooltipProvider, null, createElement(ProjectStoreContext, { value: globalThis.book }, createElement(SpreadsTray)), createElement(Toaster)),
);
