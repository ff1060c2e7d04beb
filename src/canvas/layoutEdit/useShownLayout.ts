import { useStore } from 'zustand';
import { layoutToEdit } from '../../project/changes/editLayout';
import { currentSpread } from '../../project/changes/spreadRecords';
import { useEditorView } from '../../project/editorView';
import { framePlaces } from '../../project/spreadLayouts';
import { chosenFrames } from '../../project/surfaceMode';
import { useProjectState } from '../../project/useProject';
import type { PlaceholderRect } from '../../types/templates';
import { useCanvas } from '../canvas';

/** The current spread as it is just now, in the middle of a gesture too. */
export function useShownLayout() {
  const { layoutDraft } = useCanvas();
  const draft = useStore(layoutDraft.state, state => state.draft);
  const project = useProjectState(state => state.project);
  const stored = useProjectState(currentSpread);
  const drafted = draft && draft.spreadId === stored?.id ? draft : null;
  const spread = drafted ? layoutDraft.drafted(drafted) : stored;
  const slots: readonly PlaceholderRect[] = drafted?.layout ?? (stored ? layoutToEdit(project, stored) : []);
  return { slots, places: spread ? framePlaces(project, spread) : [] };
}

export function useSelectedIds(): readonly string[] {
  return useEditorView(view => chosenFrames(view).selectedPlaceholderIds);
}
