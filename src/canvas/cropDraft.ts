import { createStore } from 'zustand/vanilla';
import { updateImageTransform } from '../project/changes/placements';
import { findSpread, type PlaceholderRef } from '../project/changes/spreadRecords';
import type { ProjectStore } from '../project/projectStore';
import type { ImageTransform } from '../types/spreads';

interface Draft {
  at: PlaceholderRef;
  /** How the photo looks now. */
  crop: ImageTransform;
  /** How it will look when it has come to rest: this is stored. */
  final: ImageTransform;
}

/** One gesture on one photo. */
export interface CropGesture {
  /** Answers false when the gesture is over: another one has begun, or the user did something else. */
  show(crop: ImageTransform, final?: ImageTransform): boolean;
  end(): void;
}

/**
 * The crop that is changing under the user's hand. The photo draws it at once; the project changes when the gesture ends,
 * so that one gesture is one undo step and nothing else is drawn meanwhile.
 */
export function createCropDraft(store: ProjectStore) {
  const state = createStore<{ draft: Draft | null }>(() => ({ draft: null }));
  let running: CropGesture | undefined;

  function begin(at: PlaceholderRef): CropGesture {
    finish();
    const gesture: CropGesture = {
      show(crop, final = crop) {
        if (running !== gesture) return false;
        state.setState({ draft: { at, crop, final } });
        return true;
      },
      end: () => running === gesture && finish(),
    };
    running = gesture;
    return gesture;
  }

  /** Stores the running gesture's result. Call it before anything else that the user does. */
  function finish(): void {
    running = undefined;
    const { draft } = state.getState();
    if (!draft) return;
    const stored = storedCrop(store, draft.at);
    if (stored && !isSameCrop(stored, draft.final)) updateImageTransform(store, draft.at, draft.final);
    state.setState({ draft: null });
  }

  return { state, begin, finish };
}

export function storedCrop({ project }: Pick<ProjectStore, 'project'>, { spreadId, placeholderId }: PlaceholderRef): ImageTransform | undefined {
  return findSpread(project, spreadId)?.images.find(placement => placement.placeholderId === placeholderId)?.transform;
}

/** A click on a photo, or a drag that comes back to where it began, changes nothing. */
function isSameCrop(crop: ImageTransform, other: ImageTransform): boolean {
  const { fit = 'cover', rotation = 0, flipH = false } = other;
  return (
    (['scale', 'focalX', 'focalY'] as const).every(value => Math.abs(crop[value] - other[value]) < 1e-9) &&
    (crop.fit ?? 'cover') === fit &&
    (crop.rotation ?? 0) === rotation &&
    (crop.flipH ?? false) === flipH
  );
}
