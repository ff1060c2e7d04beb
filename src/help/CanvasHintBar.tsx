import { clsx } from 'clsx';
import { useEffect, useState } from 'react';
import { isCoverShown } from '../project/derived';
import { useEditorView } from '../project/editorView';
import { useProjectState } from '../project/useProject';
import { watchKeys } from '../window/keys';
import { canvasHint, longestHint, multiSelectHint } from './canvasHint';

/** A few lines at the foot of the editor's side column. It has room for the longest hint at once, or what lies above would move with each. */
export function CanvasHintBar() {
  const isMultiSelectActive = useMultiSelectKey();
  const isCoverActive = useProjectState(isCoverShown);
  const hint = useEditorView(view => canvasHint({ ...view, isCoverActive, isMultiSelectActive }));
  return (
    <p
      lang="en"
      data-longest={longestHint}
      className={clsx(
        'grid min-h-[75px] shrink-0 border-t border-line px-3 py-[5px] text-xs break-words hyphens-auto',
        'after:invisible after:[grid-area:1/1] after:content-[attr(data-longest)]',
        hint === multiSelectHint ? 'font-medium text-accent-text' : 'text-muted',
      )}
    >
      <span className="[grid-area:1/1]">{hint}</span>
    </p>
  );
}

/** Whether Ctrl or Cmd is held. In another window it may be let go unheard. */
function useMultiSelectKey(): boolean {
  const [isHeld, setHeld] = useState(false);
  useEffect(() => {
    const letGo = (): void => setHeld(false);
    const stopWatching = watchKeys(({ ctrlKey, metaKey }) => setHeld(ctrlKey || metaKey));
    addEventListener('blur', letGo);
    return () => {
      stopWatching();
      removeEventListener('blur', letGo);
    };
  }, []);
  return isHeld;
}
