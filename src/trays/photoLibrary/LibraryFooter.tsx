import { ImagePlus } from 'lucide-react';
import { useContext } from 'react';
import { useEditorView } from '../../project/editorView';
import { useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import { Button } from '../../ui/Button';
import { Slider } from '../../ui/Slider';
import { Tooltip } from '../../ui/Tooltip';
import { thumbnailSizes } from './gridGeometry';
import { RemoteLibraryContext, useLibraryCommands } from './libraryCommands';

/** The size that the user chose, else the usual one for the edge at which the library is docked. */
export function useThumbnailSize(): number {
  const chosen = useEditorView(view => view.photoThumbnailSize);
  const hasOwnWindow = useContext(RemoteLibraryContext) !== null;
  const isLeft = useUserSetting('trayLayout') === 'default' && !hasOwnWindow;
  return chosen ?? (isLeft ? thumbnailSizes.left : thumbnailSizes.bottom);
}

export function LibraryFooter() {
  const store = useProjectStore();
  const { addPhotos } = useLibraryCommands();
  const size = useThumbnailSize();
  return (
    <div className="flex flex-wrap items-center gap-x-4 gap-y-1 border-t border-line px-3 py-2">
      <Tooltip text="Thumbnail Size" side="top">
        <div className="min-w-24 grow-999">
          <Slider
            label="Thumbnail Size"
            value={size}
            onValueChange={photoThumbnailSize => store.view.setState({ photoThumbnailSize })}
            min={thumbnailSizes.min}
            max={thumbnailSizes.max}
            step={0.01}
          />
        </div>
      </Tooltip>
      <Button size="sm" onClick={() => void addPhotos()} className="grow">
        <ImagePlus />
        Add More Photos
      </Button>
    </div>
  );
}
