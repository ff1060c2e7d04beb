import { GripHorizontal, RotateCw, SlidersHorizontal, Sun, X } from 'lucide-react';
import { memo, type CSSProperties, type PointerEvent } from 'react';
import { clampCornerRadius, getCornerRadiusPt } from '../../lib/drawing/corners';
import type { FramePlace } from '../../lib/spreads/framesOnSpread';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import { chosenFrames, editsLayout } from '../../project/surfaceMode';
import { useUserSetting } from '../../settings/userSettings';
import type { ImageFile } from '../../types/photos';
import type { Placement } from '../../types/spreads';
import { type OpenControl, useCanvas } from '../canvas';
import { deleteFromLayout } from '../layoutEdit/layoutCommands';
import { bleedInsets, isCompact, type Surface } from '../surface';
import { seenRotation, useShownCrop } from '../useShownCrop';
import { type Adjustment, toggleControl, useAdjustments, useOpenControl } from './adjustments';
import { ExposureTrack } from './ExposureTrack';
import { exposureText, toggleBorder } from './frameCommands';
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

/** The controls of a photo, while the pointer is over it or one of them is open. */
export const HoverControls = memo(function HoverControls(props: HoverControlsProps) {
  const isHovered = useEditorView(view => chosenFrames(view).hoveredPlaceholder?.placeholderId === props.place.id);
  const open = useOpenControl(props.place.id);
  const isCovered = useEditorView(isSurfaceCovered);
  return (isHovered || (open && open !== 'fill')) && !isCovered && <Controls {...props} open={open} />;
});

/** Below this there is no room for one button above the other. */
const lowPx = 72;

const panel = 'absolute flex items-center gap-0.5 rounded-md bg-black/60 p-0.5';

function Controls({ surface, place, placement, photo, open }: HoverControlsProps & { open: OpenControl['kind'] | undefined }) {
  const canvas = useCanvas();
  const isInLayout = useEditorView(view => editsLayout(view.mode));
  const showDragIcon = useUserSetting('showDragIcon');
  const showName = useUserSetting('showImageNameOnHover');
  const isSmall = isCompact(surface, place);
  const insets = bleedInsets(surface, place);
  const radiusPt = surface.isCover ? surface.cornerRadiusPt : getCornerRadiusPt(placement, surface.cornerRadiusPt);
  const roundedPt = 0.3 * clampCornerRadius(radiusPt, place.widthPt, place.heightPt); // what a round corner cuts off
  const margin = 4 + Math.max(0.6 * surface.borderSizePt, roundedPt) * surface.pxPerPt;
  const [left, right, bottom] = [margin + insets.left, margin + insets.right, margin + insets.bottom];
  const hasTrack = open === 'exposure' || open === 'rotation';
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
      {showDragIcon && !hasTrack && (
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
            open={open}
            trackHeightPx={Math.max(48, place.heightPt * surface.pxPerPt - 80)}
          />
        </div>
      )}
      {!isSmall && hasTrack && <Readout placement={placement} kind={open} style={{ left, right, bottom: bottom + (showName ? 63 : 35) }} />}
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

/** The value of the track that is open. */
function Readout({ placement, kind, style }: { placement: Placement; kind: 'exposure' | 'rotation'; style: CSSProperties }) {
  const degrees = useShownCrop(placement, seenRotation);
  const { exposure = 0 } = placement;
  const isNeutral = kind === 'exposure' ? exposure === 0 : Math.abs(degrees) < 1;
  return (
    <div className="pointer-events-none absolute flex justify-center" style={style}>
      <output className={`rounded-sm px-1.5 text-sm font-medium text-white tabular-nums ${isNeutral ? 'bg-accent' : 'bg-black/70'}`}>
        {kind === 'exposure' ? exposureText(exposure) : `${Math.round(degrees)}°`}
      </output>
    </div>
  );
}

interface ControlsBarProps extends Omit<HoverControlsProps, 'place'> {
  open: OpenControl['kind'] | undefined;
  trackHeightPx: number;
}

function ControlsBar({ surface, placement, photo, open, trackHeightPx }: ControlsBarProps) {
  const canvas = useCanvas();
  const { border, grayscale, others } = useAdjustments(placement, surface);
  const degrees = Math.round(useShownCrop(placement, seenRotation));
  const { placeholderId, exposure = 0 } = placement;

  /** A border that is new opens its settings too. */
  function onBorderClick(): void {
    if (!border.isOn) toggleBorder(canvas, placeholderId);
    toggleControl(canvas, 'border', placeholderId);
  }

  return (
    <>
      <div data-adjustment>
        <AdjustmentButton {...border} tooltip={border.isOn ? 'Border settings' : 'Enable image border'} onClick={onBorderClick} />
      </div>
      <AdjustmentButton {...grayscale} />
      <div className="relative" data-adjustment>
        <PhotoButton
          label="Adjust exposure"
          tooltip={`Click to adjust exposure (${exposureText(exposure)})`}
          marked={exposure !== 0}
          onClick={() => toggleControl(canvas, 'exposure', placeholderId)}
        >
          <Sun />
        </PhotoButton>
        {open === 'exposure' && <ExposureTrack placement={placement} heightPx={trackHeightPx} />}
      </div>
      <div className="dark min-w-0 flex-1 px-1.5">
        <ZoomSlider placement={placement} label={`Zoom image ${photo.name}`} />
      </div>
      <div className="relative" data-adjustment>
        <PhotoButton
          label="Adjust rotation"
          tooltip={`Click to adjust rotation (${degrees}°) · ⇧ snap 15° · ⌥ fine adjust`}
          marked={degrees !== 0}
          onClick={() => toggleControl(canvas, 'rotation', placeholderId)}
        >
          <RotateCw />
        </PhotoButton>
        {open === 'rotation' && <RotationTrack placement={placement} heightPx={trackHeightPx} />}
      </div>
      {others.map(adjustment => (
        <AdjustmentButton key={adjustment.label} {...adjustment} />
      ))}
    </>
  );
}

function AdjustmentButton({ icon, isOn, isDimmed = false, ...button }: Adjustment) {
  return (
    <PhotoButton {...button} marked={isOn ?? false} aria-disabled={isDimmed || undefined} className={isDimmed ? 'opacity-50' : ''}>
      {icon}
    </PhotoButton>
  );
}
