import { BookOpen, SquareRoundCorner, SwatchBook } from 'lucide-react';
import type { RefObject } from 'react';
import { helpTopics } from '../../help/helpArticles';
import { useHelpCentre } from '../../help/useAppInfo';
import { setUserSetting, useUserSetting } from '../../settings/userSettings';
import { BarGroup, BarPopover } from '../../ui/FloatingBar';
import { IconButton } from '../../ui/IconButton';
import { AidsGroup, ArrangeGroups, AspectGroup, BarBelowSpread, deleteTool, DoneTool, HelpTool, ToolButtons } from '../layoutEdit/LayoutToolbar';
import { MaterialPanel } from './MaterialPanel';
import { SpinePanel } from './SpinePanel';
import { StylePanel } from './StylePanel';

/** What panels leave in sight: photos and texts before all, then the front with the spine. The back has room for them. */
const whatOneLooksAt =
  "[data-cover-front], [data-spread-area] [data-placeholder-id], [data-text-layer] [data-text-id], [role=toolbar][aria-label='Cover editor']";

/** The tools of the cover editor: what the cover is made of, then what moves and resizes the photos on it. */
export function CoverToolbar({ spread }: { spread: RefObject<HTMLElement | null> }) {
  const hasHelp = useHelpCentre() !== undefined;
  const hasGuides = useUserSetting('showCoverSpineGuides');
  return (
    <BarBelowSpread label="Cover editor" spread={spread}>
      <BarGroup>
        <DoneTool editor="cover editor" className="mr-1" />
        <BarPopover label="Spine width" popoverClass="w-max" changes={whatOneLooksAt} content={<SpinePanel />}>
          <BookOpen /> Spine
        </BarPopover>
        <BarPopover label="Cover material & color" popoverClass="w-max" changes={whatOneLooksAt} content={<MaterialPanel />}>
          <SwatchBook /> Material
        </BarPopover>
        <BarPopover label="Image style: rounded corners & cutout" popoverClass="w-max" changes={whatOneLooksAt} content={<StylePanel />}>
          <SquareRoundCorner /> Style
        </BarPopover>
        <IconButton
          label={`Spine guide lines: ${hasGuides ? 'shown' : 'hidden'}`}
          delay={0}
          tabIndex={-1}
          pressed={hasGuides}
          onClick={() => setUserSetting('showCoverSpineGuides', !hasGuides)}
        >
          <GuideLinesIcon />
        </IconButton>
      </BarGroup>
      <BarGroup>
        <ToolButtons tools={[deleteTool]} />
      </BarGroup>
      <AspectGroup />
      <ArrangeGroups />
      <AidsGroup />
      {hasHelp && (
        <BarGroup>
          <HelpTool label="cover editor" slug={helpTopics.coverEditor} medium="cover_editor" />
        </BarGroup>
      )}
    </BarBelowSpread>
  );
}

function GuideLinesIcon() {
  return (
    <svg viewBox="0 0 16 16" fill="none" stroke="currentColor" strokeWidth="1.5" strokeDasharray="3.4 1.6" aria-hidden>
      <path d="M4.5 .8v14.4M11.5 .8v14.4" />
    </svg>
  );
}
