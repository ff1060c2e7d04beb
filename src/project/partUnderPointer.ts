import type { EditorPart } from './editorView';
import type { ProjectStore } from './projectStore';

/** The element of the part that the pointer has gone to. */
let goneTo: Element | null = null;

/** Notes where the pointer goes. A part that opens beneath it, such as the list of spreads in the full-screen library, isn't meant by that. */
export function followPointedPart(): () => void {
  const follow = ({ target }: PointerEvent): void => void (goneTo = target instanceof Element ? target.closest('[data-editor-part]') : null);
  addEventListener('pointermove', follow, { capture: true });
  return () => removeEventListener('pointermove', follow, { capture: true });
}

/**
 * Whether a key that several parts answer (select all) is meant for this one: the pointer has gone there,
 * or it is in hand and the pointer has gone to no other. Each part marks its element with `data-editor-part`.
 */
export function isKeyFor(part: EditorPart, { view }: Pick<ProjectStore, 'view'>): boolean {
  const pointedAt = goneTo?.matches(':hover') ? goneTo : undefined;
  const under = [...document.querySelectorAll('[data-editor-part]:hover')].at(-1); // the innermost
  return part === (partOf(pointedAt) ?? view.getState().partInHand ?? partOf(under));
}

const partOf = (element: Element | undefined) => element?.getAttribute('data-editor-part');

/** Ctrl works on a Mac too, as it does for clicks. */
export const selectAllKeys = { keys: 'CmdOrCtrl+A', moreKeys: ['Ctrl+A'] } as const;
