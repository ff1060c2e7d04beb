import { Images } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useEditorView } from '../../project/editorView';
import type { ProjectStore } from '../../project/projectStore';
import { ProjectStoreContext } from '../../project/useProject';
import { DesktopLayer } from '../../shell/DesktopLayer';
import { RemoteLibraryContext } from '../../trays/photoLibrary/libraryCommands';
import { PhotoLibrary } from '../../trays/photoLibrary/PhotoLibrary';
import { Button } from '../../ui/Button';
import { EmptyState } from '../../ui/EmptyState';
import { returnFocusOfPresses } from '../../ui/returnFocusOfPresses';
import { Toaster } from '../../ui/Toaster';
import { TooltipProvider } from '../../ui/Tooltip';
import { TrayHead } from '../../ui/TrayHead';
import { hostBridge } from '../../window/hostBridge';
import { followKeysAndDrags, remoteCommands, reportSelection } from './actions';
import { createMirror, showState } from './libraryMirror';

/** The photo library in a window of its own. The project is in the other window: this one shows its photos and says what the user wants. */
export function PhotoLibraryWindow() {
  const [store] = useState(createMirror);
  const hasProject = useMirroredLibrary(store);
  useEffect(() => reportSelection(store), [store]);
  useEffect(() => followKeysAndDrags(store), [store]);
  useEffect(() => returnFocusOfPresses(), []);
  return (
    <TooltipProvider>
      <ProjectStoreContext value={store}>
        <RemoteLibraryContext value={remoteCommands}>
          <main className="h-full">
            {hasProject ? (
              <PhotoLibrary windowControls={<WindowControls />} />
            ) : (
              <div className="flex h-full flex-col bg-panel">
                <TrayHead icon={<Images />} title="Photo Library">
                  <WindowControls />
                </TrayHead>
                {hasProject === false && <EmptyState icon={<Images />} title="No project open in the main window" />}
              </div>
            )}
          </main>
        </RemoteLibraryContext>
      </ProjectStoreContext>
      <DesktopLayer />
      <Toaster />
    </TooltipProvider>
  );
}

/** Follows the project window. Answers whether a project is open there; undefined until that window has said it. */
function useMirroredLibrary(store: ProjectStore): boolean | undefined {
  const [hasProject, setHasProject] = useState<boolean>();
  useEffect(() => {
    const host = hostBridge();
    let isLive = false;
    const stop = host.onLibraryState(state => {
      isLive = true;
      showState(store, state);
      setHasProject(state.projectId !== null);
    });
    void host.requestLibrarySync().then(last => {
      if (!last || isLive) return;
      showState(store, last);
      setHasProject(last.projectId !== null);
    });
    return stop;
  }, [store]);
  return hasProject;
}

function WindowControls() {
  const progress = useEditorView(view => view.importProgress);
  return (
    <>
      {progress && <span role="status" className="text-sm text-muted tabular-nums">{`Importing ${progress.current} of ${progress.total}...`}</span>}
      <Button size="sm" variant="quiet" onClick={() => void hostBridge().closeLibraryWindow()}>
        Return to Main Window
      </Button>
    </>
  );
}
