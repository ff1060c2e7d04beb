import { ArrowLeftRight, BookOpen, FileSearch, Ruler } from 'lucide-react';
import { replayTour } from '../../help/tour/tourState';
import { defaultTargetDpi } from '../../lib/printQuality';
import { lengthUnitNames, lengthUnits } from '../../lib/units';
import { checkForMissingPhotos } from '../../project/photoFiles/missingPhotos';
import { useProject } from '../../project/useProject';
import { resetTips } from '../../settings/dismissed';
import { useUserSetting } from '../../settings/userSettings';
import { shortcutText } from '../../ui/shortcutText';
import { isUserChoice, ofUser } from '../bound';
import type { SettingsSection } from '../sections';

export const userSettings: SettingsSection = {
  key: 'user',
  title: 'User Settings',
  hint: 'These settings persist across all projects.',
  words: 'theme, dark mode, light mode, appearance, tray layout, photos left, swapped',
  rows: [
    {
      kind: 'choice',
      label: 'Tray Layout',
      icon: <ArrowLeftRight />,
      value: ofUser('trayLayout'),
      options: { default: 'Photos Left', swapped: 'Spreads Left' },
      hint: 'Swap positions of Photo Library and Spreads tray.',
    },
    {
      kind: 'switch',
      label: `Theme (${shortcutText('CmdOrCtrl+T')})`,
      name: 'Toggle theme',
      value: isUserChoice('theme', 'dark', 'light'),
      hint: 'Toggle on to enable dark theme.',
    },
  ],
};

const partOf = userSettings.title;

export const librarySettings: SettingsSection = {
  key: 'photoLibrary',
  title: 'Photo Library',
  partOf,
  words: 'library view, filenames, ratings, stars, color labels, folder, folders, source folder, filters, tray, thumbnails, photo library',
  rows: [
    {
      kind: 'switch',
      label: 'Default Photo Library View',
      name: 'Toggle photo library display mode',
      value: isUserChoice('photoLibraryDisplayMode', 'unused', 'all'),
      hint: 'Change default photo library view from all to unused',
    },
    {
      kind: 'switch',
      label: 'Show Filenames in Photo Library (F)',
      name: 'Toggle filename visibility',
      value: ofUser('showFilenames'),
      hint: 'Display image filenames below thumbnails in the photo library.',
      whileOff: 'disabled',
      rows: [
        {
          kind: 'switch',
          label: 'Show End of Filename (Library)',
          name: 'Toggle showing end of filename',
          value: ofUser('showEndOfFilename'),
          hint: 'Display the end of truncated filenames instead of the start.',
        },
      ],
    },
    {
      kind: 'switch',
      label: 'Show Rating Filter',
      name: 'Toggle rating filter visibility',
      value: ofUser('showRatingFilter'),
      hint: 'Show/hide the star rating filter controls in the library.',
    },
    {
      kind: 'switch',
      label: 'Show Color Labels Filter',
      name: 'Toggle color labels filter visibility',
      value: ofUser('showColorLabelsFilter'),
      hint: 'Show/hide the color labels filter controls in the library.',
    },
    {
      kind: 'switch',
      label: 'Show Folder Names (Library)',
      name: 'Toggle folder name visibility',
      value: ofUser('showFolderNames'),
      hint: 'Show the folder each photo came from under its thumbnail. Shown only when photos come from more than one folder.',
    },
  ],
};

export const qualitySettings: SettingsSection = {
  key: 'quality',
  title: 'Image Quality',
  partOf,
  words: 'quality indicators, dpi threshold, low resolution, warning, print quality',
  rows: [
    {
      kind: 'switch',
      label: 'Show Quality Indicators (Q)',
      name: 'Toggle image quality indicators',
      value: ofUser('showQualityIndicators'),
      hint: "Show warning indicators for images that don't meet the book's effective DPI quality requirements",
      whileOff: 'disabled',
      rows: [
        {
          kind: 'slider',
          label: 'Image Quality Warning Threshold',
          name: 'Set DPI warning threshold percentage',
          value: ofUser('dpiWarningThresholdPercent'),
          min: 50,
          max: 70,
          readout: percent => <ThresholdText percent={percent} />,
          hint: <QualityText />,
        },
      ],
    },
  ],
};

function useDpiAt(): (percent: number) => number {
  const dpi = useProject(project => project.bookSize.dpi) || defaultTargetDpi;
  return percent => Math.round((dpi * percent) / 100);
}

function ThresholdText({ percent }: { percent: number }) {
  const dpiAt = useDpiAt();
  return `${percent}% (Effective ${dpiAt(percent)} DPI)`;
}

function QualityText() {
  const dpiAt = useDpiAt();
  const percent = useUserSetting('dpiWarningThresholdPercent');
  const [low, high] = [dpiAt(Math.max(percent - 20, 25)), dpiAt(percent)];
  return `Set the minimum DPI for an image to show no warning. Yellow caution: ${low}-${high} DPI. Red warning: below ${low} DPI.`;
}

export const canvasSettings: SettingsSection = {
  key: 'canvas',
  title: 'Canvas & Display',
  partOf,
  words:
    'header title, gutter, on-screen template controls, corner rounding pin, template preview, hover preview, drop zones, adjacent spreads, display, ' +
    'units, metric, inches, centimeters, millimeters, mm, cm, measurement',
  rows: [
    {
      kind: 'choice',
      label: 'Header Title Display',
      value: ofUser('headerTitleDisplay'),
      options: { vendor: 'Vendor Book Name', project: 'Project Name' },
      hint: 'Choose what to display in the header bar. Click the title in the header to toggle between views.',
    },
    {
      kind: 'choice',
      label: 'Units',
      icon: <Ruler />,
      name: 'Display units',
      value: ofUser('units'),
      options: Object.fromEntries(lengthUnits.map(unit => [unit, `${lengthUnitNames[unit]} (${unit})`])),
      hint: 'Used for page sizes, bleed, safety margin, rulers and custom size entry. Font and border sizes stay in points. Changing units never alters a project - only how measurements are shown and typed.',
    },
    {
      kind: 'switch',
      label: 'Show Book Gutter (G)',
      icon: <BookOpen />,
      name: 'Toggle book gutter visibility',
      value: ofUser('showBookGutter'),
      hint: 'When enabled, a white line is displayed at the center of spreads with images to represent the book gutter.',
    },
    {
      kind: 'switch',
      label: 'Show On-Screen Template Controls',
      name: 'Toggle on-screen template controls',
      value: ofUser('showOnScreenTemplateControls'),
      hint: 'Show/hide the on-screen spread and page template cycling buttons.',
    },
    {
      kind: 'switch',
      label: 'Corner Rounding Control',
      name: 'Toggle the corner rounding control',
      value: ofUser('cornerRoundingEnabled'),
      hint: 'Show the corner rounding handle on selected photos and color blocks. Turn off if you never round corners - existing rounding still displays.',
    },
    {
      kind: 'switch',
      label: 'Preview Templates On Hover',
      name: 'Toggle template preview on hover',
      value: ofUser('templatePreviewOnHover'),
      hint: 'When enabled, hovering a template in the tray previews it on the spread canvas. Click to apply, mouse away to revert.',
    },
    {
      kind: 'switch',
      label: 'Show Previous/Next Drop Areas',
      name: 'Toggle adjacent spread drop areas',
      value: ofUser('showAdjacentSpreadDropZones'),
      hint: 'Show/hide the previous and next spread drop areas on canvas edges.',
    },
  ],
};

export const navigationSettings: SettingsSection = {
  key: 'navigation',
  title: 'Navigation & Workflow',
  partOf,
  words: 'add spread, arrow keys, navigate after drop, auto-save, autosave, save, spread turn, scrolling, workflow',
  rows: [
    {
      kind: 'switch',
      label: 'Add Spread on Last Page Navigation',
      name: 'Toggle adding spread via keyboard arrow or on-screen chevron',
      value: ofUser('addSpreadOnArrow'),
      hint: 'When enabled, pressing the right arrow key or clicking the right chevron on the last spread adds a new spread.',
    },
    {
      kind: 'switch',
      label: 'Navigate to Spread After Drop',
      name: 'Toggle navigate after drop',
      value: ofUser('navigateAfterDrop'),
      hint: 'Automatically navigate to the target spread after dropping images.',
    },
    {
      kind: 'switch',
      label: 'Autosave on Spread Turn',
      name: 'Toggle autosave on spread turn',
      value: ofUser('autosaveOnSpreadTurn'),
      hint: 'Automatically save the project when navigating between spreads if changes have been made.',
    },
  ],
};

export const helpSettings: SettingsSection = {
  key: 'help',
  title: 'Help & Maintenance',
  partOf,
  words: 'onboarding, tooltips, file availability, missing files, maintenance, help',
  rows: [
    {
      kind: 'group',
      rows: [
        {
          kind: 'switch',
          label: 'Show Onboarding Tooltips',
          value: ofUser('showOnboardingTooltips'),
          hint: 'Show helpful tips when hovering placeholders and using features for the first time',
        },
        { kind: 'button', label: 'Reset All Tooltips', run: resetTips },
      ],
    },
    { kind: 'group', label: 'Feature Tour', hint: 'View the introduction slides again', rows: [{ kind: 'button', label: 'Feature Tour', run: replayTour }] },
    {
      kind: 'group',
      label: 'Image File Availability',
      hint: "Check if all image files in your project are still accessible. Use this if you've moved image files or are working on a different computer.",
      rows: [{ kind: 'button', label: 'Check for Missing Files', icon: <FileSearch />, run: checkForMissingPhotos }],
    },
  ],
};
