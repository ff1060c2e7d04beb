/** Tab moves the focus in dialogs and in forms, which say so with an attribute; elsewhere it would wander through toolbars. */
export function cancelTab(event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  if (event.target instanceof Element && event.target.closest('[role="dialog"], [role="alertdialog"], [data-allow-tab-navigation]')) return;
  event.preventDefault();
}
