import type { ImageFile } from '../../types/photos';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { backgroundFile, withBackgroundFile } from '../changes/backgrounds';
import { findSpread } from '../changes/spreadRecords';
import { imageSpreadNumberMap, photosById, photosByPath } from '../derived';
import type { ProjectStore } from '../projectStore';
import { updatePhotoRecords } from './movedFiles';

/** So long without any news, and the progress is no longer shown: the files may lie in a cloud that doesn't answer. */
const stalledMs = 45_000;

/** So many at a time: the host works in turn, and photos that come into the library must not wait behind hundreds of previews. */
const maxRunning = 4;
/** A photo that takes longer is on its way from a cloud folder, and the next one is asked for meanwhile. */
const patienceMs = 5000;

/**
 * A photo whose drive is away gets its preview soon after the drive is back, and one that the disk had no room for once there is room.
 * A damaged file is tried a few times.
 */
const retryMs = 10_000;
const maxRetries = 3;

/** Previews that arrive shortly one after the other are stored together: each time the library looks through its photos. */
const storeMs = 250;

/** Photos get their 2000-pixel preview once they lie on a spread. Answers what stops that. */
export function providePreviews(store: ProjectStore): () => void {
  const asked = new Set<string>(); // once each: a file that can't be read would be asked for at every change
  const askedBehind = new Set<string>();
  const failures = new Map<string, number>(); // by path, while the file was there
  const hindered = new Set<string>(); // those whose last failure wasn't the photo's fault
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  const arrived = new Map<string, string>(); // by path
  let running = 0;
  let unanswered = 0;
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
    unanswered++;
    const trying = tryPreview(originalPath, 0, () => notify('error', `Failed to generate preview for ${name}.`, { unasked: 'inTurn' }));
    await forAWhile(trying);
    running--;
    goOn();
    await trying;
    unanswered--;
    done++;
    goOn();
  }

  async function tryPreview(path: string, failuresBefore: number, onError?: () => void): Promise<void> {
    hindered.delete(path);
    if (await makePreview(path).catch(() => onError?.())) return;
    const count = failuresBefore + (hindered.has(path) ? 0 : 1);
    if (count <= maxRetries) failures.set(path, count);
    retryLater();
  }

  function retryLater(): void {
    if (failures.size > 0 && !isStopped) retryTimer ??= setTimeout(retryFailed, retryMs);
  }

  /** Without a word: the user works on with the thumbnail meanwhile. */
  async function retryFailed(): Promise<void> {
    const needed = new Set(photosWithoutPreview(store).map(({ originalPath }) => originalPath));
    const paths = [...failures.keys()].filter(path => needed.has(path));
    const areThere =
      (await hostBridge()
        .checkFilesExist(paths, true)
        .catch(() => undefined)) ?? [];
    const waiting = paths.filter((_, index) => areThere[index]).values();
    let areHindered = false;
    async function retryInTurn(): Promise<void> {
      for (const path of waiting) {
        if (areHindered || isStopped) return;
        const failuresBefore = failures.get(path) ?? 0;
        failures.delete(path); // another failure puts it behind the others
        await forAWhile(tryPreview(path, failuresBefore));
        areHindered ||= hindered.has(path); // so are the others, most likely
      }
    }
    await Promise.all(Array.from({ length: maxRunning }, retryInTurn));
    retryTimer = undefined;
    retryLater();
  }

  function goOn(): void {
    if (isStopped) return; // the host would keep further previews with the next project
    const waiting = photosWithoutPreview(store).filter(({ originalPath }) => !asked.has(originalPath));
    const remaining = waiting.length + unanswered;
    for (const photo of waiting.slice(0, maxRunning - running)) void ask(photo);
    askForBackgrounds();
    if (remaining > 0 || done > 0) showProgress(remaining);
  }

  /** Those of photos that aren't in the library, or no longer since it uses a version of them. */
  function askForBackgrounds(): void {
    const library = photosByPath(store.project);
    for (const spread of store.project.spreads) {
      const path = backgroundFile(spread);
      if (!path || spread.spreadBackgroundData?.previewUrl || library.has(path) || askedBehind.has(path)) continue;
      askedBehind.add(path);
      askForBackground(store, path, previewUrl => store.adjustEverywhere(withBackgroundFile(path, { previewUrl })));
    }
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
    hostBridge().onPreviewGenerated(({ originalPath, previewUrl, mayComeLater }) => {
      if (mayComeLater) hindered.add(originalPath);
      if (!previewUrl) return;
      arrived.set(originalPath, previewUrl);
      storeTimer ??= setTimeout(storeArrived, storeMs);
    }),
    hostBridge().onPhotosMoved(moves => {
      for (const path of moves.flatMap(({ originalPath, newPath }) => [originalPath, newPath])) {
        asked.delete(path); // another photo is there now
        askedBehind.delete(path);
      }
    }),
  ];
  goOn();
  askForProjectBackground(store);
  return () => {
    isStopped = true;
    clearTimeout(retryTimer);
    clearTimeout(stallTimer);
    clearTimeout(storeTimer);
    stops.forEach(stop => stop());
  };
}

/** Until it has ended, or takes so long that the next photo had better not wait for it. */
function forAWhile(work: Promise<void>): Promise<void> {
  return Promise.race([work, new Promise<void>(resolve => setTimeout(resolve, patienceMs))]);
}

async function makePreview(path: string): Promise<boolean> {
  return (await hostBridge().regenerateThumbnails(path)) != null;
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

function askForProjectBackground(store: ProjectStore): void {
  const { imagePath, previewUrl: known } = store.project.background;
  if (!imagePath || known) return;
  askForBackground(store, imagePath, previewUrl =>
    store.adjust(project => (project.background.imagePath === imagePath ? { ...project, background: { ...project.background, previewUrl } } : project)),
  );
}

/** Without one the page goes on showing the thumbnail, or the photo itself. */
function askForBackground(store: ProjectStore, path: string, onMade: (previewUrl: string) => void): void {
  if (!store.isShown) return;
  void hostBridge()
    .generateBackgroundPreview(path, { forceRegenerate: false })
    .then(
      answer => {
        if (answer.success) onMade(answer.previewUrl);
        else if (answer.code === 'passes') setTimeout(() => askForBackground(store, path, onMade), retryMs);
      },
      cause => console.warn('[ProjectPersistence] Failed to generate background preview:', cause),
    );
}
