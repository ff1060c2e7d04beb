import { handInTyped } from '../window/handIn';
import { watchKeys } from '../window/keys';
import type { ProjectStore } from './projectStore';

const heldKeys = ['Shift', 'Control', 'Alt', 'Meta'];

/** Tells the store of every press of the pointer or a key before anyone acts on it, so that it finds a running gesture stored. */
export function followHand({ interrupt }: ProjectStore): () => void {
  const stopWatching = watchKeys(event => {
    if (event.type === 'keydown' && !heldKeys.includes(event.key)) interrupt(event);
  });

  function onPress(press: PointerEvent): void {
    if (press.target !== document.activeElement) handInTyped(); // first: what follows is another undo step
    interrupt(press);
  }

  addEventListener('pointerdown', onPress, { capture: true });
  return () => {
    removeEventListener('pointerdown', onPress, { capture: true });
    stopWatching();
  };
}
