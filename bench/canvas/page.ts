import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { SpreadCanvas } from '../../src/canvas/SpreadCanvas';
import { allSpreadTemplates } from '../../src/lib/templates/catalogue';
import { chooseSpreadTemplate } from '../../src/project/changes/applyTemplate';
import { navigateSpread } from '../../src/project/changes/spreadList';
import type { ProjectStore } from '../../src/project/projectStore';
import { ProjectStoreContext } from '../../src/project/useProject';
import type { ImageFile } from '../../src/types/photos';
import type { Placement, Spread } from '../../src/types/spreads';
import type { PlaceholderRect } from '../../src/types/templates';
import { TemplatesTray } from '../../src/trays/templates/TemplatesTray';
import { Toaster } from '../../src/ui/Toaster';
import { TooltipProvider } from '../../src/ui/Tooltip';
import '../../src/ui/theme.css';
import { openBook } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';

hostAnswers();

declare global {
  var book: ProjectStore;
  /** What a user does with one press. */
  var steps: Record<string, () => unknown>;
}

/** A book of 60 spreads with 1,000 photos; the first spread holds 60 of them. Whoever drives the page serves the pictures. */
const templates = [3, 5, 2, 6, 4, 1].map(count => allSpreadTemplates.find(({ images }) => images.length === count)!);
const photos = Array.from({ length: 1000 }, (_, index): ImageFile => {
  const isUpright = index % 3 === 1;
  const file = `safe-file:///photos/${isUpright ? 'upright' : 'wide'}-${index % 12}.jpg`;
  return {
    id: `photo-${index}`,
    name: `DSC_${index}.jpg`,
    originalPath: `/photos/${index}.jpg`,
    previewUrl: file,
    thumbnailUrl: file,
    naturalWidth: isUpright ? 4000 : 6000,
    naturalHeight: isUpright ? 6000 : 4000,
  };
});
const grid = Array.from({ length: 60 }, (_, index): PlaceholderRect => {
  return { id: `img${index + 1}`, x: (index % 10) / 10, y: Math.floor(index / 10) / 6, width: 1 / 10, height: 1 / 6 };
});
const spreads = Array.from({ length: 60 }, (_, index): Spread => {
  const template = templates[index % templates.length]!;
  const images = (index === 0 ? grid : template.images).map(({ id: placeholderId }, place): Placement => {
    return { placeholderId, imageId: photos[(index * 16 + place) % photos.length]!.id, transform: { scale: 1, focalX: 0.5, focalY: 0.5, fit: 'cover' } };
  });
  return { id: `spread-${index + 1}`, templateId: template.id, images, ...(index === 0 && { layout: grid }) };
});

globalThis.book = openBook(spreads, { images: photos });

globalThis.steps = {
  'the next spread': () => navigateSpread(book, 'next'),
  'the one after it': () => navigateSpread(book, 'next'),
  'another template': () =>
    chooseSpreadTemplate(
      book,
      allSpreadTemplates.findLast(({ images }) => images.length === 2)!,
    ),
  undo: () => book.undo(),
};

const editor = createElement(
  'div',
  { style: { display: 'grid', gridTemplateColumns: '1fr 320px', height: '100%' } },
  createElement(SpreadCanvas),
  createElement('div', { style: { minHeight: 0 } }, createElement(TemplatesTray)),
);
createRoot(document.getElementById('root')!).render(
  createElement(TooltipProvider, null, createElement(ProjectStoreContext, { value: globalThis.book }, editor), createElement(Toaster)),
);
