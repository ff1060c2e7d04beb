import { useState } from 'react';
import { OnboardingTip } from '../../help/OnboardingTip';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import { editedLayout, editsLayout } from '../../project/surfaceMode';
import { useUserSetting } from '../../settings/userSettings';

const keys = { session: 'templateEditorTooltipDismissed', permanent: 'templateEditorTooltipDismissedPermanently' };

/** Says how the template editor, or the cover editor, is left, until the user has dismissed it. */
export function LayoutTip() {
  const isOn = useUserSetting('showOnboardingTooltips');
  const isEditing = useEditorView(view => editsLayout(view.mode));
  const isCover = useEditorView(view => editedLayout(view.mode) === 'cover');
  const isCovered = useEditorView(isSurfaceCovered);
  const [isDismissed, setDismissed] = useState(() => sessionStorage.getItem(keys.session) !== null || localStorage.getItem(keys.permanent) !== null);
  return (
    <OnboardingTip
      show={isOn && isEditing && !isCovered && !isDismissed}
      targetId="template-editor"
      targetSelector="[data-template-editor-button]"
      message={`Important: When done ${isCover ? 'arranging your cover' : 'adjusting your template'}, press 'E' or click Exit ${isCover ? 'Cover Editor' : 'Editor'} to return to normal design mode.`}
      position="below"
      offsetTop={10}
      onDismiss={() => {
        sessionStorage.setItem(keys.session, 'true');
        setDismissed(true);
      }}
      onSetDontShowAgainGlobally={() => localStorage.setItem(keys.permanent, 'true')}
    />
  );
}
