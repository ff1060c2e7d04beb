import { pictureFile } from '../../lib/pictureAddress';
import { once } from '../../lib/records';
import type { Project, ProjectBackground } from '../../types/openProject';
import type { ImageFile } from '../../types/photos';
import type { Spread, SpreadBackgroundData } from '../../types/spreads';

const scheme = 'safe-file://';

/** What a photo's record takes over from the file that was found for it. */
export type FoundFile = Pick<ImageFile, 'originalPath'> & Partial<ImageFile>;

/**
 * Points photos and backgrounds at their files' new places, by old path. Give the function that comes back all versions
 * of a project: records that they share stay shared.
 */
export function followMovedFiles(found: ReadonlyMap<string, FoundFile>): (project: Project) => Project {
  const libraries = new WeakMap<readonly ImageFile[], readonly ImageFile[]>();
  const spreads = new WeakMap<Spread, Spread>();

  return project => ({
    ...project,
    images: once(libraries, project.images, images => images.map(movePhoto)),
    spreads: project.spreads.map(moveSpread),
    savedCoverSpread: project.savedCoverSpread && moveSpread(project.savedCoverSpread),
    defaultSpreadBackground: moveBackground(project.defaultSpreadBackground),
    background: moveProjectBackground(project.background),
  });

  function movePhoto(photo: ImageFile): ImageFile {
    const file = found.get(photo.originalPath);
    return file ? { ...photo, ...file } : photo;
  }

  function moveSpread(spread: Spread): Spread {
    return once(spreads, spread, ({ spreadBackgroundData }) => {
      const moved = spreadBackgroundData && moveBackground(spreadBackgroundData);
      return moved && moved !== spreadBackgroundData ? { ...spread, spreadBackgroundData: moved } : spread;
    });
  }

  function moveBackground<Background extends SpreadBackgroundData | null>(background: Background): Background {
    if (!background) return background;
    const { imagePath, originalPath } = background;
    const moved = { imagePath: newPlace(imagePath), ...(originalPath !== undefined && { originalPath: newPlace(originalPath) }) };
    return moved.imagePath === imagePath && moved.originalPath === originalPath ? background : { ...background, ...moved };
  }

  function moveProjectBackground(background: ProjectBackground): ProjectBackground {
    const { previewUrl: _old, ...rest } = background;
    const imagePath = newPlace(background.imagePath);
    return imagePath === background.imagePath ? background : { ...rest, imagePath };
  }

  function newPlace<Path extends string | null>(path: Path): Path | string {
    const file = path && found.get(pictureFile(path));
    return file ? (path.startsWith(scheme) ? scheme : '') + file.originalPath : path;
  }
}
