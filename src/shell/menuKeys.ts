import type { MenuSection } from '../types/desktop';

type Key = Pick<KeyboardEvent, 'key' | 'code' | 'ctrlKey' | 'metaKey' | 'altKey' | 'shiftKey'>;

/** Whether the press is the combination "CmdOrCtrl+Shift+S". */
export function isAccelerator(event: Key, accelerator: string, isMac: boolean): boolean {
  const parts = accelerator.split('+');
  const key = parts.pop() ?? '';
  const wants = (...names: string[]) => names.some(name => parts.includes(name));
  const isSign = /^[^A-Za-z0-9]$/.test(key);
  return (
    event.metaKey === wants('Cmd', ...(isMac ? ['CmdOrCtrl'] : [])) &&
    event.ctrlKey === wants('Ctrl', ...(isMac ? [] : ['CmdOrCtrl'])) &&
    event.altKey === wants('Alt') &&
    (isSign || event.shiftKey === wants('Shift')) && // some keyboards need Shift to type the sign
    (event.key.toLowerCase() === key.toLowerCase() || (!/^[\x20-\x7e]+$/.test(event.key) && event.code === `Key${key}`)) // Cyrillic, ⌥I
  );
}

/** What the browser does in a text field and must go on doing there. */
const editingKeys = new Set(['a', 'c', 'v', 'x', 'y', 'z']);
/** Copying works on any text that can be selected, and pasting may be meant for the page. */
const clipboardKeys = new Set(['c', 'v', 'x']);

/** With Ctrl and Shift the browser opens a window of its own: page elements, deletion of its data. */
const browserWindowKeys = new Set(['c', 'delete']);

interface MenuKeysNeeds {
  menu: () => readonly MenuSection[];
  run: (id: string) => void;
  /** While a message box or picker of the system is open, the menu is out of reach. */
  isBlocked: () => boolean;
  isMac: boolean;
}

/**
 * Runs menu commands by their keys, and keeps the browser from using keys for itself (reload, print, find, save the page, list its processes).
 * The page's own listeners come first: a press that one of them has taken does nothing here.
 */
export function listenForMenuKeys({ menu, run, isBlocked, isMac }: MenuKeysNeeds): () => void {
  function onFirst(event: KeyboardEvent) {
    // a field may keep its keys to itself, so menu keys are taken before it sees them
    if (isTextField(event.target)) act(event);
    window.removeEventListener('keydown', act);
    window.addEventListener('keydown', act); // again, to be the last one
  }

  function act(event: KeyboardEvent) {
    if (event.defaultPrevented || event.getModifierState('AltGraph')) return;
    const isCommandKey = isMac ? event.metaKey : event.ctrlKey;
    if (isCommandKey && event.shiftKey && browserWindowKeys.has(event.key.toLowerCase())) return event.preventDefault();
    if (isCommandKey && (isTextTarget(event.target) ? editingKeys : clipboardKeys).has(event.key.toLowerCase())) return;
    const item = menu()
      .flatMap(section => section.items)
      .find(({ accelerator, moreAccelerators = [] }) => [...(accelerator ? [accelerator] : []), ...moreAccelerators].some(keys => isAccelerator(event, keys, isMac)));
    if (item) {
      event.preventDefault();
      event.stopImmediatePropagation();
      if (item.id && item.enabled !== false && (item.repeats || !event.repeat) && !isBlocked()) run(item.id);
    } else if ((isCommandKey && event.key.length === 1) || /^F\d+$/.test(event.key) || (event.altKey && /^Arrow(Left|Right)$/.test(event.key)) || (event.shiftKey && event.key === 'Escape')) {
      event.preventDefault();
    }
  }

  window.addEventListener('keydown', onFirst, true);
  return () => {
    window.removeEventListener('keydown', onFirst, true);
    window.removeEventListener('keydown', act);
  };
}

function isTextField(target: EventTarget | null): boolean {
  return target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
}

function isTextTarget(target: EventTarget | null): boolean {
  return isTextField(target) || (target instanceof HTMLElement && target.isContentEditable);
}
