import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { allSpreadTemplates } from '../../src/lib/templates/catalogue';
import { newProject } from '../../src/lib/projectFile/projectData';
import { createProjectStore, type ProjectStore } from '../../src/project/projectStore';
import { ProjectStoreContext } from '../../src/project/useProject';
import { SpreadsTray } from '../../src/trays/spreads/SpreadsTray';
import type { ImageFile } from '../../src/types/photos';
import type { Spread } from '../../src/types/spreads';
import { Toaster } from '../../src/ui/Toaster';
import { TooltipProvider } from '../../src/ui/Tooltip';
import '../../src/ui/theme.css';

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

const size = {
  id: 'square',
  title: '10 x 10',
  ratio: '',
  dimensions: '10 × 10',
  widthPt: 720,
  heightPt: 720,
  bleed: '0.125',
  safetyMargin: '0.5',
  dpi: 300,
  vendor: '',
};
globalThis.book = createProjectStore({ ...newProject(size), images: photos, spreads });

createRoot(document.getElementById('root')!).render(
  createElement(TooltipProvider, null, createElement(ProjectStoreContext, { value: globalThis.book }, createElement(SpreadsTray)), createElement(Toaster)),
);
