import { clsx } from 'clsx';
import { useStatusBar } from '../settings/statusBar';
import { canvasHint, multiSelectHint, type HintSituation } from './canvasHint';

/** One line at the foot of the editor's side column. */
export function CanvasHintBar(situation: HintSituation) {
  const hint = canvasHint(situation, useStatusBar(({ canvasHoverInfo }) => canvasHoverInfo));
  return (
    <p
      lang="en"
      className={clsx(
        'min-h-12 border-t border-line px-3 py-2 text-xs break-words hyphens-auto',
        hint === multiSelectHint ? 'font-medium text-accent-text' : 'text-muted',
      )}
    >
      {hint}
    </p>
  );
}
