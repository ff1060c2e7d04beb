import { isSameCrop } from '../lib/photoInFrame';
import { withCrop } from '../project/changes/placements';
import { findPlacement, type PlaceholderRef } from '../project/changes/spreadRecords';
import { createDraft } from '../project/draft';
import type { ProjectStore } from '../project/projectStore';
import type { Project } from '../types/openProject';
import type { ImageTransform } from '../types/spreads';

interface CropDraft {
  at: PlaceholderRef;
  photoId: string | undefined;
  /** How the photo looks now. */
  crop: ImageTransform;
  /** How it will look when it has come to rest: this is stored. */
  final: ImageTransform;
}

/** One gesture on one photo. */
export interface CropGesture {
  /** Answers false when the gesture is over. */
  show(crop: ImageTransform, final?: ImageTransform): boolean;
  end(): void;
}

/** The crop that is changing under the user's hand. The photo draws it at once. */
export function createCropDraft(store: ProjectStore) {
  const draft = createDraft<CropDraft>(store, { label: 'Crop photo', apply });

  function begin(at: PlaceholderRef): CropGesture {
    const { show, end } = draft.begin();
    const photoId = findPlacement(store.project, at)?.imageId;
    return { show: (crop, final = crop) => show({ at, photoId, crop, final }), end };
  }

  return { ...draft, begin };
}

/** Another photo may have come into the frame meanwhile. */
function apply(project: Project, { at, photoId, final }: CropDraft): Project {
  const { imageId, transform } = findPlacement(project, at) ?? {};
  return transform && imageId === photoId && !isSameCrop(transform, final) ? withCrop(project, at, final) : project;
}
