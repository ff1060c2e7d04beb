import { shortcutText } from './shortcutText';

/** A key or combination, "CmdOrCtrl+Shift+S", drawn as a keycap. */
export function Kbd({ keys }: { keys: string }) {
  return (
    <kbd className="inline-flex h-5 min-w-5 items-center justify-center rounded-sm border border-line-strong bg-control px-1.5 font-sans text-xs text-muted">
      {shortcutText(keys)}
    </kbd>
  );
}
