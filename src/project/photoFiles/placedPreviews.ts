import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import type { Project } from '../../types/openProject';
import type { ImageFile } from '../../types/photos';
import { imageSpreadNumberMap, photosById } from '../derived';
import type { ProjectStore } from '../projectStore';

/** So long without any news, and the progress is no longer shown: the files may lie in a cloud that doesn't answer. */
const stalledMs = 45_000;

/** Photos get their 2000-pixel preview once they lie on a spread. Answers what stops that. */
export function providePreviews(store: ProjectStore): () => void {
  const asked = new Set<string>(); // once each: a file that can't be read would be asked for at every change
  const pending = new Set<string>();
  let done = 0;
  let stallTimer: ReturnType<typeof setTimeout> | undefined;

  function showProgress(): void {
    clearTimeout(stallTimer);
    if (pending.size === 0) done = 0;
    const previewProgress = pending.size > 0 ? { current: done, total: done + pending.size } : null;
    store.view.setState({ previewProgress });
    if (previewProgress) stallTimer = setTimeout(() => store.view.setState({ previewProgress: null }), stalledMs);
  }

  async function ask({ originalPath, name }: ImageFile): Promise<void> {
    asked.add(originalPath);
    pending.add(originalPath);
    try {
      await hostBridge().regenerateThumbnails?.(originalPath);
    } catch {
      notify('error', `Failed to generate preview for ${name}.`);
    }
    pending.delete(originalPath);
    done++;
    showProgress();
  }

  function askForMissing(project: Project): void {
    const photos = photosById(project);
    const waiting = [...imageSpreadNumberMap(project).keys()]
      .flatMap(id => photos.get(id) ?? [])
      .filter(({ previewUrl, originalPath }) => !previewUrl && !asked.has(originalPath));
    if (waiting.length === 0) return;
    for (const photo of waiting) void ask(photo);
    showProgress();
  }

  const stops = [
    store.state.subscribe(({ project }, before) => {
      if (project.spreads !== before.project.spreads || project.images !== before.project.images) askForMissing(project);
    }),
    hostBridge().onPreviewGenerated?.(({ originalPath, previewUrl }) => {
      if (previewUrl) setPreview(store, originalPath, previewUrl);
    }),
  ];
  askForMissing(store.project);
  askForBackgrounds(store);
  return () => {
    clearTimeout(stallTimer);
    stops.forEach(stop => stop?.());
  };
}

function setPreview(store: ProjectStore, originalPath: string, previewUrl: string): void {
  const isOutdated = (photo: ImageFile): boolean => photo.originalPath === originalPath && photo.previewUrl?.replace(/\?t=\d+$/, '') !== previewUrl;
  if (!store.project.images.some(isOutdated)) return;
  store.adjust(project => ({ ...project, images: project.images.map(photo => (isOutdated(photo) ? { ...photo, previewUrl } : photo)) }));
}

/** Backgrounds of older projects may lack theirs. */
function askForBackgrounds(store: ProjectStore): void {
  const paths = store.project.spreads.flatMap(({ spreadBackgroundData: data }) => (data && !data.previewUrl && data.originalPath) || []);
  for (const path of new Set(paths)) {
    void hostBridge()
      .generateBackgroundPreview?.(path, { forceRegenerate: false })
      .then(
        answer => answer.success && setBackgroundPreview(store, path, answer.previewUrl),
        cause => console.warn('[ProjectPersistence] Failed to generate spread background preview:', cause),
      );
  }
}

function setBackgroundPreview(store: ProjectStore, path: string, previewUrl: string): void {
  store.adjust(project => ({
    ...project,
    spreads: project.spreads.map(spread => {
      const { spreadBackgroundData: data } = spread;
      return data?.originalPath === path ? { ...spread, spreadBackgroundData: { ...data, previewUrl } } : spread;
    }),
  }));
}
