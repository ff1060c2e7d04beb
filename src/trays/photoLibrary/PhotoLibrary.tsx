import { clsx } from 'clsx';
import { ExternalLink, Images, Maximize2, Minimize2 } from 'lucide-react';
import { type KeyboardEvent, type PointerEvent, type ReactNode, type SyntheticEvent, useContext, useRef, useState } from 'react';
import { useEditorView } from '../../project/editorView';
import { useProject, useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import { IconButton } from '../../ui/IconButton';
import { TrayHead } from '../../ui/TrayHead';
import { detachLibrary } from './detachLibrary';
import { DropArea } from './DropArea';
import { FilterBar } from './FilterBar';
import type { LibraryPlace } from './gridGeometry';
import { createPreview } from '../../imagePreview/imagePreview';
import { ImagePreviewDialog } from '../../imagePreview/ImagePreviewDialog';
import { LibraryFooter, useThumbnailSize } from './LibraryFooter';
import { RemoteLibraryContext, useLibraryCommands } from './libraryCommands';
import { type ShownGrid, startMarquee } from './marquee';
import { PhotoGrid } from './PhotoGrid';
import type { ListSelection } from '../listSelection';
import { isOnScrollbar } from '../onScrollbar';
import { SidePanel } from './SidePanel';
import { useLibraryKeys } from './useLibraryKeys';
import { useSelectionWithin, useVisiblePhotos } from './visiblePhotos';

interface PhotoLibraryProps {
  /** Stands beside the photos in the full window. */
  spreadsRail?: ReactNode;
  /** In a window of its own: what the header offers in place of the tray's own buttons. */
  windowControls?: ReactNode;
}

/** The project's photos: to look through, to choose from, and to drag onto spreads. */
export function PhotoLibrary({ spreadsRail, windowControls }: PhotoLibraryProps) {
  const store = useProjectStore();
  const { createSpread } = useLibraryCommands();
  const hasOwnWindow = useContext(RemoteLibraryContext) !== null;
  const place = usePlace();
  const isColumn = hasOwnWindow || place === 'left';
  const { filters, changeFilters, folders, visible } = useVisiblePhotos();
  const hasPhotos = useProject(({ images }) => images.length > 0);
  const showFolderNames = useUserSetting('showFolderNames');
  const thumbnailSize = useThumbnailSize();
  const [anchor, setAnchor] = useState<ListSelection['anchor']>(null);
  const shownGrid = useRef<ShownGrid>(null);
  const [preview] = useState(createPreview);
  useSelectionWithin(visible, anchor, setAnchor);
  useLibraryKeys({ visible, anchor, preview });

  function onPointerDown(event: PointerEvent) {
    const grid = shownGrid.current;
    const isFree = event.button !== 2 && isOwn(event) && !(event.target as Element).closest(notForMarquee);
    if (grid && isFree && !isOnScrollbar(event.nativeEvent)) startMarquee(store.view, grid, event);
  }

  function onKeyDown(event: KeyboardEvent) {
    const isEnter = event.key === 'Enter' && !event.ctrlKey && !event.metaKey && !event.altKey && !event.repeat;
    const { selectedPhotoIds } = store.view.getState();
    if (!isEnter || !isOwn(event) || selectedPhotoIds.length === 0) return;
    event.preventDefault();
    const photos = new Map(visible.map(photo => [photo.id, photo]));
    createSpread(selectedPhotoIds.flatMap(id => photos.get(id) ?? []));
  }

  const filterProps = { filters, folders, onChange: changeFilters };
  return (
    <section
      aria-label="Photo Library"
      data-editor-part="photos"
      tabIndex={-1}
      onPointerDown={onPointerDown}
      onKeyDown={onKeyDown}
      className="@container flex h-full flex-col bg-panel outline-none"
    >
      <Header>{windowControls ?? <TrayControls />}</Header>
      <div className={clsx('flex min-h-0 flex-1', isColumn && 'flex-col')}>
        {isColumn ? <FilterBar {...filterProps} /> : <SidePanel {...filterProps} isFullscreen={place === 'fullscreen'} spreadsRail={spreadsRail} />}
        <DropArea {...filterProps}>
          {visible.length > 0 && (
            <PhotoGrid
              photos={visible}
              filters={filters}
              place={place}
              thumbnailSize={thumbnailSize}
              showFolders={showFolderNames && folders.length > 1}
              anchor={anchor}
              onAnchorChange={setAnchor}
              ref={shownGrid}
              showPreview={photo => void preview.show(photo)}
            />
          )}
        </DropArea>
        {isColumn && hasPhotos && <LibraryFooter />}
      </div>
      <ImagePreviewDialog preview={preview} />
    </section>
  );
}

function usePlace(): LibraryPlace {
  const isFullscreen = useEditorView(view => view.isPhotoLibraryFullscreen);
  const hasOwnWindow = useContext(RemoteLibraryContext) !== null;
  const layout = useUserSetting('trayLayout');
  return isFullscreen || hasOwnWindow ? 'fullscreen' : layout === 'default' ? 'left' : 'bottom';
}

function Header({ children }: { children: ReactNode }) {
  const selectedCount = useEditorView(({ selectedPhotoIds }) => selectedPhotoIds.length);
  return (
    <TrayHead icon={<Images />} title="Photo Library">
      {selectedCount > 0 && (
        <span className="rounded-full bg-accent-soft px-1.5 text-sm text-accent-text tabular-nums">
          {selectedCount}
          <span className="@max-[280px]:hidden"> selected</span>
        </span>
      )}
      {children}
    </TrayHead>
  );
}

function TrayControls() {
  const store = useProjectStore();
  const { view } = store;
  const isFullscreen = useEditorView(({ isPhotoLibraryFullscreen }) => isPhotoLibraryFullscreen);
  return (
    <>
      <IconButton size="sm" delay={0} label="Open Photo Library in a separate window" onClick={() => void detachLibrary(store)}>
        <ExternalLink />
      </IconButton>
      <IconButton
        size="sm"
        delay={0}
        label={isFullscreen ? 'Exit full screen (Esc or P)' : 'View Photo Library full screen (P)'}
        onClick={() => view.setState({ isPhotoLibraryFullscreen: !isFullscreen })}
      >
        {isFullscreen ? <Minimize2 /> : <Maximize2 />}
      </IconButton>
    </>
  );
}

/** Events of menus and dialogs, and of the spreads beside the photos, arrive here too. */
function isOwn({ target, currentTarget }: SyntheticEvent): boolean {
  return (target as Element).closest('[data-editor-part]') === currentTarget;
}

const roles = ['button', 'menuitem', 'option', 'slider', 'switch', 'tab', 'checkbox', 'radio', 'separator'];
const notForMarquee = ['button', 'input', 'select', 'textarea', 'a', 'label', '[data-photo-id]', ...roles.map(role => `[role="${role}"]`)].join();
