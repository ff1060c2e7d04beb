import { nameInPath } from '../../lib/fileName';
import type { RegeneratedPhoto } from '../../types/files';
import type { ImageFile } from '../../types/photos';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { framesHolding } from '../changes/removePhotos';
import { photosById, photosByPath } from '../derived';
import { pointOutPhotos } from '../editorView';
import type { ProjectStore } from '../projectStore';

export const editNoticeMs = 5000;

/** The versions that were made since the project was opened. Sent again, they are opened again, without another copy. */
const madeVersions = new WeakMap<ProjectStore, Set<string>>();

/** After "Save As" the earlier book still uses them: an editor gets copies, or it would change both. */
export function leaveVersions(store: ProjectStore): void {
  madeVersions.delete(store);
}

/**
 * Points a photo at an edited version of its file; its frames keep their crops. All photos of one `step` are one undo step,
 * which gives them their earlier files back. False when the version can't be read: the photo then stays as it is.
 */
export async function switchToVersion(store: ProjectStore, photoId: string, path: string, step: object): Promise<boolean> {
  const version = await readVersion(path);
  return version ? switchTo(store, photoId, version, step) : false;
}

async function readVersion(path: string): Promise<RegeneratedPhoto | undefined> {
  const read = await hostBridge()
    .regenerateThumbnails(path, { thumbnailOnly: true })
    .catch((cause: unknown) => console.error('[EditedPhotos]', path, cause));
  return read ?? undefined;
}

function switchTo(store: ProjectStore, photoId: string, version: RegeneratedPhoto, step: object): boolean {
  if (!photosById(store.project).has(photoId)) return false;
  store.change(
    'Use edited photo',
    project => ({ ...project, images: project.images.map(photo => (photo.id === photoId ? withVersion(photo, version) : photo)) }),
    { step, restoresPhotoFiles: true, changedSpreadId: spreadElsewhere(store, photoId) },
  );
  pointOutPhotos(store.view, [photoId]);
  return true;
}

/** Where the photo is to be seen when the spread on screen doesn't have it: editors take their time, and the user goes on meanwhile. */
function spreadElsewhere({ project, currentSpreadId }: ProjectStore, photoId: string): string | undefined {
  const spreadIds = framesHolding(project, photoId).map(({ spreadId }) => spreadId);
  return spreadIds.includes(currentSpreadId) ? undefined : spreadIds[0];
}

function withVersion({ faceData, ...photo }: ImageFile, made: RegeneratedPhoto): ImageFile {
  const { naturalWidth, naturalHeight } = made;
  const size = naturalWidth && naturalHeight ? { naturalWidth, naturalHeight } : {};
  const hasOtherSize = 'naturalWidth' in size && (naturalWidth !== photo.naturalWidth || naturalHeight !== photo.naturalHeight);
  return {
    ...photo,
    ...size,
    ...(faceData !== undefined && !hasOtherSize && { faceData }),
    originalPath: made.originalPath,
    sourcePath: photo.sourcePath ?? photo.originalPath,
    sourceName: photo.sourceName ?? (nameInPath(photo.originalPath) || photo.name),
    name: made.name || photo.name,
    thumbnailUrl: made.thumbnailUrl,
    previewUrl: made.previewUrl,
    dateModified: made.dateModified,
  };
}

export interface SentVersion {
  /** What the editor opens. */
  path: string;
  /** As the user knew the photo until now. */
  name: string;
  /** It was made earlier, and the book uses it already. */
  isReopened: boolean;
  /** Uses it in the book from now on. */
  use(): void;
}

/**
 * Makes a version of each photo for an editor to work on. The book uses it once the editor has it. Photos of which no version
 * could be made are left out, since the editor would save over the originals; the user is told why. None is left when the signal
 * has ended it.
 */
export async function versionsForEditor(store: ProjectStore, paths: readonly string[], signal: AbortSignal): Promise<SentVersion[]> {
  const known = madeVersions.get(store) ?? new Set();
  madeVersions.set(store, known);
  const step = {};
  const versions: SentVersion[] = [];
  const copies: string[] = [];
  for (const path of paths) {
    if (signal.aborted) break;
    const photo = photosByPath(store.project).get(path);
    if (!photo) continue; // removed meanwhile
    if (known.has(path)) {
      versions.push({ path, name: photo.name, isReopened: true, use: () => undefined });
      continue;
    }
    const made = await hostBridge().createEditVersion(path);
    if (!made.success) {
      notify('error', `Could not create a new version of ${photo.name}: ${made.error}`, { durationMs: editNoticeMs });
      continue;
    }
    copies.push(made.newPath);
    if (signal.aborted) break;
    const version = await readVersion(made.newPath);
    if (!version) {
      notify('error', `${photo.name} was copied to Edited Images but could not be read, so it wasn't sent.`, { durationMs: editNoticeMs });
      continue;
    }
    const use = (): void => {
      if (switchTo(store, photo.id, version, step)) known.add(made.newPath);
    };
    versions.push({ path: made.newPath, name: photo.name, isReopened: false, use });
  }
  if (!signal.aborted) return versions;
  await hostBridge().dropEditVersions(copies);
  return [];
}
