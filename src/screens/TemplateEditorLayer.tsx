import { lazy, Suspense, useEffect } from 'react';
import { useStore } from 'zustand';
import { isSomethingOpen, isTyping } from '../lib/keyTargets';
import { openTemplateEditor, templateEditorVisit } from '../settings/templateEditorVisit';
import { isAccelerator } from '../shell/menuKeys';
import { isMac } from '../ui/shortcutText';
import { ErrorBoundary } from './ErrorBoundary';
import type { ProjectWindow } from './projectWindow';

const TemplateEditorOverBook = lazy(async () => ({ default: (await import('./TemplateEditorOverBook')).TemplateEditorOverBook }));

/** The developers' template editor, over whatever the window shows. */
export function TemplateEditorLayer({ projectWindow }: { projectWindow: ProjectWindow }) {
  const { isOpen, pageTemplateInfo } = useStore(templateEditorVisit);
  const store = useStore(projectWindow.state, view => (view.name === 'editor' ? view.book.store : undefined));
  useEffect(listenForOpeningKey, []);
  if (!isOpen) return null;
  return (
    <ErrorBoundary keepWork={projectWindow.keepWork}>
      <Suspense>
        <TemplateEditorOverBook store={store} pageTemplateInfo={pageTemplateInfo} />
      </Suspense>
    </ErrorBoundary>
  );
}

function listenForOpeningKey(): () => void {
  function onKeyDown(event: KeyboardEvent): void {
    if (isAccelerator(event, 'Shift+E', isMac) && !event.defaultPrevented && !isTyping(event.target) && !isSomethingOpen()) openTemplateEditor();
  }
  addEventListener('keydown', onKeyDown);
  return () => removeEventListener('keydown', onKeyDown);
}
