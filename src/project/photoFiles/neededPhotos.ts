import { nameInPath } from '../../lib/fileName';
import { pictureFile } from '../../lib/pictureAddress';
import type { Project } from '../../types/openProject';
import type { ImageFile } from '../../types/photos';
import { backgroundFile } from '../changes/backgrounds';
import { photosByPath } from '../derived';

/** All photos that the project needs: its library, the photos behind spreads that have left it, and the picture that its cover is made of. */
export function neededPhotos(project: Project): readonly ImageFile[] {
  const library = photosByPath(project);
  const others = new Map<string, ImageFile>();
  const add = (path: string | undefined, previewUrl: string | null = null): void => {
    if (path && !library.has(path)) others.set(path, { id: path, name: nameInPath(path), originalPath: path, previewUrl });
  };
  for (const spread of project.spreads) {
    add(backgroundFile(spread), spread.spreadBackgroundData?.previewUrl);
    if (spread.isCover && spread.coverConfig?.texture?.kind === 'custom') add(spread.coverConfig.texture.imagePath);
  }
  add(pictureFile(project.background.imagePath ?? ''), project.background.previewUrl);
  return others.size === 0 ? project.images : [...project.images, ...others.values()];
}
