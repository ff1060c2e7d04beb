import type { Host, PageWindow } from '../context';
import { askPage } from '../bridge/askPage';
import { createWorkQuestions } from './runningWork';

const pageAnswerMs = 2000;
const saveMs = 10_000;
const verbs = { quit: 'Quit', close: 'Close', 'leave the project': 'Leave' };

/**
 * Asks before the program quits, or on macOS before the project window closes: whether to save, or whether the user means it.
 * Only then does it tell `host.lifecycle` to go. A request that comes while the user decides is ignored.
 */
export function createQuitFlow(host: Host): void {
  const { bridge, dialogs, lifecycle, log, projectView, windows } = host;
  const mayEndWork = createWorkQuestions(host);
  let isAsking = false;

  bridge.handle('project:may-leave-unwritten', page => mayLeaveUnwritten(page, 'leave the project'));

  lifecycle.onRequest(async what => {
    if (isAsking) return;
    isAsking = true;
    try {
      const page = windows.getMainWindow();
      if (page?.isOpen && !(await mayLeave(page, what))) return page.send('stayed'); // without a page there is nothing to save
      await (what === 'quit' ? lifecycle.quit() : lifecycle.closeProjectWindow());
    } catch (cause) {
      log.error('[Main Process] Quitting failed:', cause);
    } finally {
      isAsking = false;
    }
  });

  async function mayLeave(page: PageWindow, what: 'quit' | 'close'): Promise<boolean> {
    const work = await mayEndWork(page, what);
    if (work === 'stays') return false;
    const isInEditor = projectView.current === 'editor'; // no other view has anything to lose
    const isUnsaved = isInEditor && (await askPage(host, page, 'check-dirty-state', 'dirty-state-response', pageAnswerMs));
    // a page that is too busy to answer may hold unsaved work
    if (isUnsaved !== false) return mayLeaveUnsaved(page, what, { isBusy: isUnsaved === undefined });
    return what === 'close' || work === 'stopped' || (await choose(page, confirmQuit)) === 'Quit';
  }

  async function mayLeaveUnsaved(page: PageWindow, what: 'quit' | 'close', { isBusy }: { isBusy: boolean }): Promise<boolean> {
    const verb = verbs[what];
    const leave = `${verb} Without Saving`;
    const choice = await choose(page, {
      type: 'warning',
      title: 'Unsaved Changes',
      message: 'You have unsaved changes!',
      detail: `Your project has changes that have not been saved. If you ${what} without saving, these changes will be lost.`,
      buttons: ['Cancel', leave, `Save & ${verb}`],
      defaultId: 2,
    });
    if (choice === leave && !isBusy) await lifecycle.giveUpWork();
    if (choice !== `Save & ${verb}`) return choice === leave;
    return (await askPage(host, page, 'save-before-quit', 'save-before-quit-complete', saveMs)) === true || mayLeaveUnwritten(page, what);
  }

  /** After a save that failed or was given no answer. */
  async function mayLeaveUnwritten(page: PageWindow, what: keyof typeof verbs): Promise<boolean> {
    const saved = new AbortController(); // a slow drive may still get there
    const stopListening = bridge.listen('save-before-quit-complete', (from, isSaved) => {
      if (from.kind === 'project' && isSaved) saved.abort();
    });
    const leave = `${verbs[what]} Without Saving`;
    const failed: Question = {
      type: 'error',
      title: 'Save Failed',
      message: 'Failed to save your project.',
      detail: `Your project could not be saved. Do you still want to ${what}? Unsaved changes will be lost.`,
      buttons: ['Cancel', leave],
      defaultId: 0,
    };
    const afterFailure = await choose(page, failed, saved.signal);
    stopListening();
    return saved.signal.aborted || afterFailure === leave;
  }

  async function choose(page: PageWindow, question: Question, until?: AbortSignal): Promise<string | undefined> {
    return question.buttons[await dialogs.showMessageBox(page, { ...question, cancelId: 0 }, until)];
  }
}

interface Question {
  type: 'warning' | 'error' | 'question';
  title: string;
  message: string;
  detail: string;
  /** The first one cancels. */
  buttons: string[];
  defaultId: number;
}

const confirmQuit: Question = {
  type: 'question',
  title: 'Confirm Quit',
  message: 'Are you sure you want to quit?',
  detail: 'Your project is saved and up to date.',
  buttons: ['Cancel', 'Quit'],
  defaultId: 0,
};
