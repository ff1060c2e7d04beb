import { GripHorizontal, RotateCw, SlidersHorizontal, X } from 'lucide-react';
import { memo, type CSSProperties, type PointerEvent } from 'react';
import { flipAdjustedRotation } from '../../lib/drawing/flippedImage';
import type { FramePlace } from '../../lib/spreads/framesOnSpread';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import { chosenFrames } from '../../project/surfaceMode';
import { useUserSetting } from '../../settings/userSettings';
import type { ImageFile } from '../../types/photos';
import type { Placement } from '../../types/spreads';
import { useCanvas, useCanvasState } from '../canvas';
import { deleteFromLayout } from '../layoutEdit/layoutCommands';
import { bleedInsets, isCompact, type Surface } from '../surface';
import { useShownCrop } from '../useShownCrop';
import { toggleControl, useAdjustments, type Adjustment } from './adjustments';
import { PhotoButton } from './PhotoButton';
import { removeImagesWithMode } from './photoCommands';
import { RotationTrack } from './RotationTrack';
import { ZoomSlider } from './ZoomSlider';

interface HoverControlsProps {
  surface: Surface;
  place: FramePlace;
  placement: Placement;
  photo: ImageFile;
}

/** The controls of a photo, while the pointer is over it or its rotation track is open. */
export const HoverControls = memo(function HoverControls(props: HoverControlsProps) {
  const isHovered = useEditorView(view => chosenFrames(view).hoveredPlaceholder?.placeholderId === props.place.id);
  const isTurning = useCanvasState(({ openControl }) => openControl?.kind === 'rotation' && openControl.placeholderId === props.place.id);
  const isCovered = useEditorView(isSurfaceCovered);
  return (isHovered || isTurning) && !isCovered && <Controls {...props} isTurning={isTurning} />;
});

/** Below this there is no room for one button above the other. */
const lowPx = 72;

const panel = 'absolute flex items-center gap-0.5 rounded-md bg-black/60 p-0.5';

function Controls({ surface, place, placement, photo, isTurning }: HoverControlsProps & { isTurning: boolean }) {
  const canvas = useCanvas();
  const isInLayout = useEditorView(view => view.mode.name === 'layout');
  const showDragIcon = useUserSetting('showDragIcon');
  const showName = useUserSetting('showImageNameOnHover');
  const isSmall = isCompact(surface, place);
  const insets = bleedInsets(surface, place);
  const margin = 4 + 0.6 * surface.borderSizePt * surface.pxPerPt;
  const [left, right, bottom] = [margin + insets.left, margin + insets.right, margin + insets.bottom];
  const isLow = place.heightPt * surface.pxPerPt - insets.top - insets.bottom < lowPx;
  const editButton = (
    <div data-adjustment>
      <PhotoButton label="Edit image" onClick={() => toggleControl(canvas, 'compactControls', place.id)}>
        <SlidersHorizontal />
      </PhotoButton>
    </div>
  );

  return (
    <>
      {showDragIcon && !isTurning && (
        <div className="absolute inset-x-0 flex h-1/4 justify-center pt-1 text-white transition-colors hover:bg-black/25" style={{ top: insets.top }}>
          <GripHorizontal className="size-4 drop-shadow-[0_0_2px_rgb(0_0_0/0.8)]" />
        </div>
      )}
      <div className={panel} style={{ top: margin + insets.top, right }} {...pressOnControls}>
        {isSmall && isLow && editButton}
        <PhotoButton
          label={isInLayout ? 'Remove placeholder from template' : 'Remove image'}
          onClick={() => (isInLayout ? deleteFromLayout(canvas.store, [place.id]) : removeImagesWithMode(canvas, [place.id]))}
        >
          <X />
        </PhotoButton>
      </div>
      {showName && <NameLabel name={photo.name} style={{ left, right, bottom: bottom + (isSmall ? 24 : 34) }} />}
      {isSmall && !isLow && (
        <div className={panel} style={{ bottom, right }} {...pressOnControls}>
          {editButton}
        </div>
      )}
      {!isSmall && (
        <div className={panel} style={{ bottom, left, right }} {...pressOnControls}>
          <ControlsBar
            placement={placement}
            photo={photo}
            surface={surface}
            isTurning={isTurning}
            trackHeightPx={Math.max(48, place.heightPt * surface.pxPerPt - 80)}
          />
        </div>
      )}
    </>
  );
}

/** Of a long name the end can be what tells photos apart. */
function NameLabel({ name, style }: { name: string; style: CSSProperties }) {
  const showsEnd = useUserSetting('showEndOfImageName');
  return (
    <div className="pointer-events-none absolute flex justify-center" style={style}>
      <span dir={showsEnd ? 'rtl' : 'ltr'} className="truncate rounded-sm bg-black/70 px-1.5 text-xs text-white">
        <bdi>{name}</bdi>
      </span>
    </div>
  );
}

/** A press on a control isn't one on the photo, and the keys after it are meant for the design surface. */
const pressOnControls = {
  onPointerDown: (event: PointerEvent) => event.stopPropagation(),
  onPointerUp: ({ currentTarget }: PointerEvent) => currentTarget.closest<HTMLElement>('[data-spread-canvas]')?.focus({ preventScroll: true }),
};

interface ControlsBarProps extends Omit<HoverControlsProps, 'place'> {
  isTurning: boolean;
  trackHeightPx: number;
}

function ControlsBar({ surface, placement, photo, isTurning, trackHeightPx }: ControlsBarProps) {
  const canvas = useCanvas();
  const { grayscale, others } = useAdjustments(placement, surface.allImagesGrayscale);
  const { rotation, flipH } = useShownCrop(placement);
  const degrees = Math.round(flipAdjustedRotation(rotation, flipH));
  return (
    <>
      <AdjustmentButton {...grayscale} isDimmed={surface.allImagesGrayscale} />
      <div className="dark min-w-0 flex-1 px-1.5">
        <ZoomSlider placement={placement} label={`Zoom image ${photo.name}`} />
      </div>
      <div className="relative" data-adjustment>
        <PhotoButton
          label="Adjust rotation"
          tooltip={`Click to adjust rotation (${degrees}°) · ⇧ snap 15° · ⌥ fine adjust`}
          marked={degrees !== 0}
          onClick={() => toggleControl(canvas, 'rotation', placement.placeholderId)}
        >
          <RotateCw />
        </PhotoButton>
        {isTurning && <RotationTrack placement={placement} heightPx={trackHeightPx} />}
      </div>
      {others.map(adjustment => (
        <AdjustmentButton key={adjustment.label} {...adjustment} />
      ))}
    </>
  );
}

function AdjustmentButton({ icon, isOn, isDimmed = false, ...button }: Adjustment & { isDimmed?: boolean }) {
  return (
    <PhotoButton {...button} marked={isOn ?? false} className={isDimmed ? 'opacity-50' : ''}>
      {icon}
    </PhotoButton>
  );
}
