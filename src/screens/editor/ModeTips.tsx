import { useState } from 'react';
import { OnboardingTip } from '../../help/OnboardingTip';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import type { ModeName } from '../../project/surfaceMode';
import { dismissForGood, dismissForNow, isDismissed, type TipName } from '../../settings/dismissed';
import { useUserSetting } from '../../settings/userSettings';

interface Tip {
  name: TipName;
  targetId: string;
  targetSelector: string;
  message: string;
}

const layoutTip = {
  name: 'layoutEditingTip',
  targetId: 'template-editor',
  targetSelector: '[data-template-editor-button]',
} as const;

const tips: Partial<Record<ModeName, Tip>> = {
  layout: { ...layoutTip, message: "Important: When done adjusting your template, press 'E' or click Exit Editor to return to normal design mode." },
  cover: { ...layoutTip, message: "Important: When done arranging your cover, press 'E' or click Exit Cover Editor to return to normal design mode." },
  background: {
    name: 'backgroundEditingTip',
    targetId: 'background-edit-button',
    targetSelector: '[data-tool=background-edit-button]',
    message:
      "Background Edit Mode: Drop an image to set or replace the background. After dropping a background image, use the eye button to show/hide foreground images. Press 'B' or click Apply to exit.",
  },
};

/** Says how layouts, covers and backgrounds are edited, and how one gets out again, until the user has dismissed it. */
export function ModeTips() {
  const isOn = useUserSetting('showOnboardingTooltips');
  const mode = useEditorView(view => view.mode.name);
  const isCovered = useEditorView(isSurfaceCovered);
  const [, setDismissed] = useState<Tip>(); // storage tells nobody of its changes
  const tip = tips[mode];
  if (!tip) return null;
  const { name, ...shown } = tip;
  return (
    <OnboardingTip
      key={mode}
      {...shown}
      show={isOn && !isCovered && !isDismissed(name)}
      position="below"
      onDismiss={() => {
        dismissForNow(name);
        setDismissed(tip);
      }}
      onSetDontShowAgainGlobally={() => dismissForGood(name)}
    />
  );
}
