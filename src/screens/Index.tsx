import { lazy, Suspense } from 'react';
import { useStore } from 'zustand';
import { useProofingEnabled } from '../account/useProofingEnabled';
import { ErrorBoundary } from './ErrorBoundary';
import { LoadingView } from './LoadingView';
import type { ProjectWindow } from './projectWindow';
import { NewProjectSetup } from './setup/NewProjectSetup';
import { StartScreen } from './start/StartScreen';

const loadEditor = () => import('./editor/BookEditor').then(module => ({ default: module.BookEditor }));
const BookEditor = lazy(loadEditor);
requestIdleCallback(() => void loadEditor()); // while the user looks at the start screen

/** The views of the project window. An error in one of them is gone with it. */
export function Index({ projectWindow }: { projectWindow: ProjectWindow }) {
  const view = useStore(projectWindow.state);
  return (
    <ErrorBoundary key={view.name} keepWork={projectWindow.keepWork}>
      <Suspense fallback={<LoadingView />}>
        <View projectWindow={projectWindow} />
      </Suspense>
    </ErrorBoundary>
  );
}

function View({ projectWindow }: { projectWindow: ProjectWindow }) {
  const view = useStore(projectWindow.state);
  const proofingEnabled = useProofingEnabled();
  switch (view.name) {
    case 'start':
      return (
        <StartScreen
          onCreateNew={projectWindow.showSetup}
          onOpenRecent={projectWindow.openByDialog}
          onOpenProject={projectWindow.open}
          proofingEnabled={proofingEnabled}
        />
      );
    case 'setup':
      return <NewProjectSetup onComplete={projectWindow.createProject} onBack={projectWindow.showStart} />;
    case 'loading':
      return <LoadingView />;
    case 'editor':
      return <BookEditor {...view.book} />;
  }
}
