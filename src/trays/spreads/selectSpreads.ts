import { type ListPress, type ListSelection, selectInList } from '../listSelection';

/** The selection after a press on a spread. `thenAlone`: a group stays, so that it can be dragged; without a drag only this spread will. */
export function selectByPress(
  before: ListSelection,
  { isSecondary, ...press }: ListPress & { isSecondary: boolean },
  spreadIds: readonly string[],
): ListSelection & { thenAlone?: true } {
  const { selectedIds } = before;
  const isPlain = !press.shiftKey && !press.isToggle;
  const keepsGroup = isPlain && selectedIds.includes(press.id) && (isSecondary || selectedIds.length > 1);
  return keepsGroup ? { ...before, ...(!isSecondary && { thenAlone: true }) } : selectInList(before, press, spreadIds);
}
