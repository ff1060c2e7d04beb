import type { FramePlace } from '../../lib/spreads/framesOnSpread';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import type { ImageFile } from '../../types/photos';
import type { Placement } from '../../types/spreads';
import { useCanvasState } from '../canvas';
import { isCompact, type Surface } from '../surface';
import { BorderSettings } from './BorderSettings';
import { FillEditor } from './FillEditor';
import { ImageControlsPopover } from './ImageControlsPopover';

interface OpenPanelProps {
  surface: Surface;
  frames: ReadonlyMap<string, { place: FramePlace; placement: Placement | undefined; photo: ImageFile | undefined }>;
}

/** The panel that stands beside one of the frames. */
export function OpenPanel({ surface, frames }: OpenPanelProps) {
  const open = useCanvasState(({ openControl }) => openControl);
  const isCovered = useEditorView(isSurfaceCovered);
  const { place, placement, photo } = (open && frames.get(open.placeholderId)) ?? {};
  if (!open || !place || !placement || isCovered) return null;
  if (open.kind === 'fill') return <FillEditor key={place.id} surface={surface} place={place} placement={placement} step={open.step} />;
  if (!photo) return null;
  if (open.kind === 'compactControls') return <ImageControlsPopover key={place.id} surface={surface} placement={placement} photo={photo} />;
  return open.kind === 'border' && !isCompact(surface, place) && <BorderSettings key={place.id} surface={surface} placement={placement} />;
}
