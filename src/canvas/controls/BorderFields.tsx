import { hexToRgba, rgbaToHex } from '../../lib/drawing/colors';
import { useProjectStore } from '../../project/useProject';
import type { IndividualBorder } from '../../types/spreads';
import { ColorPicker } from '../../ui/color/ColorPicker';
import { Segmented } from '../../ui/Segmented';
import { Slider } from '../../ui/Slider';
import { changeBorder } from './frameCommands';

interface BorderFieldsProps {
  placeholderId: string;
  border: IndividualBorder;
  /** Over its size, where the panel doesn't say already that it is about a border. */
  sizeLabel?: string;
  /** Among other things of a filled frame, which may well have no border: then it needs no colour either. */
  isOfFill?: boolean;
  maxPt: number;
  stepPt?: number;
  /** A photo shown whole can wear the border itself, or leave it to its frame. */
  showsAnchor?: boolean;
  /** Names the undo step; without it each slide is one. */
  step?: symbol;
}

/** Size and colour of a frame's own border. */
export function BorderFields({
  placeholderId,
  border,
  sizeLabel = 'Size',
  isOfFill = false,
  maxPt,
  stepPt = 0.5,
  showsAnchor = false,
  step,
}: BorderFieldsProps) {
  const store = useProjectStore();
  const change = (part: Partial<IndividualBorder>) => changeBorder(store, placeholderId, before => ({ ...before, ...part }), step);
  return (
    <>
      <Slider
        label={sizeLabel}
        aria-label="Border Size"
        readout={isOfFill && border.size === 0 ? 'None' : `${border.size.toFixed(1)} pt`}
        value={border.size}
        min={0}
        max={maxPt}
        step={stepPt}
        onValueChange={size => change({ size })}
      />
      {showsAnchor && (
        <div className="flex items-center justify-between gap-3">
          <span className="text-sm text-muted">Border Wraps</span>
          <Segmented
            label="Border Wraps"
            value={border.anchor === 'placeholder' ? 'placeholder' : 'image'}
            onValueChange={anchor => change({ anchor })}
            options={[
              { value: 'image', label: 'Photo' },
              { value: 'placeholder', label: 'Placeholder' },
            ]}
          />
        </div>
      )}
      {(border.size > 0 || !isOfFill) && (
        <div className="flex flex-col gap-1.5">
          <span className="text-sm text-muted">{isOfFill ? 'Border color' : 'Color'}</span>
          <ColorPicker color={border.color} hideOpacity onChange={color => change({ color: hexToRgba(rgbaToHex(color)) })} />
        </div>
      )}
    </>
  );
}
