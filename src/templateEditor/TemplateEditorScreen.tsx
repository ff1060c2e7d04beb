import { ArrowLeft } from 'lucide-react';
import { Dialog } from 'radix-ui';
import { useState } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { PageTemplateInfo } from '../types/templates';
import { Button } from '../ui/Button';
import { useDialogFocus } from '../ui/dialogFocus';
import { EmptyState } from '../ui/EmptyState';
import { Tag } from '../ui/Tag';
import { TemplateCanvas } from './canvas/TemplateCanvas';
import { type TemplateEditor, templateEditorDimensions, type TemplateEditorState } from './editorState';
import { TemplateGenerator } from './generator/TemplateGenerator';
import { JsonPanel } from './JsonPanel';
import { answerKey, stepBack } from './keys';
import { type ShownSpread, startEditing } from './startEditing';
import { TemplateBrowser } from './TemplateBrowser';
import { describeTemplate } from './templateInfo';
import { EditBar, ToolBar } from './ToolBar';
import { placeholdersOnSpread, takeGenerated } from './tools';

interface TemplateEditorScreenProps {
  /** What the open book shows, if there is one. */
  spread: ShownSpread | undefined;
  pageTemplateInfo: PageTemplateInfo | null;
  onClose: () => void;
}

/** Where the catalogue's makers draw, check and write its templates. It covers the window; what lies behind it waits. */
export function TemplateEditorScreen({ spread, pageTemplateInfo, onClose }: TemplateEditorScreenProps) {
  const [editor] = useState(() => startEditing(spread, pageTemplateInfo));
  const dialogFocus = useDialogFocus();
  const isEmpty = useStore(editor.state, ({ templates, pageTemplateInfo: page }) => !page && templates.length === 0);
  return (
    <Dialog.Root open>
      <Dialog.Portal>
        <Dialog.Content
          aria-describedby={undefined}
          className="fixed inset-0 z-50 flex flex-col bg-app outline-none"
          onOpenAutoFocus={event => {
            event.preventDefault(); // no control is the first one: the keys are for the canvas
            (event.currentTarget as HTMLElement).focus();
          }}
          onEscapeKeyDown={event => {
            event.preventDefault();
            stepBack(editor, onClose);
          }}
          onKeyDown={event => answerKey(editor, event)}
          data-template-editor
          {...dialogFocus}
        >
          <header className="flex h-10 shrink-0 items-center gap-1 border-b border-line bg-panel px-2">
            <Button variant="quiet" onClick={onClose}>
              <ArrowLeft /> Back
            </Button>
            <Dialog.Title className="mr-2 ml-1 font-semibold">{pageTemplateInfo ? 'Page Template Editor' : 'Template Editor'}</Dialog.Title>
            {pageTemplateInfo && <Tag isAccent>{pageTemplateInfo.pageSide.toUpperCase()} PAGE</Tag>}
            <span className="flex-1" />
            {!isEmpty && <EditBar editor={editor} />}
          </header>
          {!isEmpty && <ToolBar editor={editor} />}
          <div className="flex min-h-0 flex-1">
            <aside aria-label="Templates" className="flex w-52 shrink-0 flex-col gap-3 overflow-y-auto border-r border-line bg-panel p-3 xl:w-60">
              <TemplateBrowser editor={editor} />
            </aside>
            {isEmpty ? <NothingFound editor={editor} /> : <Stage editor={editor} />}
            {!isEmpty && (
              <aside aria-label="Text and generator" className="flex w-84 shrink-0 flex-col gap-5 overflow-y-auto border-l border-line bg-panel p-3 pt-0">
                <JsonPanel editor={editor} />
                <Generator editor={editor} />
              </aside>
            )}
          </div>
        </Dialog.Content>
      </Dialog.Portal>
    </Dialog.Root>
  );
}

/** The canvas, with a line that says what is on it. */
function Stage({ editor }: { editor: TemplateEditor }) {
  const info = useStore(editor.state, useShallow(describeTemplate));
  const { dimension, page } = useStore(
    editor.state,
    useShallow(now => ({ dimension: now.dimension, page: now.pageTemplateInfo })),
  );
  const filters = useStore(editor.state, useShallow(activeFilters));
  return (
    <main className="flex min-w-0 flex-1 flex-col bg-canvas">
      <div className="relative min-h-0 flex-1">
        <TemplateCanvas editor={editor} />
      </div>
      <p className="flex shrink-0 flex-wrap items-center justify-center gap-x-2 gap-y-1 px-3 pb-2 text-sm text-muted">
        {info && `${templateEditorDimensions[dimension].label} - ${info.name} (${info.count} images)${page ? ` - ${page.pageSide.toUpperCase()} PAGE` : ''}`}
        {filters.count && <Tag>Filtered: {filters.count} images</Tag>}
        {filters.classification && <Tag>Filtered: {filters.classification}</Tag>}
        {info?.status && <Tag isAccent>{info.status}</Tag>}
      </p>
    </main>
  );
}

function Generator({ editor }: { editor: TemplateEditor }) {
  const currentTemplate = {
    get images() {
      return placeholdersOnSpread(editor); // only when its button is pressed: it isn't drawn anew while something is dragged
    },
  };
  return (
    <TemplateGenerator
      currentTemplate={currentTemplate}
      onGenerate={(template, isLeftKept, isRightKept) => takeGenerated(editor, template, isLeftKept, isRightKept)}
    />
  );
}

function NothingFound({ editor }: { editor: TemplateEditor }) {
  const { count, classification } = useStore(editor.state, useShallow(activeFilters));
  const filters = [count && ` (${count} images)`, classification && ` (${classification} classification)`].join('');
  return <EmptyState className="flex-1" title={`No templates found matching the current filters${filters}.`} />;
}

/** Neither a search nor a page template minds the filters. */
function activeFilters({ pageTemplateInfo, searchText, imageCountFilter, classificationFilter }: TemplateEditorState): {
  count?: string;
  classification?: string;
} {
  if (pageTemplateInfo || searchText.trim()) return {};
  return {
    ...(imageCountFilter !== 'all' && { count: imageCountFilter }),
    ...(classificationFilter !== 'all' && { classification: classificationFilter }),
  };
}
