import { lazy, Suspense, useEffect } from 'react';
import { useStore } from 'zustand';
import { openTemplateEditor, templateEditorVisit } from '../settings/templateEditorVisit';
import { answerKeys } from '../window/keys';
import { ErrorBoundary } from './ErrorBoundary';
import type { ProjectWindow } from './projectWindow';

const TemplateEditorOverBook = lazy(async () => ({ default: (await import('./TemplateEditorOverBook')).TemplateEditorOverBook }));

/** The developers' template editor, over whatever the window shows. */
export function TemplateEditorLayer({ projectWindow }: { projectWindow: ProjectWindow }) {
  const { isOpen, pageTemplateInfo } = useStore(templateEditorVisit);
  const store = useStore(projectWindow.state, view => (view.name === 'editor' ? view.book.store : undefined));
  useEffect(() => answerKeys('screen', { open: { keys: 'Shift+E', run: () => openTemplateEditor() } }, undefined), []);
  if (!isOpen) return null;
  return (
    <ErrorBoundary keepWork={projectWindow.keepWork}>
      <Suspense>
        <TemplateEditorOverBook store={store} pageTemplateInfo={pageTemplateInfo} />
      </Suspense>
    </ErrorBoundary>
  );
}
