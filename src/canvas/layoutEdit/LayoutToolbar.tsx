import { clsx } from 'clsx';
import {
  AlignCenterHorizontal, AlignCenterVertical, AlignEndHorizontal, AlignEndVertical, AlignHorizontalDistributeCenter, AlignStartHorizontal, AlignStartVertical,
  AlignVerticalDistributeCenter, BrushCleaning, ChevronDown, CircleHelp, ClipboardCopy, ClipboardPaste, CopyPlus, Grid3x3, type LucideIcon, Magnet, Ratio, Ruler, Save, Scaling,
  SquarePlus, Trash2,
} from 'lucide-react';
import { useLayoutEffect, useState, type RefObject } from 'react';
import { helpCentreUrl, helpTopics, openHelpArticle } from '../../help/helpArticles';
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
  addToLayout, alignSelected, cleanUpEdges, copySize, deleteFromLayout, distributeSelected, duplicateSelected, matchSelected, nextAspect, pasteSize,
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

/** The tools of the template editor, below the spread until they are dragged elsewhere. */
export function LayoutToolbar({ spread }: { spread: RefObject<HTMLElement | null> }) {
  const store = useProjectStore();
  const selected = useSelectedIds();
  const { copiedSize, grid, rulers, toolbarOffset } = useEditorView(view => view.layoutTools);
  const isSnapping = useUserSetting('snapGuideMasterEnabled');
  const place = usePlaceBelow(spread);
  if (!place) return null;
  const hasSelection = selected.length > 0;
  const buttons = (tools: readonly Tool[]) =>
    tools.map(({ label, icon: Icon, needs, isOff = selected.length < needs, isDangerous = false, run }) => (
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

  return (
    <FloatingBar
      label="Template editor"
      edge="top"
      anchor={{ x: place.x, y: place.y + 8 + (rulers.isShown ? rulerPx : 0) }}
      offset={toolbarOffset}
      onOffsetChange={offset => setLayoutTools(store.view, { toolbarOffset: offset })}
      maxWidthPx={place.maxWidthPx}
      leavesFocus
    >
      <BarGroup>
        {buttons([
          { label: `Add placeholder (${nextAspect(store)})`, icon: SquarePlus, needs: 0, run: () => addToLayout(store) },
          { label: `Duplicate selected (${shortcutText('CmdOrCtrl+D')})`, icon: CopyPlus, needs: 1, run: duplicateSelected },
          { label: 'Delete selected (Del)', icon: Trash2, needs: 1, isDangerous: true, run: () => deleteFromLayout(store, selected) },
        ])}
      </BarGroup>
      <BarGroup>
        <BarPopover label="Set aspect ratio" disabled={!hasSelection} popoverClass="p-1!" content={<AspectPanel />}>
          <Ratio />
        </BarPopover>
      </BarGroup>
      <BarGroup>{buttons(alignTools)}</BarGroup>
      <BarGroup>{buttons(arrangeTools)}</BarGroup>
      <BarGroup>
        {buttons([
          { label: `Copy dimensions (${shortcutText('CmdOrCtrl+C')})`, icon: ClipboardCopy, needs: 1, isOff: selected.length !== 1, run: () => copySize(store, selected[0]!) },
          { label: `Paste dimensions (${shortcutText('CmdOrCtrl+V')})`, icon: ClipboardPaste, needs: 1, isOff: !hasSelection || !copiedSize, run: () => pasteSize(store, selected) },
        ])}
      </BarGroup>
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
        {buttons([{ label: 'Clean up edges', icon: BrushCleaning, needs: 0, run: cleanUpEdges }])}
      </BarGroup>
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
        {helpCentreUrl && (
          <IconButton label="Help: template editor" delay={0} tabIndex={-1} onClick={() => openHelpArticle({ slug: helpTopics.templateEditor, medium: 'template_editor' })}>
            <CircleHelp />
          </IconButton>
        )}
        <IconButton label="Done" tooltip="Leave template editor (E)" delay={0} variant="primary" tabIndex={-1} className="ml-1 w-auto! px-3!" onClick={() => leaveLayoutEditing(store)}>
          Done
        </IconButton>
      </BarGroup>
    </FloatingBar>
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
