import { fitPolicyTexts } from '../../lib/justified/fitPolicy';
import { ask, cancelButton, type Question } from '../../project/questions';
import { setUserSetting, useUserSetting } from '../../settings/userSettings';
import { type Bound, ofUser } from '../bound';
import type { SettingsSection } from '../sections';

/** How photos are laid out, and what happens to their crops. */
export const placementSettings: SettingsSection = {
  key: 'templates',
  title: 'Templates & Placement',
  partOf: 'User Settings',
  words:
    'layout fit, best fit, aspect ratio, crop, cropping, justified layout, justified, full library, auto-switch template, image removal, reset transforms, ' +
    'template switch, image swap, fit mode, contain, cover mode, zoom reset, image name on hover, filename tooltip, rotate, rotation, straighten, tilt, ' +
    'fill frame, keep frame filled',
  rows: [
    {
      kind: 'choice',
      label: 'Layout Fit',
      value: ofUser('layoutFitPolicy'),
      options: { best: fitPolicyTexts.best.label, off: fitPolicyTexts.off.label },
      hint: <FitPolicyText />,
    },
    {
      kind: 'switch',
      place: 'autoSwitchTemplate',
      label: 'Auto-Switch Template on Image Removal',
      name: 'Toggle auto-switching template on image removal',
      value: ofUser('autoSwitchTemplateOnRemove'),
      hint: 'When enabled, removing images automatically switches to a template with fewer slots.',
      rows: [
        {
          kind: 'choice',
          label: 'Image Removal Behavior',
          value: ofUser('pageRemovalBehavior'),
          options: { 'preserve-opposite': 'Preserve Opposite Page', 'replace-spread': 'Replace Full Spread' },
          hint: <RemovalText />,
        },
      ],
    },
    {
      kind: 'switch',
      label: 'Reset Zoom & Pan on Template Switch',
      name: 'Toggle reset image transforms on template switch',
      value: ofUser('resetImageTransformsOnTemplateSwitch'),
      hint: 'When enabled, switching templates will reset zoom, pan, and rotation for all images.',
    },
    {
      kind: 'switch',
      label: 'Reset Zoom & Pan on Image Swap',
      name: 'Toggle reset transforms on image swap',
      value: ofUser('resetTransformsOnImageSwap'),
      hint: 'When enabled, swapping images between placeholders will reset zoom, pan, and rotation for both images.',
    },
    {
      kind: 'switch',
      label: 'Keep Frame Filled When Rotating',
      name: 'Toggle keep frame filled when rotating',
      value: ofUser('keepFramesFilledOnRotate'),
      hint: 'When enabled, rotating a photo zooms in just enough to keep its frame filled, and zooms back out as you rotate back toward level. Applies to photos that fill their frame (not Contain). Turn off to rotate freely and let the background show at the corners.',
    },
    {
      kind: 'switch',
      label: 'Show Contain/Cover Toggle (Advanced)',
      name: 'Toggle fit mode button visibility',
      value: askBefore(true, 'showFitModeToggle', {
        title: 'Enable Contain Mode?',
        text: 'Contain is for advanced layouts. It shows the whole photo inside its frame, so most photos leave empty space that prints as background color. Templates are designed for photos that fill their frame, and "Keep Frame Filled When Rotating" does not apply to Contain.',
        buttons: [cancelButton, { label: 'Enable', answer: 'yes', isDefault: true }],
      }),
      hint: 'Adds a fit mode button to each image placeholder. Contain shows the full image inside the frame, which may leave empty space.',
      rows: [
        {
          kind: 'switch',
          label: 'Reset to Cover on Template Change',
          name: 'Toggle reset to cover on template switch',
          value: askBefore(false, 'resetToCoverOnTemplateSwitch', {
            title: 'Disable Reset to Cover?',
            text: 'Templates are designed for cover mode. Disabling this may cause unexpected layouts when switching templates, as contain-mode images will not be reset.',
            buttons: [
              { ...cancelButton, isDefault: true },
              { label: 'Disable', answer: 'yes' },
            ],
          }),
          hint: 'Automatically resets all images to cover mode when switching templates.',
        },
      ],
    },
    {
      kind: 'switch',
      label: 'Show Filename on Canvas Hover (I)',
      name: 'Toggle image name tooltip on hover',
      value: ofUser('showImageNameOnHover'),
      hint: 'Displays the image filename when hovering over an image on the canvas.',
      whileOff: 'disabled',
      rows: [
        {
          kind: 'switch',
          label: 'Show End of Filename (Canvas)',
          name: 'Toggle showing end of filename when truncated',
          value: ofUser('showEndOfImageName'),
          hint: 'Display the end of truncated filenames instead of the start.',
        },
      ],
    },
  ],
};

/** A switch that asks before it goes on, or before it goes off. */
function askBefore(asked: boolean, name: 'showFitModeToggle' | 'resetToCoverOnTemplateSwitch', question: Question<'yes' | 'no'>): Bound<boolean> {
  return {
    ...ofUser(name),
    async set(isOn, store) {
      if (isOn !== asked || (await ask(store, question)) === 'yes') setUserSetting(name, isOn);
    },
  };
}

function FitPolicyText() {
  return fitPolicyTexts[useUserSetting('layoutFitPolicy')].description;
}

function RemovalText() {
  return useUserSetting('pageRemovalBehavior') === 'preserve-opposite'
    ? "When removing from one page, only that page's template changes while the opposite page stays intact."
    : 'When removing images, the entire spread template is replaced for a more cohesive Spread layout.';
}
