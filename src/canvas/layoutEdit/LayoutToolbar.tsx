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
  const buttons = (tools: readonly Tool[]) =>
    tools.map(({ label, icon: Icon, needs, run }) => (
      <IconButton key={label} label={label} delay={0} tabIndex={-1} disabled={selected.length < needs} onClick={() => run(store, selected)}>
        <Icon />
      </IconButton>
    ));
  const hasSelection = selected.length > 0;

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
        ])}
        <IconButton
          label="Delete selected (Del)"
          delay={0}
          tabIndex={-1}
          disabled={!hasSelection}
          className={hasSelection ? 'text-danger-text' : ''}
          onClick={() => deleteFromLayout(store, selected)}
        >
          <Trash2 />
        </IconButton>
      </BarGroup>
      <BarGroup>
        <BarPopover label="Set aspect ratio" disabled={!hasSelection} popoverClass="p-1!" content={<AspectPanel />}>
          <Ratio />
        </BarPopover>
      </BarGroup>
      <BarGroup>{buttons(alignTools)}</BarGroup>
      <BarGroup>{buttons(arrangeTools)}</BarGroup>
      <BarGroup>
        <IconButton
          label={`Copy dimensions (${shortcutText('CmdOrCtrl+C')})`}
          delay={0}
          tabIndex={-1}
          disabled={selected.length !== 1}
          onClick={() => copySize(store, selected[0]!)}
        >
          <ClipboardCopy />
        </IconButton>
        <IconButton
          label={`Paste dimensions (${shortcutText('CmdOrCtrl+V')})`}
          delay={0}
          tabIndex={-1}
          disabled={!hasSelection || !copiedSize}
          onClick={() => pasteSize(store, selected)}
        >
          <ClipboardPaste />
        </IconButton>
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
