import { useState } from 'react';
import { dismissTip, dismissTipForGood, isTipDismissed, type TipKeys } from '../../help/dismissedTips';
import { OnboardingTip } from '../../help/OnboardingTip';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import type { ModeName } from '../../project/surfaceMode';
import { useUserSetting } from '../../settings/userSettings';

interface Tip {
  keys: TipKeys;
  targetId: string;
  targetSelector: string;
  message: string;
}

const layoutTip = {
  keys: { session: 'templateEditorTooltipDismissed', permanent: 'templateEditorTooltipDismissedPermanently' },
  targetId: 'template-editor',
  targetSelector: '[data-template-editor-button]',
};

const tips: Partial<Record<ModeName, Tip>> = {
  layout: { ...layoutTip, message: "Important: When done adjusting your template, press 'E' or click Exit Editor to return to normal design mode." },
  cover: { ...layoutTip, message: "Important: When done arranging your cover, press 'E' or click Exit Cover Editor to return to normal design mode." },
  background: {
    keys: { session: 'backgroundEditTooltipDismissed', permanent: 'backgroundEditTooltipDismissedPermanently' },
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
  const { keys, ...shown } = tip;
  return (
    <OnboardingTip
      key={mode}
      {...shown}
      show={isOn && !isCovered && !isTipDismissed(keys)}
      position="below"
      onDismiss={() => {
        dismissTip(keys);
        setDismissed(tip);
      }}
      onSetDontShowAgainGlobally={() => dismissTipForGood(keys)}
    />
  );
}
