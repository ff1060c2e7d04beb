import { pictureFile } from '../../lib/pictureAddress';
import { changeEach, once } from '../../lib/records';
import type { CoverConfig } from '../../types/cover';
import type { Project, ProjectBackground } from '../../types/openProject';
import type { ImageFile } from '../../types/photos';
import type { Spread, SpreadBackgroundData } from '../../types/spreads';
import type { ProjectStore } from '../projectStore';

/** Some backgrounds name their photo by its address. */
const scheme = /^safe-file:\/\//;

/** What a photo's record takes over from the file that was found for it. */
export interface FoundFile extends Partial<ImageFile> {
  originalPath: string;
  /** What shows it as a background from now on, where the former picture doesn't. Null: nothing. */
  backgroundUrl?: string | null;
}

/** What becomes known of photos' files holds in undo steps too: a photo that comes back with one is shown as its file is now. */
export function updatePhotoRecords(store: ProjectStore, update: (photo: ImageFile) => ImageFile, options?: { unsaved: boolean }): void {
  const libraries = new WeakMap<readonly ImageFile[], readonly ImageFile[]>();
  store.adjustEverywhere(project => {
    const images = once(libraries, project.images, library => changeEach(library, update));
    return images === project.images ? project : { ...project, images };
  }, options);
}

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
    if (!file) return photo;
    const { backgroundUrl: _notOfPhotos, ...facts } = file;
    return { ...photo, ...facts };
  }

  function moveSpread(spread: Spread): Spread {
    return once(spreads, spread, ({ spreadBackgroundData: background, coverConfig: cover }) => {
      const moved = { spreadBackgroundData: background && moveBackground(background), coverConfig: cover && moveTexture(cover) };
      if (moved.spreadBackgroundData === background && moved.coverConfig === cover) return spread;
      return {
        ...spread,
        ...(moved.spreadBackgroundData && { spreadBackgroundData: moved.spreadBackgroundData }),
        ...(moved.coverConfig && { coverConfig: moved.coverConfig }),
      };
    });
  }

  function moveTexture(cover: CoverConfig): CoverConfig {
    const { texture } = cover;
    if (texture?.kind !== 'custom') return cover;
    const imagePath = newPlace(texture.imagePath);
    return imagePath === texture.imagePath ? cover : { ...cover, texture: { ...texture, imagePath } };
  }

  function moveBackground<Background extends SpreadBackgroundData | null>(background: Background): Background {
    if (!background) return background;
    const { imagePath, originalPath } = background;
    const moved = { imagePath: newPlace(imagePath), ...(originalPath !== undefined && { originalPath: newPlace(originalPath) }) };
    if (moved.imagePath === imagePath && moved.originalPath === originalPath) return background;
    const { backgroundUrl: previewUrl, naturalWidth, naturalHeight } = fileOf(originalPath ?? imagePath) ?? {};
    const size = naturalWidth && naturalHeight ? { naturalWidth, naturalHeight } : {};
    return { ...background, ...moved, ...size, ...(previewUrl !== undefined && { previewUrl }) };
  }

  function moveProjectBackground(background: ProjectBackground): ProjectBackground {
    const { previewUrl: _old, ...rest } = background;
    const imagePath = newPlace(background.imagePath);
    if (imagePath === background.imagePath) return background;
    const { backgroundUrl: previewUrl, naturalWidth: width, naturalHeight: height } = fileOf(background.imagePath) ?? {};
    return { ...rest, imagePath, ...(width && height && { originalDimensions: { width, height } }), ...(previewUrl && { previewUrl }) };
  }

  function fileOf(path: string | null): FoundFile | undefined {
    return found.get(pictureFile(path ?? ''));
  }

  function newPlace<Path extends string | null>(path: Path): Path | string {
    const file = fileOf(path);
    return file ? (scheme.exec(path ?? '')?.[0] ?? '') + file.originalPath : path;
  }
}
