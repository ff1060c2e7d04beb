import { getCutoutDepth, isCutoutEnabled, resolveCutoutWallColor } from '../../lib/cover/cutoutRecess';
import { formatLengthWithUnit } from '../../lib/units';
import { type CoverPatch, updateCoverConfig } from '../../project/changes/cover';
import { useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import { largestOuterCornerPt } from '../../spread/spreadPicture';
import { Switch } from '../../ui/Switch';
import { ColorColumn, column, columns, Measure, Note, ResetLink } from './panelParts';
import { useCoverConfig } from './useCover';

/** Corners of the cover and of its photos, and how deep these lie in the material. */
export function StylePanel() {
  const store = useProjectStore();
  const config = useCoverConfig();
  const units = useUserSetting('units');
  const { outerCornerRadiusPt = 0, imageCornerRadiusPt = 0, cutoutWallColor, texture } = config;
  const slide = (patch: CoverPatch): void => updateCoverConfig(store, patch, { slides: true });
  const radius = (points: number, none: string): string => (points > 0 ? formatLengthWithUnit(points / 72, units) : none);
  const isCutout = isCutoutEnabled(config);
  const depth = getCutoutDepth(config);

  return (
    <div className={columns}>
      <div className={`${column} w-60!`}>
        <Measure
          label="Cover Corners"
          value={outerCornerRadiusPt}
          max={largestOuterCornerPt}
          text={radius(outerCornerRadiusPt, 'Square')}
          note="Rounds the outside corners of the cover itself."
          onSlide={value => slide({ outerCornerRadiusPt: value })}
        />
        <Measure
          label="Image Corners"
          value={imageCornerRadiusPt}
          max={72}
          text={radius(imageCornerRadiusPt, 'Off')}
          note="Rounds the corners of images placed on the cover."
          onSlide={value => slide({ imageCornerRadiusPt: value })}
        />
        <div className="border-t border-line pt-3">
          <Switch
            checked={isCutout}
            onCheckedChange={isOn => updateCoverConfig(store, { imageCutoutEffect: isOn })}
            aria-label="Toggle cover image cutout effect"
          >
            Cutout effect
          </Switch>
          <Note>Images read as recessed into the cover material, like a cameo cutout. Skipped for full-bleed images.</Note>
        </div>
        {isCutout && (
          <Measure
            label="Cutout Depth"
            value={depth}
            min={0.1}
            max={1}
            step={0.01}
            text={`${Math.round(100 * depth)}%`}
            note="How far the photo sinks into the cover material."
            onSlide={value => slide({ imageCutoutDepth: value })}
          />
        )}
      </div>
      {isCutout && (
        <ColorColumn
          title="Cutout Color"
          status={
            cutoutWallColor ? (
              <ResetLink onClick={() => updateCoverConfig(store, { cutoutWallColor: undefined })} />
            ) : (
              <span className="text-xs font-normal text-muted">Auto: from material</span>
            )
          }
          color={resolveCutoutWallColor(texture, cutoutWallColor)}
          onColor={color => slide({ cutoutWallColor: color })}
        >
          <Note>The material seen on the recess walls of the cutout.</Note>
        </ColorColumn>
      )}
    </div>
  );
}
