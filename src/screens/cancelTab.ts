/**
 * Tab moves the focus in dialogs and in forms, which say so with an attribute; elsewhere it would wander through toolbars.
 * On a screen that is a form as a whole ("screen") it also begins where nothing has the focus.
 */
export function cancelTab(event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  if (event.target instanceof Element && event.target.closest('[role="dialog"], [role="alertdialog"], [data-allow-tab-navigation]')) return;
  if (event.target === document.body && document.querySelector('[data-allow-tab-navigation="screen"]')) return;
  event.preventDefault();
}
