import { helpTopics } from '../../help/helpArticles';
import { HelpButton } from '../../help/HelpButton';
import { bookLimits } from '../../lib/bookLimits';
import { formatLengthValue, formatLengthWithUnit } from '../../lib/units';
import { askToClearBorders, askToClearCorners } from '../../project/changes/bookLook';
import { changeImageGap, refitLayouts } from '../../project/changes/imageGap';
import { useProject } from '../../project/useProject';
import type { UserSettings } from '../../settings/settingsTable';
import { setUserSetting, useUserSetting } from '../../settings/userSettings';
import { isUserChoice, ofBook, ofUser } from '../bound';
import { PrintVendorInfo } from '../PrintVendorInfo';
import type { Row } from '../rows';
import type { SettingsSection } from '../sections';

/** How the book looks, and the guides of its print shop. */
export const projectSettings: SettingsSection = {
  key: 'project',
  title: 'Project Settings',
  words:
    'background color, background image, wallpaper, opacity, image borders, border size, border color, corner rounding, rounded corners, radius, ' +
    'image gap, spacing, bleed, trim, safety margin, bleed area visibility, print vendor, book size, page size, spread size, dpi, dimensions, template editor',
  rows: [
    {
      kind: 'slider',
      place: 'imageGap',
      label: 'Image Gap',
      value: { useValue: () => useProject(project => project.imageGap), set: (gap, store) => changeImageGap(store, gap) },
      min: 0,
      max: bookLimits.imageGap,
      readout: inPoints,
      onEnd: refitLayouts,
    },
    {
      kind: 'color',
      place: 'backgroundColor',
      label: 'Project Background Color',
      name: 'Open color picker',
      value: ofBook('backgroundColor'),
      hint: 'Set a background color for all spreads. Click the bar to pick a color.',
    },
    {
      kind: 'group',
      place: 'imageBorders',
      hint: 'Apply an inside border to all images. The border will reduce the visible image area.',
      rows: [
        {
          kind: 'slider',
          label: 'Border Size',
          name: 'Set image border size',
          value: ofBook('imageBorderSize'),
          min: 0,
          max: bookLimits.imageBorderSize,
          readout: inPoints,
        },
        { kind: 'color', label: 'Border Color', name: 'Open image border color picker', value: ofBook('imageBorderColor') },
        { kind: 'button', label: 'Clear All Individual Borders', run: askToClearBorders },
      ],
    },
    {
      kind: 'group',
      label: 'Project Corner Rounding',
      help: <HelpButton slug={helpTopics.cornerRounding} label="Project-wide corner rounding" medium="settings_corner_rounding" />,
      hint: 'Round the corners of all placed images and color fills. Corner rounding set on individual images takes precedence, and the cover is not affected. Corners at the trim or gutter stay square so the cut cannot clip them - a full-bleed photo keeps square corners.',
      rows: [
        {
          kind: 'slider',
          label: 'Corner Radius',
          name: 'Set image corner radius',
          value: ofBook('imageCornerRadius'),
          min: 0,
          max: bookLimits.imageCornerRadius,
          readout: radius => (radius === 0 ? 'Square' : inPoints(radius)),
        },
        { kind: 'button', label: 'Clear All Individual Corner Rounding', run: askToClearCorners },
      ],
    },
    { kind: 'group', place: 'bleedTrimSafety', isLoose: true, rows: guides() },
    { kind: 'own', content: <PrintVendorInfo /> },
  ],
};

function guides(): readonly Row[] {
  return [
    {
      kind: 'choice',
      label: 'Bleed Area Visibility (Shift+B)',
      value: { ...ofUser('bleedAreaMode'), set: chooseBleedArea },
      options: { hide: 'Hide Bleed', indicate: 'Indicate Bleed', ignore: 'Show Full Canvas' },
      hint: "Bleed area outside the trim line will be cut off after printing and it's important to extend your design into it.",
    },
    {
      kind: 'switch',
      label: 'Show Trim Line (T)',
      name: 'Toggle bleed line visibility',
      value: ofUser('showBleedLines'),
      rows: [
        {
          kind: 'slider',
          label: 'Bleed Amount',
          name: 'Set bleed amount',
          value: ofBook('projectBleed'),
          min: 0,
          max: bookLimits.projectBleed,
          step: 0.001,
          readout: inches => <Length inches={inches} />,
          useIsDisabled: useIsVendorSize,
          hint: (
            <>
              <VendorNote what="Bleed" />
              Adjust the bleed amount (typically <Length inches={0.125} />) for custom book sizes. The area outside the trim line will be trimmed off after
              printing; ensure your design extends into it.
            </>
          ),
        },
      ],
    },
    {
      kind: 'switch',
      label: 'Show Safety Margin (M)',
      name: 'Toggle safety margin visibility',
      value: ofUser('showSafetyMargin'),
      rows: [
        {
          kind: 'slider',
          label: 'Safety Margin Amount',
          name: 'Set safety margin amount',
          value: ofBook('projectSafetyMargin'),
          min: 0,
          max: bookLimits.projectSafetyMargin,
          step: 0.001,
          readout: inches => <Length inches={inches} />,
          useIsDisabled: useIsVendorSize,
          hint: (
            <>
              <VendorNote what="Margin" />
              Define the safety margin (e.g., <Length inches={0.25} isBare /> to <Length inches={0.6} />) inside the trim line. Critical content should stay
              within this green dotted line to avoid being cut off when too close the edge.
            </>
          ),
        },
      ],
    },
    {
      kind: 'switch',
      label: 'Keep View in Template Editor',
      name: 'Override template editor forced guide settings',
      value: isUserChoice('templateEditorForceBleedSettings', false, true),
      hint: 'Prevent the template editor from overriding your bleed, trim line, and safety margin view settings.',
    },
  ];
}

function chooseBleedArea(mode: UserSettings['bleedAreaMode']): void {
  setUserSetting('bleedAreaMode', mode);
  setUserSetting('showBleedArea', mode === 'indicate');
}

function inPoints(value: number): string {
  return `${value} pt`;
}

/** In the user's unit. */
function Length({ inches, isBare = false }: { inches: number; isBare?: boolean }) {
  const unit = useUserSetting('units');
  return isBare ? formatLengthValue(inches, unit) : formatLengthWithUnit(inches, unit);
}

/** Print shops fix bleed and margin of their sizes. */
function useIsVendorSize(): boolean {
  return useProject(({ bookSize: { id } }) => id !== 'custom' && !id.startsWith('custom-'));
}

function VendorNote({ what }: { what: string }) {
  return useIsVendorSize() && <span className="mb-1 block text-ink">{what} for vendor-specific sizes is preset and cannot be changed.</span>;
}
