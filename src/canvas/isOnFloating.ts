/** Menus, panels and dialogs may be about what is in hand on the design surface, and so may the application menu. */
const floating = '[role="dialog"], [role="alertdialog"], [role="menu"], [data-radix-popper-content-wrapper], [data-opens-application-menu]';
const shadeOfDialog = ':has(> [role="dialog"], > [role="alertdialog"])';

/** A press on what floats over the page lets go of nothing. */
export function isOnFloating(target: Element): boolean {
  return target.closest(floating) !== null || target.matches(shadeOfDialog);
}
