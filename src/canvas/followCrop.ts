import { findPlacement, findSpread, type PlaceholderRef } from '../project/changes/spreadRecords';
import { photoOf } from '../project/derived';
import { framePlaces } from '../project/spreadLayouts';
import type { FrameLayer } from '../spread/picture';
import { frameLayer, paperOf } from '../spread/spreadPicture';
import type { Project } from '../types/openProject';
import type { ImageTransform } from '../types/spreads';
import type { GestureSurface } from './canvas';

/** Draws a frame whenever a gesture changes the crop of its photo, and as it is stored when the gesture has ended. Answers what ends that. */
export function followCrop({ store, draft }: GestureSurface, at: PlaceholderRef, draw: (frame: FrameLayer) => void): () => void {
  const cropIn = ({ draft: running }: ReturnType<typeof draft.state.getState>): ImageTransform | undefined =>
    running?.at.spreadId === at.spreadId && running.at.placeholderId === at.placeholderId ? running.crop : undefined;
  const drawWith = (crop?: ImageTransform): void => {
    const frame = frameOf(store.project, at, crop);
    if (frame) draw(frame);
  };
  const running = cropIn(draft.state.getState());
  if (running) drawWith(running);
  return draft.state.subscribe((now, before) => {
    const crop = cropIn(now);
    if (crop || cropIn(before)) drawWith(crop);
  });
}

function frameOf(project: Project, at: PlaceholderRef, crop: ImageTransform | undefined): FrameLayer | undefined {
  const spread = findSpread(project, at.spreadId);
  const place = spread && framePlaces(project, spread).find(({ id }) => id === at.placeholderId);
  const placement = findPlacement(project, at);
  return place && placement && frameLayer(paperOf(project, spread), place, crop ? { ...placement, transform: crop } : placement, photoOf(project, placement));
}
