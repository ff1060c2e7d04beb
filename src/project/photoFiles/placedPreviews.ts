import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import type { ImageFile } from '../../types/photos';
import { backgroundFile, withBackgroundPreview } from '../changes/backgrounds';
import { findSpread } from '../changes/spreadRecords';
import { imageSpreadNumberMap, photosById, photosByPath } from '../derived';
import type { ProjectStore } from '../projectStore';
import { updatePhotoRecords } from './movedFiles';

/** So long without any news, and the progress is no longer shown: the files may lie in a cloud that doesn't answer. */
const stalledMs = 45_000;

/** So many at a time: the host works in turn, and photos that come into the library must not wait behind hundreds of previews. */
const maxRunning = 4;

/** A photo whose drive is away gets its preview soon after the drive is back. A file that is there and can't be read is tried a few times. */
const retryMs = 10_000;
const maxFailures = 3;

/** Previews that arrive shortly one after the other are stored together: each time the library looks through its photos. */
const storeMs = 250;

/** Photos get their 2000-pixel preview once they lie on a spread. Answers what stops that. */
export function providePreviews(store: ProjectStore): () => void {
  const asked = new Set<string>(); // once each: a file that can't be read would be asked for at every change
  const failures = new Map<string, number>(); // by path, while the file was there
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  const arrived = new Map<string, string>(); // by path
  let running = 0;
  let done = 0;
  let storeTimer: ReturnType<typeof setTimeout> | undefined;
  let stallTimer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  function showProgress(remaining: number): void {
    clearTimeout(stallTimer);
    if (remaining === 0) done = 0;
    const previewProgress = remaining > 0 ? { current: done, total: done + remaining } : null;
    store.view.setState({ previewProgress });
    if (previewProgress) stallTimer = setTimeout(() => store.view.setState({ previewProgress: null }), stalledMs);
  }

  async function ask({ originalPath, name }: ImageFile): Promise<void> {
    asked.add(originalPath);
    running++;
    const isMade = await makePreview(originalPath).catch(() => notify('error', `Failed to generate preview for ${name}.`, { unasked: 'inTurn' }));
    if (!isMade) failures.set(originalPath, 0);
    running--;
    done++;
    retryLater();
    goOn();
  }

  function retryLater(): void {
    if (failures.size > 0 && !isStopped) retryTimer ??= setTimeout(retryFailed, retryMs);
  }

  /** Without a word: the user works on with the thumbnail meanwhile. */
  async function retryFailed(): Promise<void> {
    const paths = photosWithoutPreview(store).flatMap(({ originalPath }) => (failures.has(originalPath) ? originalPath : []));
    const areThere =
      (await hostBridge()
        .checkFilesExist?.(paths, true)
        .catch(() => undefined)) ?? [];
    for (const path of paths.filter((_, index) => areThere[index])) {
      const count = (failures.get(path) ?? 0) + 1;
      if (isStopped || (await makePreview(path).catch(() => false)) || count === maxFailures) failures.delete(path);
      else failures.set(path, count);
    }
    retryTimer = undefined;
    retryLater();
  }

  function goOn(): void {
    const waiting = photosWithoutPreview(store).filter(({ originalPath }) => !asked.has(originalPath));
    const remaining = waiting.length + running;
    for (const photo of waiting.slice(0, maxRunning - running)) void ask(photo);
    if (remaining > 0 || done > 0) showProgress(remaining);
  }

  function storeArrived(): void {
    storeTimer = undefined;
    setPreviews(store, arrived);
    arrived.clear();
  }

  const stops = [
    store.state.subscribe(({ project }, before) => {
      if (project.spreads !== before.project.spreads || project.images !== before.project.images) goOn();
      if (project.background !== before.project.background) askForProjectBackground(store);
    }),
    hostBridge().onPreviewGenerated?.(({ originalPath, previewUrl }) => {
      if (!previewUrl) return;
      arrived.set(originalPath, previewUrl);
      storeTimer ??= setTimeout(storeArrived, storeMs);
    }),
    hostBridge().onPhotosMoved?.(moves => {
      for (const { originalPath, newPath } of moves) for (const path of [originalPath, newPath]) asked.delete(path); // another photo is there now
    }),
  ];
  goOn();
  askForBackgrounds(store);
  askForProjectBackground(store);
  return () => {
    isStopped = true;
    clearTimeout(retryTimer);
    clearTimeout(stallTimer);
    clearTimeout(storeTimer);
    stops.forEach(stop => stop?.());
  };
}

async function makePreview(path: string): Promise<boolean> {
  return (await hostBridge().regenerateThumbnails?.(path)) != null;
}

/** In the order of the book, but those on the spread in sight first. Those behind the spreads follow. */
function photosWithoutPreview({ project, currentSpreadId }: ProjectStore): ImageFile[] {
  const photos = photosById(project);
  const byPath = photosByPath(project);
  const behind = project.spreads.flatMap(spread => byPath.get(backgroundFile(spread) ?? '')?.id ?? []);
  const shown = findSpread(project, currentSpreadId)?.images.flatMap(({ imageId }) => imageId ?? []) ?? [];
  return [...new Set([...shown, ...imageSpreadNumberMap(project).keys(), ...behind])]
    .flatMap(id => photos.get(id) ?? [])
    .filter(({ previewUrl }) => !previewUrl);
}

function setPreviews(store: ProjectStore, previews: ReadonlyMap<string, string>): void {
  const stamp = `?t=${Date.now()}`; // an earlier photo of this path had the same address
  updatePhotoRecords(store, photo => {
    const previewUrl = previews.get(photo.originalPath);
    const isKnown = previewUrl === undefined || photo.previewUrl?.replace(/\?t=\d+$/, '') === previewUrl;
    return isKnown ? photo : { ...photo, previewUrl: previewUrl + stamp };
  });
}

/** Those of photos that aren't in the library. */
function askForBackgrounds(store: ProjectStore): void {
  const library = photosByPath(store.project);
  const paths = store.project.spreads
    .flatMap(spread => (spread.spreadBackgroundData?.previewUrl ? [] : (backgroundFile(spread) ?? [])))
    .filter(path => !library.has(path));
  for (const path of new Set(paths)) askForBackground(path, previewUrl => store.adjust(project => withBackgroundPreview(project, path, previewUrl)));
}

function askForProjectBackground(store: ProjectStore): void {
  const { imagePath, previewUrl: known } = store.project.background;
  if (!imagePath || known) return;
  askForBackground(imagePath, previewUrl =>
    store.adjust(project => (project.background.imagePath === imagePath ? { ...project, background: { ...project.background, previewUrl } } : project)),
  );
}

/** Without one the page goes on showing the thumbnail, or the photo itself. */
function askForBackground(path: string, onMade: (previewUrl: string) => void): void {
  void hostBridge()
    .generateBackgroundPreview?.(path, { forceRegenerate: false })
    .then(
      answer => answer.success && onMade(answer.previewUrl),
      cause => console.warn('[ProjectPersistence] Failed to generate background preview:', cause),
    );
}
