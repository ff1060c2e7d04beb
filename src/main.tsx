import './shell/bridgeClient';
import { createRoot } from 'react-dom/client';
import { startAccount } from './account/account';
import { startUpdateNotices } from './help/updateNotices';
import { App } from './screens/App';
import { cancelTab } from './screens/cancelTab';
import { listenForEarlyDrops } from './screens/earlyDrops';
import { followWrittenTemplates } from './screens/followWrittenTemplates';
import { logUncaughtFailures } from './screens/logUncaughtFailures';
import { createProjectWindow } from './screens/projectWindow';
import { projectWindowMenu } from './screens/projectWindowMenu';
import { startDevTools } from './settings/devTools';
import { startTheme } from './settings/theme';
import { keepDoubleClicksTogether } from './ui/doubleClicks';
import './ui/theme.css';
import { hideNotice, showNotice } from './ui/noticeTurns';
import { answerMenu } from './window/answerMenu';
import { answerEnteredDrags } from './window/enteredDrags';
import { answerKeys } from './window/keys';
import { notify, onNotice, onNoticeCleared } from './window/notify';
import { stayAwake } from './window/stayAwake';

logUncaughtFailures();
stayAwake();
keepDoubleClicksTogether();
answerEnteredDrags();
startTheme();
answerKeys('window', cancelTab, undefined);
onNotice(showNotice);
onNoticeCleared(hideNotice);
const root = createRoot(document.getElementById('root')!);
if (location.hash.startsWith('#/library')) void showLibrary();
else showProject();

async function showLibrary(): Promise<void> {
  document.title = 'Photo Library';
  const { PhotoLibraryWindow } = await import('./screens/library/PhotoLibraryWindow'); // the project window starts without it
  root.render(<PhotoLibraryWindow />);
}

function showProject(): void {
  startDevTools(() => notify('success', 'Developer tools unlocked. Dev tools are now available in Settings'));
  void startAccount();
  startUpdateNotices();
  const projectWindow = createProjectWindow(sessionStorage);
  projectWindow.start();
  answerMenu(projectWindowMenu, projectWindow);
  listenForEarlyDrops(projectWindow);
  followWrittenTemplates(projectWindow);
  root.render(<App projectWindow={projectWindow} />);
}
