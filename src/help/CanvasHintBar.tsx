import { clsx } from 'clsx';
import { useEditorView } from '../project/editorView';
import { useProjectState } from '../project/useProject';
import { canvasHint, multiSelectHint } from './canvasHint';

/** One line at the foot of the editor's side column. */
export function CanvasHintBar({ isMultiSelectActive = false }: { isMultiSelectActive?: boolean }) {
  const isCoverActive = useProjectState(({ project, currentSpreadId }) => project.spreads.find(({ id }) => id === currentSpreadId)?.isCover === true);
  const hint = useEditorView(view => canvasHint({ ...view, isCoverActive, isMultiSelectActive }));
  return (
    <p
      lang="en"
      className={clsx(
        'min-h-[75px] shrink-0 border-t border-line px-3 py-2 text-xs break-words hyphens-auto',
        hint === multiSelectHint ? 'font-medium text-accent-text' : 'text-muted',
      )}
    >
      {hint}
    </p>
  );
}
