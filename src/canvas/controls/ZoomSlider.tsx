import { largestZoom } from '../../lib/turnedPhoto';
import type { Placement } from '../../types/spreads';
import { Slider } from '../../ui/Slider';
import { useCanvas } from '../canvas';
import { useShownCrop } from '../useShownCrop';

export function ZoomSlider({ placement, label }: { placement: Placement; label: string }) {
  const { zoom } = useCanvas();
  const scale = useShownCrop(placement, crop => crop.scale);
  return (
    <Slider
      label={label}
      value={scale}
      min={1}
      max={largestZoom}
      step={0.02}
      onValueChange={next => zoom.slideTo(placement.placeholderId, next)}
      onValueCommit={zoom.letGo}
    />
  );
}
