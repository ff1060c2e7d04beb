import { finishedLayout } from '../../lib/layoutEdit/finishedLayout';
import type { SnapGuides } from '../../lib/layoutEdit/snapGuides';
import { isSame } from '../../lib/records';
import { layoutToEdit, withEditedLayout } from '../../project/changes/editLayout';
import { withFramesFilled } from '../../project/changes/keepFramesFilled';
import { findSpread, type PlaceholderRef, putSpread } from '../../project/changes/spreadRecords';
import { createDraft } from '../../project/draft';
import type { ProjectStore } from '../../project/projectStore';
import { keepEqualParts } from '../../spread/keepEqualParts';
import type { FrameLayer } from '../../spread/picture';
import { spreadPicture } from '../../spread/spreadPicture';
import type { Project } from '../../types/openProject';
import type { Spread } from '../../types/spreads';
import type { PlaceholderRect } from '../../types/templates';

/** A layout that is changing under the user's hand. */
export interface LayoutDraft {
  spreadId: string;
  /** At the press. */
  before: readonly PlaceholderRect[];
  layout: readonly PlaceholderRect[];
  guides: SnapGuides;
  /** Edges stay exactly where they were dragged; else those that nearly meet are joined at the end. */
  isExact: boolean;
}

/** Layouts that gestures left behind: their frames are there already, and don't glide to their places. */
const settledLayouts = new WeakSet<readonly PlaceholderRect[]>();
export const isSettled = ({ layout }: Pick<Spread, 'layout'>): boolean => layout !== undefined && settledLayouts.has(layout);

export function createLayoutDraft(store: ProjectStore) {
  const { state, begin } = createDraft<LayoutDraft>(store, { label: 'Edit layout', apply });
  const drafted = createDraftedSpread(store);
  let last: { spread?: Spread; frames: ReadonlyMap<string, FrameLayer> } = { frames: new Map() };

  /** The frames of a spread as they are now. One that hasn't changed is the same record as before. */
  function framesOf(spread: Spread): ReadonlyMap<string, FrameLayer> {
    if (last.spread === spread) return last.frames;
    const frames = new Map<string, FrameLayer>();
    for (const layer of spreadPicture(store.project, spread).layers) {
      if (layer.kind === 'frame') frames.set(layer.id, keepEqualParts(last.frames.get(layer.id), layer));
    }
    last = { spread, frames };
    return frames;
  }

  /** Draws a frame whenever a gesture changes it, and as it is stored when the gesture has ended. Answers what ends that. */
  function follow({ spreadId, placeholderId }: PlaceholderRef, draw: (frame: FrameLayer) => void): () => void {
    let drawn: FrameLayer | undefined;
    let isOver = false;
    function drawNow(): void {
      const { draft } = state.getState();
      const spread = draft?.spreadId === spreadId ? drafted(draft) : findSpread(store.project, spreadId);
      const frame = spread && framesOf(spread).get(placeholderId);
      if (frame && frame !== drawn && !isOver) draw((drawn = frame));
    }
    const stop = state.subscribe(({ draft }, { draft: before }) => {
      if ((draft ?? before)?.spreadId !== spreadId) return;
      drawNow();
      if (!draft) queueMicrotask(drawNow); // an undo that ended the gesture takes it back in the same breath, and React sees no change
    });
    return () => {
      isOver = true;
      stop();
    };
  }

  return { state, begin, follow, drafted };
}

/** The spread with the draft in it; the same record for the same draft. */
function createDraftedSpread(store: ProjectStore) {
  let last: { draft: LayoutDraft; spread: Spread | undefined } | undefined;
  return (draft: LayoutDraft): Spread | undefined => {
    if (last?.draft !== draft) {
      const { project } = store;
      const spread = findSpread(project, draft.spreadId);
      const edited = spread && withFramesFilled(project, putSpread(project, withEditedLayout(spread, draft.layout)));
      last = { draft, spread: edited && findSpread(edited, draft.spreadId) };
    }
    return last.spread;
  };
}

function apply(project: Project, { spreadId, before, layout, isExact }: LayoutDraft): Project {
  const spread = findSpread(project, spreadId);
  const finished = spread && finishedLayout(before, layout, isExact);
  if (!finished || !isSame(layoutToEdit(project, spread), before)) return project; // photos that came in meanwhile have brought another layout
  settledLayouts.add(finished);
  return putSpread(project, withEditedLayout(spread, finished));
}
