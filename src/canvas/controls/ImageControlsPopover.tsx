import { RotateCw } from 'lucide-react';
import { useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { flipAdjustedRotation } from '../../lib/drawing/flippedImage';
import { normalizeRotation } from '../../lib/drawing/snapping';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import type { ImageFile } from '../../types/photos';
import type { Placement } from '../../types/spreads';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { Popover } from '../../ui/Popover';
import { Slider } from '../../ui/Slider';
import { useCanvas, useCanvasState } from '../canvas';
import { startTurning, type Turning } from '../gestures/turnPhoto';
import type { Surface } from '../surface';
import { useShownCrop } from '../useShownCrop';
import { useAdjustments } from './adjustments';
import { ZoomSlider } from './ZoomSlider';

interface ImageControlsPopoverProps {
  surface: Surface;
  placement: Placement;
  photo: ImageFile;
}

/** The panel opens under the pointer's way: leaving it counts only after this time. */
const openingMs = 500;

/** The controls of a photo that is too small to carry them. */
export function ImageControlsPopover({ surface, placement, photo }: ImageControlsPopoverProps) {
  const { state } = useCanvas();
  const isOpen = useCanvasState(({ openControl }) => openControl?.kind === 'compactControls' && openControl.placeholderId === placement.placeholderId);
  const isCovered = useEditorView(isSurfaceCovered);
  const openedMs = useRef(0);
  if (!isOpen || isCovered) return null;

  const frame = document.querySelector(`[data-placeholder-id="${CSS.escape(placement.placeholderId)}"]`)?.getBoundingClientRect();
  const close = () => state.setState({ openControl: null });
  return createPortal( // out of the sliding strip, in which no place of the window can be named
    <Popover
      open
      onOpenChange={open => !open && close()}
      at={frame && { x: frame.left + frame.width / 2, y: frame.bottom }}
      className="w-80"
      aria-label={`Edit ${photo.name}`}
      data-adjustment
      onOpenAutoFocus={event => {
        event.preventDefault();
        openedMs.current = performance.now();
      }}
      onInteractOutside={event => isAdjustment(event.target) && event.preventDefault()} // its own button closes it
      onPointerLeave={() => performance.now() - openedMs.current > openingMs && close()}
    >
      <PanelContent surface={surface} placement={placement} />
    </Popover>,
    document.body,
  );
}

function isAdjustment(target: EventTarget | null): boolean {
  return target instanceof Element && target.closest('[data-adjustment]') !== null;
}

function PanelContent({ surface, placement }: Omit<ImageControlsPopoverProps, 'photo'>) {
  const { grayscale, others } = useAdjustments(placement, surface.allImagesGrayscale);
  const { rotation, flipH } = useShownCrop(placement);
  const [isTurning, setIsTurning] = useState(false);
  const degrees = Math.round(flipAdjustedRotation(rotation, flipH));
  return (
    <>
      <span className="text-sm text-muted">Zoom</span>
      <ZoomSlider placement={placement} label="Zoom" />
      <div className="mt-1 flex gap-1">
        <IconButton label={grayscale.label} tooltip={grayscale.tooltip} pressed={grayscale.isOn} onClick={grayscale.onClick}>
          {grayscale.icon}
        </IconButton>
        <IconButton label="Adjust rotation" tooltip={`Rotation (${degrees}°)`} pressed={isTurning} onClick={() => setIsTurning(!isTurning)}>
          <RotateCw />
        </IconButton>
        {others.map(({ label, tooltip = label, icon, onClick }) => (
          <IconButton key={label} label={label} tooltip={tooltip} onClick={onClick}>
            {icon}
          </IconButton>
        ))}
      </div>
      {isTurning && <RotationSection placement={placement} degrees={degrees} />}
    </>
  );
}

function RotationSection({ placement: { placeholderId }, degrees }: { placement: Placement; degrees: number }) {
  const canvas = useCanvas();
  const turning = useRef<Turning>(undefined);
  const isSnapping = useRef(false);

  function turnTo(value: number): void {
    turning.current ??= startTurning(canvas, placeholderId);
    turning.current?.to(normalizeRotation(value, isSnapping.current));
  }

  function end(): void {
    turning.current?.end();
    turning.current = undefined;
  }

  return (
    <div className="mt-3 border-t border-line pt-2" onPointerMoveCapture={event => (isSnapping.current = event.shiftKey)}>
      <Slider label="Rotation" readout={`${degrees}°`} value={degrees} min={-180} max={180} onValueChange={turnTo} onValueCommit={end} />
      <div className="flex items-center justify-between gap-3 text-xs text-muted">
        Hold Shift to snap to 15°
        <Button
          size="sm"
          variant="quiet"
          onClick={() => {
            turnTo(0);
            end();
          }}
        >
          Reset to 0°
        </Button>
      </div>
    </div>
  );
}
