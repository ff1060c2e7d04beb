import { DesktopLayer } from '../shell/DesktopLayer';
import { Toaster } from '../ui/Toaster';
import { TooltipProvider } from '../ui/Tooltip';
import { Index } from './Index';
import type { ProjectWindow } from './projectWindow';

/** The project window's page. */
export function App({ projectWindow }: { projectWindow: ProjectWindow }) {
  return (
    <TooltipProvider>
      <Index projectWindow={projectWindow} />
      <DesktopLayer />
      <Toaster />
    </TooltipProvider>
  );
}
