import { ArrowLeftRight, BookOpen } from 'lucide-react';
import type { PointerEvent } from 'react';
import { useEditorView } from '../../project/editorView';
import { useProjectStore } from '../../project/useProject';
import { setUserSetting, useUserSetting } from '../../settings/userSettings';
import { IconButton } from '../../ui/IconButton';
import { TrayHead } from '../../ui/TrayHead';
import { isOnScrollbar } from '../onScrollbar';
import { SpreadsStrip } from './SpreadsStrip';
import { useSpreadsKeys } from './useSpreadsKeys';

/** All spreads of the book in a strip: below the design surface, at its left, or beside the photos of the full-screen library. */
export function SpreadsTray() {
  const { view } = useProjectStore();
  const isRail = useEditorView(({ isPhotoLibraryFullscreen }) => isPhotoLibraryFullscreen);
  const isLeft = useUserSetting('trayLayout') === 'swapped' || isRail;
  useSpreadsKeys();

  function onPointerDown({ target, currentTarget, button, nativeEvent }: PointerEvent) {
    const isOwn = currentTarget.contains(target as Node); // and not in a menu that the tray has opened
    if (isOwn && button === 0 && !(target as Element).closest('[data-spread-id]') && !isOnScrollbar(nativeEvent)) view.setState({ selectedSpreadIds: [] });
  }

  return (
    <section aria-label="Spreads" data-editor-part="spreads" onPointerDown={onPointerDown} className="flex h-full flex-col bg-panel">
      <TrayHead icon={<BookOpen />} title="Spreads">
        {!isRail && <SwapButton side={isLeft ? 'left' : 'bottom'} />}
      </TrayHead>
      <SpreadsStrip key={isLeft ? 'left' : 'bottom'} isVertical={isLeft} isRail={isRail} />
    </section>
  );
}

function SwapButton({ side }: { side: 'left' | 'bottom' }) {
  const [label, layout] =
    side === 'left'
      ? (['Swap trays: Move Spreads to bottom, Images to left', 'default'] as const)
      : (['Swap trays: Move Spreads to left, Images to bottom', 'swapped'] as const);
  return (
    <IconButton size="sm" data-swap-tray-button={side} label={label} onClick={() => setUserSetting('trayLayout', layout)}>
      <ArrowLeftRight />
    </IconButton>
  );
}
