import { Magnet, Redo2, RotateCcw, Undo2 } from 'lucide-react';
import type { ComponentProps, ReactNode } from 'react';
import { useStore } from 'zustand';
import { Button } from '../ui/Button';
import { NumberField } from '../ui/NumberField';
import { Tooltip } from '../ui/Tooltip';
import type { TemplateEditor } from './editorState';
import { discardEdits } from './textCommands';
import { cleanUpEdges, normalizeSizes, percentText, reorderByPage, reorderLeftToRight, snapToGutter, snapToMidline } from './tools';

interface ToolButtonProps extends ComponentProps<typeof Button> {
  tooltip?: ReactNode;
}

/** Its tooltip also shows while it is disabled. */
export function ToolButton({ tooltip, ...button }: ToolButtonProps) {
  if (!tooltip) return <Button size="sm" {...button} />;
  return (
    <Tooltip text={tooltip}>
      <span className="flex">
        <Button size="sm" {...button} />
      </span>
    </Tooltip>
  );
}

/** What is done with the edits as a whole. */
export function EditBar({ editor }: { editor: TemplateEditor }) {
  const { state } = editor;
  const isPending = useStore(state, ({ modifiedPlaceholders }) => modifiedPlaceholders !== null);
  const canUndo = useStore(state, ({ undoSteps }) => undoSteps.length > 0);
  const canRedo = useStore(state, ({ redoSteps }) => redoSteps.length > 0);
  const snapEnabled = useStore(state, now => now.snapEnabled);
  const selectedCount = useStore(state, ({ multiSelection }) => multiSelection.length);
  return (
    <>
      {selectedCount > 0 && <span className="text-muted tabular-nums">{selectedCount} selected</span>}
      <Button variant="quiet" disabled={!isPending} onClick={() => discardEdits(editor)}>
        <RotateCcw /> Reset
      </Button>
      <Button variant="quiet" pressed={snapEnabled} onClick={() => state.setState({ snapEnabled: !snapEnabled })}>
        <Magnet /> Snap
      </Button>
      <Button variant="quiet" disabled={!canUndo} onClick={editor.undo}>
        <Undo2 /> Undo
      </Button>
      <Button variant="quiet" disabled={!canRedo} onClick={editor.redo}>
        <Redo2 /> Redo
      </Button>
    </>
  );
}

/** What tidies up all placeholders at once. */
export function ToolBar({ editor }: { editor: TemplateEditor }) {
  const { state } = editor;
  const isPage = useStore(state, ({ pageTemplateInfo }) => pageTemplateInfo !== null);
  const threshold = useStore(state, ({ normalizeThreshold }) => normalizeThreshold);
  return (
    <div role="toolbar" aria-label="Tools" className="flex shrink-0 flex-wrap items-center gap-1.5 border-b border-line bg-panel px-2 py-1.5">
      <ToolButton tooltip="Reorder image numbers from left to right" onClick={() => reorderLeftToRight(editor)}>
        Reorder L→R
      </ToolButton>
      <ToolButton tooltip="Reorder image numbers by page (left page, then right page)" disabled={isPage} onClick={() => reorderByPage(editor)}>
        Reorder by Page
      </ToolButton>
      <ToolButton tooltip="Align adjacent placeholder edges and push outside edges to boundaries" onClick={() => cleanUpEdges(editor)}>
        Clean Up Edges
      </ToolButton>
      <ToolButton
        tooltip={isPage ? 'Not available in page mode (no gutter on single page)' : 'Snap placeholder edges that are very close to the center gutter'}
        disabled={isPage}
        onClick={() => snapToGutter(editor)}
      >
        Snap to Gutter
      </ToolButton>
      <ToolButton tooltip="Snap placeholder edges that are very close to the horizontal midline (y=0.5)" onClick={() => snapToMidline(editor)}>
        Snap to Midline
      </ToolButton>
      <ToolButton
        tooltip={`Force similar-sized placeholders to exact same size (threshold: ${percentText(threshold)}%)`}
        onClick={() => normalizeSizes(editor)}
      >
        Normalize Sizes
      </ToolButton>
      <Tooltip text="Threshold % - placeholders within this size difference are considered similar">
        <span className="w-16">
          <NumberField
            aria-label="Threshold"
            value={100 * threshold}
            onValueChange={percent => state.setState({ normalizeThreshold: percent / 100 })}
            min={0.1}
            max={20}
            step={0.5}
            unit="%"
          />
        </span>
      </Tooltip>
    </div>
  );
}
