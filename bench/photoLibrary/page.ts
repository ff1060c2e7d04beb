import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import type { ProjectStore } from '../../src/project/projectStore';
import { ProjectStoreContext } from '../../src/project/useProject';
import { setUserSetting } from '../../src/settings/userSettings';
import { PhotoLibrary } from '../../src/trays/photoLibrary/PhotoLibrary';
import { colorLabels, type ImageFile } from '../../src/types/photos';
import type { Spread } from '../../src/types/spreads';
import { TooltipProvider } from '../../src/ui/Tooltip';
import '../../src/ui/theme.css';
import { onNotice } from '../../src/window/notify';
import { openBook } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';

hostAnswers();

declare global {
  var book: ProjectStore;
  var setUserSetting: typeof import('../../src/settings/userSettings').setUserSetting;
}

/** 5,000 photos from two cameras, a fifth of them placed. Whoever drives the page serves the pictures. */
const folders = ['01 Getting ready', '02 Ceremony', '03 Portraits', '04 Dinner', '05 Party'];
const start = Date.UTC(2026, 5, 20, 8);
const photos = Array.from({ length: 5000 }, (_, index): ImageFile => {
  const isUpright = index % 3 === 1;
  const name = `${index % 2 ? 'DSC_' : 'IMG_'}${(index * 7919) % 5000}.jpg`;
  return {
    id: `photo-${index}`,
    name,
    originalPath: `/photos/${folders[Math.floor(index / 1000)]}/${name}`,
    thumbnailUrl: `safe-file:///thumbnails/${isUpright ? 'upright' : 'wide'}-${index}.webp`,
    naturalWidth: isUpright ? 4000 : 6000,
    naturalHeight: isUpright ? 6000 : 4000,
    dateTaken: start + ((index * 104729) % 50_000_000),
    dateModified: start + index,
    dateAdded: start + index,
    rating: index % 6,
    colorLabel: index % 4 ? null : colorLabels[index % 5]!,
  };
});
const spreads = Array.from({ length: 60 }, (_, index): Spread => {
  const images = photos.slice(17 * index, 17 * (index + 1)).map(({ id }, place) => ({ placeholderId: `img${place + 1}`, imageId: id }));
  return { id: `spread-${index + 1}`, templateId: '__blank__', images };
});

globalThis.book = openBook(spreads, { images: photos });
globalThis.setUserSetting = setUserSetting;
onNotice(notice => console.info(notice.kind, notice.text));

createRoot(document.getElementById('root')!).render(
  createElement(
    TooltipProvider,
    null,
    createElement(ProjectStoreContext, { value: globalThis.book }, createElement('div', { id: 'tray', style: { width: 256 } }, createElement(PhotoLibrary))),
  ),
);
