import { useEffect, type RefObject } from 'react';
import { useEditorView } from '../../project/editorView';
import { isSurfaceCovered } from '../../project/questions';
import { editedLayout } from '../../project/surfaceMode';
import { coverUserSettings, userSetting } from '../../settings/userSettings';
import { useCanvasState } from '../canvas';
import { CoverFront } from '../cover/CoverFront';
import { CoverToolbar } from '../cover/CoverToolbar';
import { Grid, Guides, Rulers } from './Aids';
import { FlipButtons } from './FlipButtons';
import { Handles } from './Handles';
import { LayoutMenu } from './LayoutMenu';
import { LayoutToolbar } from './LayoutToolbar';

/** Below this, in pixels, the spread has no room for tools around it. */
const leastSpreadPx = 100;

/** What lies over the current spread while its layout is edited. */
export function LayoutEditing({ spread }: { spread: RefObject<HTMLElement | null> }) {
  const isCovered = useEditorView(isSurfaceCovered);
  const hasRoom = useCanvasState(({ widthPx }) => widthPx >= leastSpreadPx);
  const isCover = useEditorView(view => editedLayout(view.mode) === 'cover');
  const hasTextInHand = useEditorView(view => view.mode.name === 'text'); // its own bar takes the place
  usePrintGuides(!isCover);
  return (
    <>
      <div className="pointer-events-none absolute inset-0 z-20">
        <Grid />
        <Rulers />
        <Handles />
        <Guides />
        {isCover && <CoverFront />}
        {!isCovered && hasRoom && !isCover && <FlipButtons />}
      </div>
      <LayoutMenu spread={spread} />
      {!isCovered && !hasTextInHand && hasRoom && (isCover ? <CoverToolbar spread={spread} /> : <LayoutToolbar spread={spread} />)}
    </>
  );
}

/** Who moves frames sees the whole sheet and where it will be cut, unless that isn't wanted. The cover shows no such lines. */
function usePrintGuides(hasGuides: boolean): void {
  useEffect(() => {
    if (!hasGuides || !userSetting('templateEditorForceBleedSettings')) return undefined;
    return coverUserSettings({ bleedAreaMode: 'ignore', showBleedLines: true, showSafetyMargin: userSetting('showSafetyMargin'), showBleedArea: false });
  }, [hasGuides]);
}
