import './shell/bridgeClient';
import { createRoot } from 'react-dom/client';
import { toast } from 'sonner';
import { onNotice } from './lib/notify';
import { App } from './screens/App';
import { cancelTab } from './screens/cancelTab';
import { logUncaughtFailures } from './screens/logUncaughtFailures';
import { createProjectWindow } from './screens/projectWindow';
import { startDevTools } from './settings/devTools';
import { startOptionKeyTracking } from './settings/statusBar';
import { startTheme } from './settings/theme';
import './ui/theme.css';

logUncaughtFailures();
startTheme();
startOptionKeyTracking();
startDevTools(() => toast.success('Developer tools unlocked', { description: 'Dev tools are now available in Settings' }));
document.addEventListener('keydown', cancelTab, { capture: true });
onNotice(({ kind, text, id, durationMs, onClick }) => {
  const message = onClick ? <button type="button" className="text-left" onClick={onClick}>{text}</button> : text;
  toast[kind](message, { ...(id && { id }), ...(durationMs && { duration: durationMs }) });
});

const projectWindow = createProjectWindow(sessionStorage);
projectWindow.start();
createRoot(document.getElementById('root')!).render(<App projectWindow={projectWindow} />);
