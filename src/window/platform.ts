export function isMacPlatform(): boolean {
  return typeof navigator !== 'undefined' && navigator.platform.toUpperCase().includes('MAC');
}

export function isLinuxPlatform(): boolean {
  return typeof navigator !== 'undefined' && navigator.platform.startsWith('Linux');
}

/** Whether a press asks for the context menu. On macOS that is also one with Ctrl, which selects nothing more there. */
export function opensMenu({ button, ctrlKey }: Pick<MouseEvent, 'button' | 'ctrlKey'>): boolean {
  return button === 2 || (ctrlKey && isMacPlatform());
}

/** The menu entry that shows a photo's file in the system's file browser. */
export const revealInFolderLabel = isMacPlatform() ? 'Reveal in Finder' : 'Show in Explorer';

/** A finger points at nothing before it presses, and may only be scrolling then: its tap counts, as a click. */
export function isByFinger(event: Event): boolean {
  return event instanceof PointerEvent && event.pointerType === 'touch';
}
