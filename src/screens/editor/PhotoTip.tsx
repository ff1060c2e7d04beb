import { useEffect, useState } from 'react';
import { OnboardingTip } from '../../help/OnboardingTip';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import { chosenFrames } from '../../project/surfaceMode';
import { useProjectState } from '../../project/useProject';
import { dismissForGood, dismissForNow, isDismissed } from '../../settings/dismissed';
import { useUserSetting } from '../../settings/userSettings';

/** Time to reach the tip's buttons from the photo. */
const leaveMs = 1000;
const lookMs = 200;

/** Explains how a placed photo is moved, until the user has dismissed it. */
export function PhotoTip() {
  const isOn = useUserSetting('showOnboardingTooltips');
  const arrangesPhotos = useEditorView(view => view.mode.name === 'photos'); // other modes have tips of their own
  const hoveredId = useEditorView(view => (view.mode.name === 'photos' ? chosenFrames(view).hoveredPlaceholder?.placeholderId : undefined));
  const isCovered = useEditorView(isSurfaceCovered);
  const whose = useProjectState(({ currentSpreadId }) => currentSpreadId.split('-')[0] || 'defaultProject');
  const [shownId, setShownId] = useState<string>();
  if (hoveredId !== undefined && shownId === undefined) setShownId(hoveredId); // over other photos it stays where it is, or nobody could reach it

  useEffect(() => {
    if (hoveredId !== undefined || shownId === undefined) return;
    let hasLeftFor = 0;
    const timer = setInterval(() => {
      hasLeftFor = document.querySelector('[role="note"]:hover') ? 0 : hasLeftFor + lookMs;
      if (hasLeftFor >= leaveMs) setShownId(undefined);
    }, lookMs);
    return () => clearInterval(timer);
  }, [hoveredId, shownId]);

  // it would lie in the way of the very drag that it recommends
  useEffect(() => {
    const hide = () => setShownId(undefined);
    for (const type of ['dragstart', 'dragenter'] as const) addEventListener(type, hide);
    return () => {
      for (const type of ['dragstart', 'dragenter'] as const) removeEventListener(type, hide);
    };
  }, []);

  if (!isOn || isDismissed('photoTip', whose) || isCovered || !arrangesPhotos || shownId === undefined) return null;
  return (
    <OnboardingTip
      show
      targetId={shownId}
      onDismiss={() => {
        dismissForNow('photoTip', whose);
        setShownId(undefined);
      }}
      onSetDontShowAgainGlobally={() => dismissForGood('photoTip')}
    />
  );
}
