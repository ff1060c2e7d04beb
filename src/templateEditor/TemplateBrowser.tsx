import { ChevronLeft, ChevronRight, X } from 'lucide-react';
import type { ReactNode } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { counted } from '../lib/counted';
import type { BookDimension } from '../types/templates';
import { IconButton } from '../ui/IconButton';
import { Select } from '../ui/Select';
import { TextField } from '../ui/TextField';
import { type TemplateEditor, templateEditorDimensions } from './editorState';
import { describeTemplate } from './templateInfo';
import { browse, classificationOptions, imageCountOptions, searchTemplateById, stepTemplate } from './templateList';

const allTemplates = { value: 'all', label: 'All Templates' };
const dimensions = (Object.keys(templateEditorDimensions) as BookDimension[]).map(value => ({ value, label: templateEditorDimensions[value].label }));
const counts = [allTemplates, ...imageCountOptions.map(count => ({ value: String(count), label: counted(count, 'Image') }))];
const classifications = [allTemplates, ...classificationOptions.map(value => ({ value, label: value }))];

/** The way through the catalogue, and what the template on the canvas is. */
export function TemplateBrowser({ editor }: { editor: TemplateEditor }) {
  const state = useStore(
    editor.state,
    useShallow(({ pageTemplateInfo, searchText, dimension, imageCountFilter, classificationFilter, templates, templateIndex }) => ({
      isPage: pageTemplateInfo !== null,
      searchText,
      dimension,
      imageCountFilter,
      classificationFilter,
      templates,
      templateIndex,
    })),
  );
  const { isPage } = state;
  return (
    <>
      {!isPage && (
        <div className="relative">
          <TextField
            label="Search by ID"
            placeholder="Template ID..."
            value={state.searchText}
            onValueChange={searchText => browse(editor, { searchText })}
            onKeyDown={event => event.key === 'Enter' && searchTemplateById(editor)}
          />
          {state.searchText && (
            <IconButton label="Clear search" size="sm" className="absolute! right-0.5 bottom-0.5" onClick={() => browse(editor, { searchText: '' })}>
              <X />
            </IconButton>
          )}
        </div>
      )}
      <Select
        label="Project Dimension"
        disabled={isPage}
        value={state.dimension}
        onValueChange={dimension => editor.state.setState({ dimension })}
        options={dimensions}
      />
      {!isPage && (
        <>
          <Select
            label="Filter by Images"
            value={state.imageCountFilter}
            onValueChange={imageCountFilter => browse(editor, { imageCountFilter })}
            options={counts}
          />
          <Select
            label="Filter by Classification"
            value={state.classificationFilter}
            onValueChange={classificationFilter => browse(editor, { classificationFilter })}
            options={classifications}
          />
          {state.templates.length > 0 && (
            <Card title="Template Navigation">
              <div className="flex items-center justify-between">
                <IconButton label="Previous template" shortcut="ArrowLeft" variant="secondary" onClick={() => stepTemplate(editor, -1)}>
                  <ChevronLeft />
                </IconButton>
                <span className="tabular-nums">
                  {(state.templateIndex + 1).toLocaleString('en-US')} of {state.templates.length.toLocaleString('en-US')}
                </span>
                <IconButton label="Next template" shortcut="ArrowRight" variant="secondary" onClick={() => stepTemplate(editor, 1)}>
                  <ChevronRight />
                </IconButton>
              </div>
            </Card>
          )}
        </>
      )}
      <Info editor={editor} />
    </>
  );
}

function Info({ editor }: { editor: TemplateEditor }) {
  const info = useStore(editor.state, useShallow(describeTemplate));
  const page = useStore(editor.state, ({ pageTemplateInfo }) => pageTemplateInfo);
  if (!info) return null;
  const lines = [
    ['ID', info.id],
    ['Name', info.name],
    ['Images', info.count],
    ...(page ? [['Side', page.pageSide.toUpperCase()]] : []),
    ['Classification', info.classification],
    ...(info.source ? [['Source', info.source]] : []),
  ];
  return (
    <Card title={page ? 'Page Template Info' : 'Template Info'}>
      <dl className="select-text">
        {lines.map(([name, value]) => (
          <div key={name} className="flex gap-1.5">
            <dt className="text-muted">{name}:</dt>
            <dd className="min-w-0 break-words">{value}</dd>
          </div>
        ))}
      </dl>
      <p className="min-h-4.5 text-accent-text">{info.status}</p>
    </Card>
  );
}

function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section aria-label={title} className="flex flex-col gap-1">
      <h2 className="text-sm text-muted">{title}</h2>
      {children}
    </section>
  );
}
