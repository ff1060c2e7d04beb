import type { Host, PageWindow } from '../context';
import { askPage } from '../bridge/askPage';
import { runningWorkers } from '../bridge/bridge';
import { projectView } from '../menu/projectView';
import { runningImports } from '../photos/photoImport';
import { workAtQuit } from '../projects/unsavedWork';

/** Stands for work of the page whose workers have no lines of their own yet. */
const workOfPage = {};

const pageAnswerMs = 2000;
/** While the user decides about work that goes on. */
const lookAgainMs = 500;
const saveMs = 10_000;

/**
 * Asks before the program quits, or on macOS before the project window closes: whether to save, or whether the user means it.
 * Only then does it tell `host.lifecycle` to go. A request that comes while the user decides is ignored.
 */
export function createQuitFlow(host: Host): void {
  const { bridge, dialogs, lifecycle, log, windows } = host;
  let isAsking = false;

  bridge.listen('work-running', (_page, isRunning) => void (isRunning === true ? runningWorkers.add(workOfPage) : runningWorkers.delete(workOfPage)));

  lifecycle.onRequest(async what => {
    if (isAsking) return;
    isAsking = true;
    try {
      if (!(await mayLeave(what))) return;
      await (what === 'quit' ? lifecycle.quit() : lifecycle.closeProjectWindow());
    } catch (cause) {
      log.error('[Main Process] Quitting failed:', cause);
    } finally {
      isAsking = false;
    }
  });

  async function mayLeave(what: 'quit' | 'close'): Promise<boolean> {
    const page = windows.getMainWindow();
    if (!page?.isOpen) return true; // nothing to save, and no page that could ask
    if (runningImports.size > 0 && !(await mayCutOff(page, what, photosComing, () => runningImports.size > 0))) return false;
    const isInEditor = projectView.current === 'editor'; // no other view has anything to lose
    const askForProof = () => askPage(host, page, 'check-proof-on-its-way', 'proof-on-its-way-response', pageAnswerMs);
    const isProofGoing = isInEditor && (await askForProof());
    if (isProofGoing && !(await mayCutOff(page, what, proofGoing, async () => (await askForProof()) !== false))) return false;
    if (!isProofGoing && runningWorkers.size > 0 && !(await mayCutOff(page, what, bookGoing, () => runningWorkers.size > 0))) return false;
    const isBusy = isProofGoing === undefined;
    const isUnsaved = isBusy ? undefined : isInEditor && (await askPage(host, page, 'check-dirty-state', 'dirty-state-response', pageAnswerMs));
    // a page that is too busy to answer may hold unsaved work
    if (isUnsaved !== false) return mayLeaveUnsaved(page, what, { isBusy: isUnsaved === undefined });
    return what === 'close' || (await choose(page, confirmQuit)) === 'Quit';
  }

  /** The question goes when the work has ended meanwhile: nothing is cut off then, and the user leaves as they wished. */
  async function mayCutOff(
    page: PageWindow,
    what: 'quit' | 'close',
    { title, message, wait, without }: LongWork,
    isGoing: () => boolean | Promise<boolean>,
  ): Promise<boolean> {
    const leave = `${what === 'quit' ? 'Quit' : 'Close'} Without ${without}`;
    const end = new AbortController();
    const look = setInterval(async () => (await isGoing()) || end.abort(), lookAgainMs);
    const question: Question = {
      type: 'question',
      title,
      message,
      detail: `Wait until ${wait}, or ${what} without ${without.toLowerCase()}.`,
      buttons: ['Wait', leave],
      defaultId: 0,
    };
    const choice = await choose(page, question, end.signal).finally(() => clearInterval(look));
    return choice === leave || end.signal.aborted;
  }

  async function mayLeaveUnsaved(page: PageWindow, what: 'quit' | 'close', { isBusy }: { isBusy: boolean }): Promise<boolean> {
    const verb = what === 'quit' ? 'Quit' : 'Close';
    const leave = `${verb} Without Saving`;
    const choice = await choose(page, {
      type: 'warning',
      title: 'Unsaved Changes',
      message: 'You have unsaved changes!',
      detail: `Your project has changes that have not been saved. If you ${what} without saving, these changes will be lost.`,
      buttons: ['Cancel', leave, `Save & ${verb}`],
      defaultId: 2,
    });
    if (choice === leave && !isBusy) await workAtQuit.giveUp();
    if (choice !== `Save & ${verb}`) return choice === leave;
    if ((await askPage(host, page, 'save-before-quit', 'save-before-quit-complete', saveMs)) === true) return true;
    const afterFailure = await choose(page, {
      type: 'error',
      title: 'Save Failed',
      message: 'Failed to save your project.',
      detail: `Your project could not be saved. Do you still want to ${what}? Unsaved changes will be lost.`,
      buttons: ['Cancel', leave],
      defaultId: 0,
    });
    return afterFailure === leave;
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

/** What would be lost if the program ended now. */
interface LongWork {
  title: string;
  message: string;
  wait: string;
  without: 'Them' | 'It';
}

const photosComing: LongWork = {
  title: 'Photos Are Coming In',
  message: 'Photos are still being added to your project.',
  wait: 'they are all there',
  without: 'Them',
};

const bookGoing: LongWork = {
  title: 'Your Book Is Being Written',
  message: 'An export or a client proof is still being made.',
  wait: 'it is finished',
  without: 'It',
};

const proofGoing: LongWork = {
  title: 'A Client Proof Is on Its Way',
  message: 'The client proof of this project is still being sent.',
  wait: 'it is there',
  without: 'It',
};

const confirmQuit: Question = {
  type: 'question',
  title: 'Confirm Quit',
  message: 'Are you sure you want to quit?',
  detail: 'Your project is saved and up to date.',
  buttons: ['Cancel', 'Quit'],
  defaultId: 0,
};
