import { creaseLimitsIn, defaultCreaseWidth, defaultSpineShadingDepth, spineLimitsIn } from '../../lib/cover/coverGeometry';
import { snapCrease, snapSpine } from '../../lib/cover/dragGuides';
import { spreadsInside } from '../../lib/spreads/coverAndInside';
import { formatLengthWithUnit } from '../../lib/units';
import { type CoverPatch, updateCoverConfig } from '../../project/changes/cover';
import { useProject, useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import type { CreaseStyle, SpineStyle } from '../../types/cover';
import { Segmented, type SegmentedOption } from '../../ui/Segmented';
import { column, columns, Head, Measure, Note, ResetLink } from './panelParts';
import { useCoverConfig, useCoverShape } from './useCover';

const spineStyles: readonly SegmentedOption<SpineStyle>[] = [
  { value: 'square', label: 'Square' },
  { value: 'rounded', label: 'Rounded' },
  { value: 'softcover', label: 'Scored' },
];
const creaseStyles: readonly SegmentedOption<CreaseStyle>[] = [
  { value: 'flush', label: 'Flush' },
  { value: 'scored', label: 'Scored' },
  { value: 'double', label: 'Double' },
  { value: 'groove', label: 'Groove' },
];

/** How the cover is bound. */
export function SpinePanel() {
  const store = useProjectStore();
  const config = useCoverConfig();
  const units = useUserSetting('units');
  const pages = useProject(project => 2 * spreadsInside(project).length);
  const { coverType, estimatedSpineIn, spineWidthIn, spineStyle, creaseStyle, creaseWidthIn } = useCoverShape();
  const length = (inches: number): string => formatLengthWithUnit(inches, units);
  const choose = (patch: CoverPatch): void => updateCoverConfig(store, patch);
  const slide = (patch: CoverPatch): void => updateCoverConfig(store, patch, { slides: true });
  const hasOwnSpine = typeof config.spineWidthIn === 'number';
  const hasOwnStyle = config.spineStyle !== undefined && config.spineStyle !== 'auto';
  const hasOwnCrease = config.creaseStyle !== undefined && config.creaseStyle !== 'auto';
  const depth = config.spineShadingDepth ?? defaultSpineShadingDepth;

  return (
    <div className={columns}>
      <div className={column}>
        <Measure
          label="Spine Width"
          value={spineWidthIn}
          min={spineLimitsIn.smallest}
          max={spineLimitsIn.largest}
          step={0.005}
          text={length(spineWidthIn)}
          status={hasOwnSpine ? 'Custom width' : `Auto estimate · ${pages} pages`}
          onReset={hasOwnSpine ? () => choose({ spineWidthIn: undefined }) : undefined}
          onSlide={value => slide({ spineWidthIn: value })}
          snap={value => snapSpine(value, estimatedSpineIn)}
        />
        <div>
          <Head>Spine Style</Head>
          <Segmented isWide label="Spine Style" value={spineStyle} options={spineStyles} onValueChange={next => choose({ spineStyle: next })} />
          <Note>
            {hasOwnStyle
              ? 'Square: album case. Rounded: trade-book round back. Scored: perfect-bound softcover folds.'
              : `Using this book's binding default: ${coverType === 'hardcover' ? 'Square (hardcover album)' : 'Scored (softcover)'}.`}
          </Note>
        </div>
      </div>
      <div className={column}>
        <div>
          <Head action={hasOwnCrease && <ResetLink onClick={() => choose({ creaseStyle: undefined })} />}>Crease Style</Head>
          <Segmented isWide label="Crease Style" value={creaseStyle} options={creaseStyles} onValueChange={next => choose({ creaseStyle: next })} />
          <Note>
            {hasOwnCrease
              ? 'Flush: tight joint. Scored: pressed crease. Double: bead hinge. Groove: French joint.'
              : 'Auto: paired to this binding and cover material.'}
          </Note>
        </div>
        <Measure
          label="Crease Width"
          value={creaseWidthIn}
          min={creaseLimitsIn.smallest}
          max={creaseLimitsIn.largest}
          step={0.005}
          text={length(creaseWidthIn)}
          status={config.creaseWidthIn === undefined ? 'Auto: binding default' : 'Custom width'}
          onReset={config.creaseWidthIn === undefined ? undefined : () => choose({ creaseWidthIn: undefined })}
          note="The hinge channel beside the spine. Cover content keeps clear of it and re-centers on the usable face."
          onSlide={value => slide({ creaseWidthIn: value })}
          snap={value => snapCrease(value, defaultCreaseWidth[creaseStyle])}
        />
        <Measure
          label="Binding Depth"
          value={depth}
          max={1}
          step={0.01}
          text={depth <= 0 ? 'Flat' : `${Math.round(100 * depth)}%`}
          note="How strongly the boards, joints, and spine shape the light. 0 shows flat artwork."
          onSlide={value => slide({ spineShadingDepth: value })}
        />
      </div>
    </div>
  );
}
