/** Whether a key is typed into a text, and so is no command. */
export function isTyping(target: EventTarget | null): boolean {
  return target instanceof HTMLElement && (target.isContentEditable || target.matches('input, textarea'));
}

/** The menu or dialog on top, which has the keyboard: what lies behind it must not change. */
export function openLayer(): Element | undefined {
  return [...document.querySelectorAll('[role="dialog"], [role="alertdialog"], [role="menu"]')].at(-1);
}

export function isSomethingOpen(): boolean {
  return openLayer() !== undefined;
}

/** A dialog that keeps the pointer from all that lies behind it, as small panels don't. */
export function isModalOpen(): boolean {
  const layers = [...document.querySelectorAll('[role="dialog"], [role="alertdialog"]')];
  return layers.some(layer => !layer.closest('[data-radix-popper-content-wrapper]'));
}

export function isMenuOpen(): boolean {
  return document.querySelector('[role="menu"]') !== null;
}
