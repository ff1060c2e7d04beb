export const isMac = typeof navigator !== 'undefined' && navigator.platform.startsWith('Mac');

/** What is written on the keys, for sentences. */
export const keyNames = isMac ? { command: 'Cmd', alt: 'Option' } : { command: 'Ctrl', alt: 'Alt' };

const macKeys: Record<string, string> = { CmdOrCtrl: '⌘', Cmd: '⌘', Ctrl: '⌃', Alt: '⌥', Shift: '⇧', Backspace: '⌫', Delete: '⌦', Enter: '↩' };
const otherKeys: Record<string, string> = { CmdOrCtrl: 'Ctrl', Cmd: 'Ctrl' };
const everywhere: Record<string, string> = {
  Escape: 'Esc',
  Left: '←',
  Right: '→',
  Up: '↑',
  Down: '↓',
  ArrowLeft: '←',
  ArrowRight: '→',
  ArrowUp: '↑',
  ArrowDown: '↓',
  Plus: '+',
  Space: 'Spacebar',
};

/** "CmdOrCtrl+Shift+S" as the user's system writes it: "⇧⌘S" or "Ctrl+Shift+S". */
export function shortcutText(shortcut: string, mac = isMac): string {
  const keys = (shortcut === '_' ? 'Shift+-' : shortcut).split('+').map(key => (/^[a-z]$/.test(key) ? key.toUpperCase() : key));
  if (!mac) return keys.map(key => otherKeys[key] ?? everywhere[key] ?? key).join('+');
  const order = ['Ctrl', 'Alt', 'Shift', 'Cmd', 'CmdOrCtrl'];
  const modifiers = keys.filter(key => order.includes(key)).sort((a, b) => order.indexOf(a) - order.indexOf(b));
  return [...modifiers, ...keys.filter(key => !order.includes(key))].map(key => macKeys[key] ?? everywhere[key] ?? key).join('');
}
