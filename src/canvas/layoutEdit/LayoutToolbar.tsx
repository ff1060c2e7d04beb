import { clsx } from 'clsx';
import {
  AlignCenterHorizontal,
  AlignCenterVertical,
  AlignEndHorizontal,
  AlignEndVertical,
  AlignHorizontalDistributeCenter,
  AlignStartHorizontal,
  AlignStartVertical,
  AlignVerticalDistributeCenter,
  BrushCleaning,
  ChevronDown,
  CircleHelp,
  ClipboardCopy,
  ClipboardPaste,
  CopyPlus,
  Grid3x3,
  type LucideIcon,
  Magnet,
  Ratio,
  Ruler,
  Save,
  Scaling,
  SquarePlus,
  Trash2,
} from 'lucide-react';
import { useLayoutEffect, useState, type ReactNode, type RefObject } from 'react';
import { helpTopics, openHelpArticle } from '../../help/helpArticles';
import { useHelpCentre } from '../../help/useAppInfo';
import type { Alignment } from '../../lib/layoutEdit/arrange';
import { useEditorView } from '../../project/editorView';
import type { ProjectStore } from '../../project/projectStore';
import { useProjectStore } from '../../project/useProject';
import { useUserSetting } from '../../settings/userSettings';
import { BarGroup, BarPopover, FloatingBar } from '../../ui/FloatingBar';
import { IconButton } from '../../ui/IconButton';
import { Menu } from '../../ui/Menu';
import { shortcutText } from '../../ui/shortcutText';
import { rulerPx } from './Aids';
import {
  addToLayout,
  alignSelected,
  cleanUpEdges,
  copySize,
  deleteSelected,
  distributeSelected,
  duplicateSelected,
  matchSelected,
  nextAspect,
  pasteSizes,
} from './layoutCommands';
import { leaveLayoutEditing, setLayoutTools } from './layoutMode';
import { saveTemplateItems } from './menuItems';
import { AspectPanel, GridPanel, RulersPanel, SnappingPanel } from './toolbarPanels';
import { useSelectedIds } from './useShownLayout';

interface Tool {
  label: string;
  icon: LucideIcon;
  /** So many placeholders must be selected. */
  needs: number;
  /** Where more than that decides. */
  isOff?: boolean;
  isDangerous?: true;
  run: (store: ProjectStore, selected: readonly string[]) => unknown;
}

const alignTool = (label: string, icon: LucideIcon, alignment: Alignment): Tool => ({ label, icon, needs: 2, run: store => alignSelected(store, alignment) });

const alignTools: readonly Tool[] = [
  alignTool('Align left edges', AlignStartVertical, 'left'),
  alignTool('Align horizontal centers', AlignCenterVertical, 'center-h'),
  alignTool('Align right edges', AlignEndVertical, 'right'),
  alignTool('Align top edges', AlignStartHorizontal, 'top'),
  alignTool('Align vertical centers', AlignCenterHorizontal, 'center-v'),
  alignTool('Align bottom edges', AlignEndHorizontal, 'bottom'),
];

const arrangeTools: readonly Tool[] = [
  { label: 'Distribute horizontally (3+ selected)', icon: AlignHorizontalDistributeCenter, needs: 3, run: store => distributeSelected(store, 'horizontal') },
  { label: 'Distribute vertically (3+ selected)', icon: AlignVerticalDistributeCenter, needs: 3, run: store => distributeSelected(store, 'vertical') },
  { label: 'Match size to first selected', icon: Scaling, needs: 2, run: matchSelected },
];

/** The tools of the template editor. */
export function LayoutToolbar({ spread }: { spread: RefObject<HTMLElement | null> }) {
  const store = useProjectStore();
  const aspect = useEditorView(({ layoutTools }) => layoutTools.nextAspect) ?? nextAspect(store);
  return (
    <BarBelowSpread label="Template editor" spread={spread}>
      <BarGroup>
        <ToolButtons
          tools={[
            { label: `Add placeholder (${aspect})`, icon: SquarePlus, needs: 0, run: () => addToLayout(store) },
            { label: `Duplicate selected (${shortcutText('CmdOrCtrl+D')})`, icon: CopyPlus, needs: 1, run: duplicateSelected },
            deleteTool,
          ]}
        />
      </BarGroup>
      <AspectGroup />
      <BarGroup>
        <ToolButtons tools={alignTools} />
      </BarGroup>
      <ArrangeGroups />
      <AidsGroup>
        <ToolButtons tools={[{ label: 'Clean up edges', icon: BrushCleaning, needs: 0, run: cleanUpEdges }]} />
      </AidsGroup>
      <BarGroup>
        <Menu
          items={() => saveTemplateItems(store)}
          trigger={
            <IconButton label="Save as template" delay={0} tabIndex={-1} className="w-auto! gap-1! px-1.5!">
              <Save />
              <ChevronDown className="size-3! text-muted" />
            </IconButton>
          }
        />
      </BarGroup>
      <BarGroup>
        <HelpTool label="template editor" slug={helpTopics.templateEditor} medium="template_editor" />
        <DoneTool editor="template editor" className="ml-1" />
      </BarGroup>
    </BarBelowSpread>
  );
}

/** A bar for what is being edited, below the spread until it is dragged elsewhere. */
export function BarBelowSpread({ label, spread, children }: { label: string; spread: RefObject<HTMLElement | null>; children: ReactNode }) {
  const store = useProjectStore();
  const { rulers, toolbarOffset } = useEditorView(view => view.layoutTools);
  const place = usePlaceBelow(spread);
  if (!place) return null;
  return (
    <FloatingBar
      label={label}
      edge="top"
      anchor={{ x: place.x, y: place.y + 8 + (rulers.isShown ? rulerPx : 0) }}
      offset={toolbarOffset}
      onOffsetChange={offset => setLayoutTools(store.view, { toolbarOffset: offset })}
      maxWidthPx={place.maxWidthPx}
      leavesFocus
    >
      {children}
    </FloatingBar>
  );
}

export function ToolButtons({ tools }: { tools: readonly Tool[] }) {
  const store = useProjectStore();
  const selected = useSelectedIds();
  return tools.map(({ label, icon: Icon, needs, isOff = selected.length < needs, isDangerous = false, run }) => (
    <IconButton
      key={label}
      label={label}
      delay={0}
      tabIndex={-1}
      aria-disabled={isOff} // one that is `disabled` couldn't say what it needs
      className={clsx(isOff && 'cursor-default bg-transparent! opacity-40', isDangerous && !isOff && 'text-danger-text')}
      onClick={() => !isOff && run(store, selected)}
    >
      <Icon />
    </IconButton>
  ));
}

export const deleteTool: Tool = { label: 'Delete selected (Del)', icon: Trash2, needs: 1, isDangerous: true, run: deleteSelected };

export function AspectGroup() {
  const hasSelection = useSelectedIds().length > 0;
  return (
    <BarGroup>
      <BarPopover label="Set aspect ratio" disabled={!hasSelection} popoverClass="p-1!" content={<AspectPanel />}>
        <Ratio />
      </BarPopover>
    </BarGroup>
  );
}

/** Places and sizes of several placeholders, and sizes taken from one to others. */
export function ArrangeGroups() {
  const selected = useSelectedIds();
  const hasCopied = useEditorView(view => view.layoutTools.copied.length > 0);
  const copy: Tool = {
    label: `Copy dimensions (${shortcutText('CmdOrCtrl+C')})`,
    icon: ClipboardCopy,
    needs: 1,
    isOff: selected.length !== 1,
    run: store => copySize(store, selected[0]!),
  };
  const paste: Tool = {
    label: `Paste dimensions (${shortcutText('CmdOrCtrl+V')})`,
    icon: ClipboardPaste,
    needs: 1,
    isOff: selected.length === 0 || !hasCopied,
    run: pasteSizes,
  };
  return (
    <>
      <BarGroup>
        <ToolButtons tools={arrangeTools} />
      </BarGroup>
      <BarGroup>
        <ToolButtons tools={[copy, paste]} />
      </BarGroup>
    </>
  );
}

/** Snapping, grid and rulers. */
export function AidsGroup({ children }: { children?: ReactNode }) {
  const { grid, rulers } = useEditorView(view => view.layoutTools);
  const isSnapping = useUserSetting('snapGuideMasterEnabled');
  return (
    <BarGroup>
      <BarPopover label="Snapping Guide" pressed={isSnapping} popoverClass="w-104" content={<SnappingPanel />}>
        <Magnet />
      </BarPopover>
      <BarPopover label="Grid options (G to toggle)" pressed={grid.isShown} popoverClass="w-56" content={<GridPanel />}>
        <Grid3x3 />
      </BarPopover>
      <BarPopover label="Rulers (R to toggle)" pressed={rulers.isShown} popoverClass="w-56" content={<RulersPanel />}>
        <Ruler />
      </BarPopover>
      {children}
    </BarGroup>
  );
}

export function HelpTool({ label, slug, medium }: { label: string; slug: string; medium: string }) {
  const centre = useHelpCentre();
  if (!centre) return null;
  return (
    <IconButton label={`Help: ${label}`} delay={0} tabIndex={-1} onClick={() => openHelpArticle(centre, { slug, medium })}>
      <CircleHelp />
    </IconButton>
  );
}

/** Leaves the editor whose toolbar it stands in. */
export function DoneTool({ editor, className }: { editor: string; className: string }) {
  const store = useProjectStore();
  return (
    <IconButton
      label="Done"
      tooltip={`Leave ${editor} (E)`}
      delay={0}
      variant="primary"
      tabIndex={-1}
      className={`${className} w-auto! px-3!`}
      onClick={() => leaveLayoutEditing(store)}
    >
      Done
    </IconButton>
  );
}

/** The middle of the spread's lower edge on the page, and the room across that the surface offers. */
function usePlaceBelow(spread: RefObject<HTMLElement | null>) {
  const [place, setPlace] = useState<{ x: number; y: number; maxWidthPx: number }>();
  useLayoutEffect(() => {
    const element = spread.current!;
    const surface = element.closest('[data-spread-canvas]')!;
    const measure = (): void => {
      const { left, width, bottom } = element.getBoundingClientRect();
      setPlace({ x: left + width / 2, y: bottom, maxWidthPx: surface.clientWidth - 16 });
    };
    measure();
    const observer = new ResizeObserver(measure);
    for (const watched of [element, surface, document.body]) observer.observe(watched);
    return () => observer.disconnect();
  }, [spread]);
  return place;
}
