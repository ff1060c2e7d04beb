import type { Project } from '../../types/openProject';
import type { ImageFile } from '../../types/photos';
import type { Spread } from '../../types/spreads';
import { hostBridge } from '../../window/hostBridge';
import { notify } from '../../window/notify';
import { backgroundFile } from '../changes/backgrounds';
import { photosByPath } from '../derived';
import type { ProjectStore } from '../projectStore';

/** Who sets a photo behind a spread waits for it, and is told when no preview of it can be made. Answers what stops that. */
export function followNewBackgrounds(store: ProjectStore): () => void {
  const awaited = new Map<string, string>(); // names by path
  const failed = new Set<string>();
  const stops = [
    store.state.subscribe(({ project }, before) => {
      for (const { originalPath, name, previewUrl } of backgroundsSet(project, before.project)) {
        if (previewUrl) continue;
        awaited.set(originalPath, name);
        if (failed.has(originalPath)) void hostBridge().regenerateThumbnails(originalPath); // now: the program tries again by itself much later, if at all
      }
    }),
    hostBridge().onPreviewGenerated(({ originalPath, previewUrl }) => {
      const name = awaited.get(originalPath);
      awaited.delete(originalPath);
      if (previewUrl) return void failed.delete(originalPath);
      failed.add(originalPath);
      if (name) notify('error', `Couldn't generate a preview for ${name}. The background may not display.`, { unasked: 'inTurn' });
    }),
  ];
  return () => stops.forEach(stop => stop());
}

/** The photos that lie behind a spread and didn't before. One whose file has moved is no new one. */
function backgroundsSet(project: Project, before: Project): ImageFile[] {
  if (project.spreads === before.spreads) return [];
  const photoBehind = ({ images }: Pick<Project, 'images'>, spread: Spread) => photosByPath({ images }).get(backgroundFile(spread) ?? '');
  const formerSpreads = new Map(before.spreads.map(spread => [spread.id, spread]));
  return project.spreads.flatMap(spread => {
    const former = formerSpreads.get(spread.id);
    if (!former || former.spreadBackgroundData === spread.spreadBackgroundData) return [];
    const photo = photoBehind(project, spread);
    return photo && photo.id !== photoBehind(before, former)?.id ? photo : [];
  });
}
