import { watchKeys } from '../window/keys';
import { giveFocusBack } from './giveFocusBack';

/** Keys that take the focus from one control to the next. */
const wandering = /^(Tab|Arrow|Home$|End$)/;

/**
 * A button that was pressed with the mouse gives the focus back: else the next blank, meant for the work, would press it again.
 * One that has opened a menu or panel waits until that closes, and one that was reached by keys keeps the focus.
 */
export function returnFocusOfPresses(): () => void {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  const pressed = new WeakSet<Element>();
  let isDown = false;
  let isWandering = false;

  function onPointerDown({ target }: PointerEvent): void {
    isDown = true;
    if (!(target instanceof Element)) return;
    const button = target.closest('button') ?? target.closest('label')?.control;
    if (button && button !== document.activeElement) pressed.add(button);
  }

  function onFocus({ target }: FocusEvent): void {
    if (isWandering) pressed.delete(target as Element);
    else if (!isDown) giveBack();
  }

  function onPointerUp(): void {
    isDown = false;
    giveBack();
  }

  function giveBack(): void {
    const focused = document.activeElement;
    if (focused instanceof HTMLButtonElement && pressed.has(focused) && focused.ariaExpanded !== 'true') giveFocusBack(focused);
  }

  addEventListener('pointerdown', onPointerDown, options);
  for (const type of ['pointerup', 'pointercancel'] as const) addEventListener(type, onPointerUp, options);
  addEventListener('click', () => setTimeout(giveBack), options); // a second one has closed what the first had opened
  addEventListener('focusin', onFocus, options);
  const stopWatching = watchKeys(({ type, key }) => void (isWandering = type === 'keydown' && wandering.test(key)));
  return () => {
    listening.abort();
    stopWatching();
  };
}
