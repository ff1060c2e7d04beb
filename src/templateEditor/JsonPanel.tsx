import { useState } from 'react';
import { useStore } from 'zustand';
import { Tabs } from '../ui/Tabs';
import { Tag } from '../ui/Tag';
import type { TemplateEditor } from './editorState';
import { viewedTemplate } from './templateList';
import { toText } from './templateText';
import { applyJsonChanges, applyOriginId, copyAsPage, discardEdits, exportMirror, incrementTemplateId, mirrorJson } from './textCommands';
import { ToolButton } from './ToolBar';
import { findTarget, overwriteTemplateOnDisk, type WriteTarget } from './writeTemplate';

const textArea = 'min-h-40 w-full flex-1 resize-none rounded-md border border-edge bg-field p-2 font-mono text-xs outline-none focus:border-accent-text';

/** The template as text, as the catalogue holds it and as it would be written. */
export function JsonPanel({ editor }: { editor: TemplateEditor }) {
  const [tab, setTab] = useState<'original' | 'modified'>('modified');
  const original = useStore(editor.state, state => state.pageTemplateInfo ?? viewedTemplate(state));
  const isPending = useStore(editor.state, ({ modifiedPlaceholders }) => modifiedPlaceholders !== null);
  return (
    <Tabs
      value={tab}
      onValueChange={setTab}
      className="flex-[1_0_auto]"
      tabs={[
        {
          value: 'original',
          label: 'Original Template',
          isFlush: true,
          content: <textarea readOnly aria-label="Original Template" className={`${textArea} mt-3 h-90`} value={original ? toText(original) : ''} />,
        },
        {
          value: 'modified',
          label: <span className="flex items-center gap-1.5">Modified Template {isPending && <Tag isAccent>Live</Tag>}</span>,
          isFlush: true,
          content: <ModifiedText editor={editor} />,
        },
      ]}
    />
  );
}

function ModifiedText({ editor }: { editor: TemplateEditor }) {
  const state = useStore(editor.state);
  const found = findTarget(state);
  const isPage = state.pageTemplateInfo !== null;
  return (
    <div className="flex h-full flex-col gap-2 pt-3">
      <div className="grid grid-cols-2 gap-1.5 *:w-full [&_button]:w-full">
        <ToolButton onClick={() => applyJsonChanges(editor)}>Apply Changes</ToolButton>
        <ToolButton onClick={() => incrementTemplateId(editor)}>+1</ToolButton>
        <ToolButton tooltip="Reset ID/Name to original template" disabled={!state.spreadLayout?.origin} onClick={() => applyOriginId(editor)}>
          Use Original ID
        </ToolButton>
        <ToolButton
          tooltip={found.success ? "Overwrite the currently viewed template on disk with modifications (uses current template's ID/name)" : found.error}
          variant="primary"
          disabled={!found.success}
          onClick={() => void overwriteTemplateOnDisk(editor)}
        >
          Overwrite to Disk
        </ToolButton>
        <ToolButton onClick={() => mirrorJson(editor, 'horizontally')}>Mirror Horizontally</ToolButton>
        <ToolButton onClick={() => mirrorJson(editor, 'vertically')}>Mirror Vertically</ToolButton>
        <ToolButton
          tooltip="Auto-process: Mirror H → Reorder → Clean Edges → Add -r suffix → Ready to copy!"
          onClick={() => exportMirror(editor, 'horizontally')}
        >
          Export H Mirror (-r)
        </ToolButton>
        <ToolButton
          tooltip="Auto-process: Mirror V → Reorder → Clean Edges → Add -rv suffix → Ready to copy!"
          onClick={() => exportMirror(editor, 'vertically')}
        >
          Export V Mirror (-rv)
        </ToolButton>
        {!isPage && (
          <>
            <ToolButton tooltip="Copy the left half of this spread as a page template (clipboard)" onClick={() => void copyAsPage(editor, 'left')}>
              Copy Left as Page
            </ToolButton>
            <ToolButton tooltip="Copy the right half of this spread as a page template (clipboard)" onClick={() => void copyAsPage(editor, 'right')}>
              Copy Right as Page
            </ToolButton>
          </>
        )}
        <ToolButton onClick={() => discardEdits(editor)}>Reset to Original</ToolButton>
      </div>
      <p role="status" className="text-sm text-muted">
        {found.success ? `Overwrites ${found.target.record.id} in ${found.target.path.replace('src/lib/templates/', '')}` : found.error}
        {found.success && isForOtherCount(found.target) && (
          <b className="block text-warning">That table isn't for {found.target.record.images.length} images.</b>
        )}
      </p>
      <textarea
        aria-label="Modified Template"
        placeholder="Edit template JSON here..."
        spellCheck={false}
        className={textArea}
        value={state.templateJsonText}
        onChange={event => editor.state.setState({ templateJsonText: event.target.value })}
      />
    </div>
  );
}

/** Tables are named after the photos that their templates are for. */
function isForOtherCount({ path, record }: WriteTarget): boolean {
  return !path.includes(`/${record.images.length}-`);
}
