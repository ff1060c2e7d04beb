import type { DesktopDialog, DialogAnswer } from '../../src/types/desktop';
import type { Bridge, Dialogs, PageWindow } from '../context';
import type { ShellWindow } from './shellWindow';
import type { ShellWindows } from './windows';

type Question = DesktopDialog extends infer One ? (One extends { id: number } ? Omit<One, 'id'> : never) : never;
type Answer = DialogAnswer['answer'];

interface OpenDialog {
  window: PageWindow;
  dialog: DesktopDialog;
  settle(answer: Answer | undefined): void;
}

export interface ShellDialogs extends Dialogs {
  /** A page that has loaded anew shows again what was open. */
  showAgain(window: ShellWindow): void;
  /** The dialogs of a window that has closed count as cancelled. */
  cancelAll(window: PageWindow): void;
}

/** So soon after an answer comes the next dialog, such as the name after the folder. */
const nextMs = 150;

/** Message boxes and pickers. The page of the owning window draws them. */
export function createDialogs(bridge: Bridge, windows: Pick<ShellWindows, 'getMainWindow' | 'callUserTo'>): ShellDialogs {
  const open = new Map<number, OpenDialog>();
  let lastId = 0;
  /** The window that a picker called the user away from. He goes on there once all is answered. */
  let cameFrom: Promise<ShellWindow | undefined> = Promise.resolve(undefined);

  bridge.listen('desktop:dialog-answer', (page, given) => {
    const asked = open.get(given?.id);
    if (asked?.window === page && isAnswerTo(asked.dialog, given.answer)) asked.settle(given.answer);
  });

  const hasPicker = (window: PageWindow): boolean => [...open.values()].some(other => other.window === window && isPicker(other.dialog));

  /**
   * Undefined when the user closed the dialog, or when there is no window to show it in. Whoever clicks again before a picker
   * covers the window gets no second one.
   */
  function ask(owner: PageWindow | undefined, question: Question, until?: AbortSignal): Promise<Answer | undefined> {
    const window = owner ?? windows.getMainWindow();
    if (!window?.isOpen || (isPicker(question) && hasPicker(window))) return Promise.resolve(undefined);
    return new Promise(resolve => {
      const id = ++lastId;
      const dialog = { ...question, id } as DesktopDialog;
      const settle = (answer: Answer | undefined): void => {
        open.delete(id);
        resolve(answer);
        setTimeout(() => void goBack().catch(() => undefined), nextMs); // that window may have closed
      };
      open.set(id, { window, dialog, settle });
      window.send('desktop:show-dialog', dialog);
      const calledFrom = windows.callUserTo(window).catch(() => undefined); // it has closed
      if (isPicker(dialog)) cameFrom = cameFrom.then(first => first ?? calledFrom);
      until?.addEventListener('abort', () => withdraw(id));
    });
  }

  /** Not between two dialogs: the second would lie behind the window that comes forward. */
  async function goBack(): Promise<void> {
    if (open.size > 0) return;
    const from = cameFrom;
    cameFrom = Promise.resolve(undefined);
    await (await from)?.bringForward();
  }

  function withdraw(id: number): void {
    const asked = open.get(id);
    if (!asked) return;
    asked.window.send('desktop:hide-dialog', id);
    asked.settle(undefined);
  }

  const pathsOf = async (answer: Promise<Answer | undefined>): Promise<string[]> => {
    const paths = await answer;
    return Array.isArray(paths) ? paths : [];
  };

  return {
    get isAnyOpen() {
      return open.size > 0;
    },
    async showMessageBox(owner, options, until) {
      const button = await ask(owner, { kind: 'message', options }, until);
      return typeof button === 'number' ? button : (options.cancelId ?? 0);
    },
    async showOpenDialog(owner, options) {
      const filePaths = await pathsOf(ask(owner, { kind: 'open', options }));
      return { canceled: filePaths.length === 0, filePaths };
    },
    async showSaveDialog(owner, options) {
      return (await pathsOf(ask(owner, { kind: 'save', options })))[0] ?? null;
    },
    cancelPickers() {
      for (const { dialog } of open.values()) if (isPicker(dialog)) withdraw(dialog.id);
    },
    showAgain(window) {
      for (const { window: owner, dialog } of open.values()) if (owner === window) window.send('desktop:show-dialog', dialog);
    },
    cancelAll(window) {
      for (const { window: owner, settle } of open.values()) if (owner === window) settle(undefined);
    },
  };
}

function isPicker({ kind }: Pick<DesktopDialog, 'kind'>): boolean {
  return kind !== 'message';
}

function isAnswerTo({ kind }: DesktopDialog, answer: unknown): boolean {
  if (kind === 'message') return Number.isInteger(answer);
  return Array.isArray(answer) && answer.every(path => typeof path === 'string');
}
