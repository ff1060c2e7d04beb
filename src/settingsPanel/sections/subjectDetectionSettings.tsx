import { useState } from 'react';
import { counted } from '../../lib/counted';
import { useEditorView } from '../../project/editorView';
import { detectAgain } from '../../project/subjectDetection';
import { useProject, useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import { Button } from '../../ui/Button';
import { Block } from '../../ui/SettingRows';
import { ofUser } from '../bound';
import type { SettingsSection } from '../sections';

/** Goes with a later version: whoever hasn't switched it on never sees it. */
export const subjectDetectionSettings: SettingsSection = {
  key: 'import',
  title: 'Image Import & Detection',
  partOf: 'User Settings',
  words: 'subject detection, face detection, smart crop, import, re-detect, focal point',
  useIsShown() {
    const isOn = useUserSetting('subjectDetectionEnabled');
    const [wasOn, setWasOn] = useState(isOn);
    if (isOn && !wasOn) setWasOn(true);
    return isOn || wasOn;
  },
  rows: [
    {
      kind: 'switch',
      label: 'Subject Detection (Beta Feature)',
      name: 'Toggle subject detection on import',
      value: ofUser('subjectDetectionEnabled'),
      hint: (
        <>
          Detects faces and subjects in your images to improve positioning during template swaps - especially when the number of portrait and landscape images
          doesn't match the available placeholders. When off, images default to center framing.
          <span className="mt-1 block text-warning">This feature will be removed in a future version. Turning it off hides this setting.</span>
        </>
      ),
    },
    { kind: 'own', content: <DetectAgain /> },
  ],
};

function DetectAgain() {
  const store = useProjectStore();
  const isOn = useUserSetting('subjectDetectionEnabled');
  const progress = useEditorView(view => view.detectionProgress);
  const missing = useProject(({ images }) => images.filter(({ faceData }) => faceData === undefined).length);
  const state = missing === 0 ? 'All images have been analyzed.' : `${counted(missing, 'image')} without detection data.`;
  return (
    <Block title="Re-detect All Images" hint={progress ? `Detecting ${progress.current} of ${progress.total}...` : state}>
      <Button size="sm" disabled={!isOn || missing === 0 || progress !== null} onClick={() => detectAgain(store)}>
        {progress ? `${progress.current}/${progress.total}` : 'Re-detect'}
      </Button>
    </Block>
  );
}
