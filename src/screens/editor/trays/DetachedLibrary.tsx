import { clsx } from 'clsx';
import { PanelLeftOpen } from 'lucide-react';
import { useEffect } from 'react';
import { useEditorView, useEditorViewStore } from '../../../project/editorView';
import { IconButton } from '../../../ui/IconButton';
import { hostBridge } from '../../../window/hostBridge';
import type { TraySide } from './trayLimits';

/** In the photo library's place while that has a window of its own. */
export function DetachedLibrary({ side }: { side: TraySide }) {
  const isHidden = useEditorView(({ isFocusMode }) => isFocusMode);
  const view = useEditorViewStore();
  useEffect(() => {
    const deselect = (): void => view.setState({ selectedPhotoIds: [] });
    deselect();
    return deselect;
  }, [view]); // wherever the library comes to, it begins without a selection
  if (isHidden) return null;
  const isUpright = side !== 'bottom';
  return (
    <div className={clsx('flex shrink-0 items-center gap-2 border-line bg-panel p-1.5', isUpright ? 'w-9 flex-col border-r' : 'h-9 border-t')}>
      <IconButton size="sm" label="Photo Library is open in a separate window - click to bring it back" onClick={() => void hostBridge().closeLibraryWindow()}>
        <PanelLeftOpen />
      </IconButton>
      <span className={clsx('text-sm text-muted', isUpright && 'rotate-180 [writing-mode:vertical-rl]')}>Photo Library</span>
    </div>
  );
}
