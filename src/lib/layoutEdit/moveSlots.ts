import type { PlaceholderRect } from '../../types/templates';
import { placeholdersOverlap } from '../templates/overlaps';
import { boundingBox, keptOnSpread, slotsWithIds, withSlots } from './boxes';
import type { Drag, Dragged } from './resizeSlots';
import { joinGuides, noGuides, type SnapScene } from './snapGuides';
import { snapInnerEdges, snapMovePosition } from './snapMovePosition';

/** Placeholders dragged to another place; `grabbedId` is the one under the pointer. */
export function moveSlots({ layout, dx, dy, isShiftHeld, switches, leftLimit }: Drag, ids: readonly string[], grabbedId: string): Dragged {
  const moving = slotsWithIds(layout, ids);
  const [grabbed = moving[0]] = slotsWithIds(layout, [grabbedId]);
  if (!grabbed || moving.length === 0) return { layout, guides: noGuides };
  const scene: SnapScene = { others: layout.filter(({ id }) => !ids.includes(id)), switches: isShiftHeld ? null : switches, leftLimit };
  const from = boundingBox(moving);
  const box = { width: from.width, height: from.height, grabbed, isGroup: moving.length > 1 };

  let across = snapMovePosition(from.x + dx, 'x', box, scene);
  if (across.kind === null && box.isGroup && scene.switches?.gutter) {
    across = snapInnerEdges(from.x + dx, from.width, innerEdges(moving, from.x, from.width), scene) ?? across;
  }
  const down = snapMovePosition(from.y + dy, 'y', box, scene);
  const moved = moving.map(slot => keptOnSpread({ ...slot, x: slot.x + across.value - from.x, y: slot.y + down.value - from.y }, leftLimit));
  return { layout: withSlots(layout, moved), guides: joinGuides(across.guides, down.guides) };
}

/** The distances from a group's left side of all vertical edges that lie inside it. */
function innerEdges(members: readonly PlaceholderRect[], left: number, width: number): number[] {
  return members.flatMap(({ x, width: own }) => [x - left, x + own - left].filter(edge => edge > 0.001 && Math.abs(edge - width) > 0.001));
}

/** Whether placeholders lie on others that aren't among them. Outside the template editor none may be dropped there. */
export function coversOthers(layout: readonly PlaceholderRect[], ids: readonly string[]): boolean {
  const others = layout.filter(({ id }) => !ids.includes(id));
  return slotsWithIds(layout, ids).some(slot => others.some(other => placeholdersOverlap(slot, other)));
}
