import { lazy, Suspense, useEffect } from 'react';
import { useStore } from 'zustand';
import { isSomethingOpen, isTyping } from '../lib/keyTargets';
import { closeTemplateEditor, openTemplateEditor, templateEditorVisit } from '../settings/templateEditorVisit';
import { ErrorBoundary } from './ErrorBoundary';
import type { ProjectWindow } from './projectWindow';

const TemplateEditorScreen = lazy(async () => ({ default: (await import('../templateEditor/TemplateEditorScreen')).TemplateEditorScreen }));

/** The developers' template editor, over whatever the window shows. An open book stays as it is behind it. */
export function TemplateEditorLayer({ projectWindow }: { projectWindow: ProjectWindow }) {
  const { isOpen, pageTemplateInfo } = useStore(templateEditorVisit);
  const store = useStore(projectWindow.state, view => (view.name === 'editor' ? view.book.store : undefined));
  useEffect(listenForOpeningKey, []);
  useEffect(() => {
    if (!isOpen || !store) return undefined;
    const { view } = store;
    view.setState({ dialog: { type: 'templateEditor' } }); // the book's own controls and commands wait, as for any dialog
    return () => view.setState(({ dialog }) => (dialog?.type === 'templateEditor' ? { dialog: null } : {}));
  }, [isOpen, store]);
  if (!isOpen) return null;
  return (
    <ErrorBoundary keepWork={projectWindow.keepWork}>
      <Suspense>
        <TemplateEditorScreen pageTemplateInfo={pageTemplateInfo} onClose={closeTemplateEditor} />
      </Suspense>
    </ErrorBoundary>
  );
}

function listenForOpeningKey(): () => void {
  function onKeyDown(event: KeyboardEvent): void {
    const isKey = event.key === 'E' && event.shiftKey && !event.ctrlKey && !event.metaKey && !event.altKey;
    if (isKey && !event.defaultPrevented && !isTyping(event.target) && !isSomethingOpen()) openTemplateEditor();
  }
  addEventListener('keydown', onKeyDown);
  return () => removeEventListener('keydown', onKeyDown);
}
