/**
 * The spreads in their new order after some were dragged onto another: they take its place, together and in book order.
 * Dragged onto one of their own they gather there.
 */
export function moveSpreads(spreadIds: readonly string[], draggedIds: ReadonlySet<string>, targetId: string): string[] {
  const target = spreadIds.indexOf(targetId);
  const dragged = spreadIds.filter(id => draggedIds.has(id));
  const others = spreadIds.filter(id => !draggedIds.has(id));
  const comesFromBefore = !draggedIds.has(targetId) && spreadIds.indexOf(dragged[0] ?? '') < target;
  const at = spreadIds.slice(0, target).filter(id => !draggedIds.has(id)).length + (comesFromBefore ? 1 : 0);
  return others.toSpliced(at, 0, ...dragged);
}
