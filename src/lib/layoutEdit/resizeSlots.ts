import type { PlaceholderRect } from '../../types/templates';
import { clamp } from '../records';
import { type Axis, type Box, boundingBox, slotsWithIds, spanOf, withSlots } from './boxes';
import { findEqualSpacingGroups } from './equalSpacing';
import { axisOfSeam, type SharedEdge } from './sharedEdges';
import { snapGroupEdge } from './snapGroupEdge';
import { joinGuides, noGuides, type SnapGuides, type Snapped, type SnapScene, type SnapSwitches } from './snapGuides';
import { type Side, snapResizeEdge } from './snapResizeEdge';

export type Corner = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';

/** A drag as it stands: each picture starts again from the layout at the press, so nothing adds up. */
export interface Drag {
  /** The layout at the press. */
  layout: readonly PlaceholderRect[];
  /** How far the pointer is from the press, in fractions of the spread. */
  dx: number;
  dy: number;
  /** Sides keep no proportions and nothing snaps. */
  isShiftHeld: boolean;
  switches: SnapSwitches | null;
  /** 0, or the front board's hinge on a cover. */
  leftLimit: number;
}

export interface Dragged {
  layout: readonly PlaceholderRect[];
  guides: SnapGuides;
}

/** The least width and height of a placeholder that is resized by itself or by a seam. */
const leastSide = 0.05;
const leastGroupSide = 0.01;
const leastMemberSide = 0.005;

const touches = (handle: Side | Corner, side: Side): boolean => handle === side || handle.split('-').includes(side);
const isCorner = (handle: Side | Corner): handle is Corner => handle.includes('-');

function sceneOf({ layout, isShiftHeld, switches, leftLimit }: Drag, movingIds: readonly string[]): SnapScene {
  return { others: layout.filter(slot => !movingIds.includes(slot.id)), switches: isShiftHeld ? null : switches, leftLimit };
}

/** One placeholder, dragged by an edge or a corner. */
export function resizeSlot(drag: Drag, id: string, handle: Side | Corner): Dragged {
  const slot = drag.layout.find(each => each.id === id);
  if (!slot) return { layout: drag.layout, guides: noGuides };
  const scene = sceneOf(drag, [id]);
  const { box, guides } = isCorner(handle) ? dragCorner(drag, slot, handle, scene) : dragEdge(drag, slot, handle, scene);
  return { layout: withSlots(drag.layout, [{ ...slot, ...box }]), guides };
}

function dragEdge({ dx, dy, leftLimit }: Drag, slot: Box, side: Side, scene: SnapScene): { box: Box; guides: SnapGuides } {
  const { x, y, width, height } = slot;
  const [right, bottom] = [x + width, y + height];
  const axis: Axis = side === 'left' || side === 'right' ? 'x' : 'y';
  const proposed = { left: x + dx, right: right + dx, top: y + dy, bottom: bottom + dy }[side];
  const { value, guides } = snapResizeEdge(axis, proposed, slot, scene);
  const edges = { left: x, right, top: y, bottom };
  if (side === 'left') edges.left = Math.max(leftLimit, Math.min(value, right - leastSide));
  if (side === 'right') edges.right = Math.min(1, Math.max(value, x + leastSide));
  if (side === 'top') edges.top = Math.max(0, Math.min(value, bottom - leastSide));
  if (side === 'bottom') edges.bottom = Math.min(1, Math.max(value, y + leastSide));
  const box = { x: edges.left, y: edges.top, width: edges.right - edges.left, height: edges.bottom - edges.top };
  // A placeholder that was smaller than the least size all along stays as it is until the drag makes it large enough.
  const isLargeEnough = (axis === 'x' ? box.width : box.height) > leastSide - 1e-9;
  return isLargeEnough ? { box, guides } : { box: slot, guides };
}

/** The corner follows the pointer while the opposite one stays; without Shift the placeholder keeps its proportions. */
function dragCorner(drag: Drag, slot: Box, corner: Corner, scene: SnapScene): { box: Box; guides: SnapGuides } {
  const { dx, dy, isShiftHeld, leftLimit } = drag;
  const aspect = slot.width / slot.height;
  const [isLeft, isTop] = [touches(corner, 'left'), touches(corner, 'top')];
  const anchorX = isLeft ? slot.x + slot.width : slot.x;
  const anchorY = isTop ? slot.y + slot.height : slot.y;
  const [growX, growY] = [isLeft ? -dx : dx, isTop ? -dy : dy];
  const most = { width: isLeft ? anchorX - leftLimit : 1 - anchorX, height: isTop ? anchorY : 1 - anchorY };

  let guides = noGuides;
  let width: number;
  let height: number;
  if (isShiftHeld) {
    width = Math.min(most.width, Math.max(leastSide, slot.width + growX));
    height = Math.min(most.height, Math.max(leastSide, slot.height + growY));
  } else {
    width = Math.abs(growX) > Math.abs(growY) ? slot.width + growX : (slot.height + growY) * aspect;
    width = Math.max(width, leastSide, leastSide * aspect);
    const edgeX = isLeft ? anchorX - width : anchorX + width;
    const edgeY = isTop ? anchorY - width / aspect : anchorY + width / aspect;
    const across = snapResizeEdge(isLeft ? 'left' : 'right', edgeX, slot, scene);
    const down = snapResizeEdge(isTop ? 'top' : 'bottom', edgeY, slot, scene);
    if (followsAcross(across, Math.abs(across.value - edgeX), Math.abs(down.value - edgeY))) width = Math.abs(across.value - anchorX);
    else if (down.value !== edgeY) width = Math.abs(down.value - anchorY) * aspect;
    width = Math.max(width, leastSide, leastSide * aspect);
    width = Math.min(width, most.width, most.height * aspect);
    height = width / aspect;
    guides = joinGuides(across.guides, down.guides);
  }
  if (width < leastSide - 1e-9 || height < leastSide - 1e-9) return { box: slot, guides };
  return { box: { x: isLeft ? anchorX - width : slot.x, y: isTop ? anchorY - height : slot.y, width, height }, guides };
}

/** A corner can follow one snap only: the fold and its mirror images first, else the nearer one. */
function followsAcross({ kind }: Snapped, distanceAcross: number, distanceDown: number): boolean {
  if (distanceAcross === 0) return false;
  return kind === 'gutterEdge' || kind === 'gutter' || distanceDown === 0 || distanceAcross <= distanceDown;
}

/** Several placeholders, scaled together by the box around them. */
export function resizeGroup(drag: Drag, ids: readonly string[], handle: Side | Corner): Dragged {
  const members = slotsWithIds(drag.layout, ids);
  if (members.length === 0) return { layout: drag.layout, guides: noGuides };
  const from = boundingBox(members);
  const least = {
    width: leastSideOfGroup(
      from.width,
      members.map(({ width }) => width),
    ),
    height: leastSideOfGroup(
      from.height,
      members.map(({ height }) => height),
    ),
  };
  const scene = sceneOf(drag, ids);
  const { box: to, guides } = isCorner(handle) ? scaleGroup(drag, from, least, handle, scene) : stretchGroup(drag, from, least, handle, scene);
  const scaled = members.map(member => ({
    ...member,
    x: to.x + ((member.x - from.x) / from.width) * to.width,
    y: to.y + ((member.y - from.y) / from.height) * to.height,
    width: (member.width / from.width) * to.width,
    height: (member.height / from.height) * to.height,
  }));
  return { layout: withSlots(drag.layout, scaled), guides };
}

/** So small that none of the members gets lost in it. */
function leastSideOfGroup(groupSide: number, memberSides: readonly number[]): number {
  return Math.min(groupSide, Math.max(leastGroupSide, (leastMemberSide * groupSide) / Math.min(...memberSides)));
}

type Sides = Pick<Box, 'width' | 'height'>;

function stretchGroup({ dx, dy, leftLimit }: Drag, from: Box, least: Sides, side: Side, scene: SnapScene): { box: Box; guides: SnapGuides } {
  const [right, bottom] = [from.x + from.width, from.y + from.height];
  const edges = { left: from.x, right, top: from.y, bottom };
  const axis: Axis = side === 'left' || side === 'right' ? 'x' : 'y';
  const range = {
    left: [leftLimit, right - least.width],
    right: [from.x + least.width, 1],
    top: [0, bottom - least.height],
    bottom: [from.y + least.height, 1],
  }[side] as [number, number];
  const { value, guides } = snapGroupEdge(clamp(edges[side] + (axis === 'x' ? dx : dy), ...range), axis, scene);
  edges[side] = clamp(value, ...range);
  return { box: { x: edges.left, y: edges.top, width: edges.right - edges.left, height: edges.bottom - edges.top }, guides };
}

function scaleGroup(drag: Drag, from: Box, least: Sides, corner: Corner, scene: SnapScene): { box: Box; guides: SnapGuides } {
  const { dx, dy, isShiftHeld, leftLimit } = drag;
  const [isLeft, isTop] = [touches(corner, 'left'), touches(corner, 'top')];
  const anchorX = isLeft ? from.x + from.width : from.x;
  const anchorY = isTop ? from.y + from.height : from.y;
  const most = { width: isLeft ? anchorX - leftLimit : 1 - anchorX, height: isTop ? anchorY : 1 - anchorY };
  const width = clamp(from.width + (isLeft ? -dx : dx), least.width, most.width);
  const height = clamp(from.height + (isTop ? -dy : dy), least.height, most.height);
  const boxOf = (size: Sides): Box => ({ x: isLeft ? anchorX - size.width : anchorX, y: isTop ? anchorY - size.height : anchorY, ...size });
  if (isShiftHeld) return { box: boxOf({ width, height }), guides: noGuides };

  // The box keeps its proportions, so a single factor tells its size; it is held within its limits after every step.
  const keptWithin = (scale: number): number =>
    clamp(scale, Math.max(least.width / from.width, least.height / from.height), Math.min(most.width / from.width, most.height / from.height));
  const scale = keptWithin(Math.min(width / from.width, height / from.height));
  const snapAlong = (axis: Axis) => {
    const [anchor, side, towardsStart] = axis === 'x' ? [anchorX, from.width, isLeft] : [anchorY, from.height, isTop];
    const edge = towardsStart ? anchor - scale * side : anchor + scale * side;
    const snap = snapGroupEdge(edge, axis, scene);
    return { hasMoved: snap.value !== edge, scale: Math.abs(snap.value - anchor) / side, guides: snap.guides };
  };
  const [first, second] = Math.abs(dx) >= Math.abs(dy) ? (['x', 'y'] as const) : (['y', 'x'] as const);
  const firstSnap = snapAlong(first);
  const snap = firstSnap.hasMoved ? firstSnap : snapAlong(second);
  const final = snap.hasMoved ? keptWithin(snap.scale) : scale;
  return { box: boxOf({ width: final * from.width, height: final * from.height }), guides: snap.guides };
}

/** Seams on one line: the placeholders on one side grow while those on the other shrink. */
export function dragSharedEdge(drag: Drag, seams: readonly SharedEdge[]): Dragged {
  const before = slotsWithIds(drag.layout, [...new Set(seams.map(seam => seam.leftOrTopId))]);
  const after = slotsWithIds(drag.layout, [...new Set(seams.map(seam => seam.rightOrBottomId))]);
  const [seam] = seams;
  if (!seam || before.length === 0 || after.length === 0) return { layout: drag.layout, guides: noGuides };
  const axis = axisOfSeam(seam);
  const lowest = Math.max(...before.map(slot => spanOf(slot, axis).start)) + leastSide;
  const highest = Math.min(...after.map(slot => spanOf(slot, axis).end)) - leastSide;
  if (lowest > highest) return { layout: drag.layout, guides: noGuides }; // together they are too thin to share anything
  const within = (position: number): number => Math.max(lowest, Math.min(highest, position));

  const scene = sceneOf(
    drag,
    [...before, ...after].map(({ id }) => id),
  );
  const snap = snapGroupEdge(within(seam.position + (axis === 'x' ? drag.dx : drag.dy)), axis, scene);
  const position = within(snap.value);
  const ending = (slot: PlaceholderRect): PlaceholderRect => (axis === 'x' ? { ...slot, width: position - slot.x } : { ...slot, height: position - slot.y });
  const beginning = (slot: PlaceholderRect): PlaceholderRect =>
    axis === 'x' ? { ...slot, x: position, width: slot.x + slot.width - position } : { ...slot, y: position, height: slot.y + slot.height - position };
  const layout = withSlots(drag.layout, [...before.map(ending), ...after.map(beginning)]);
  const labelled = drag.layout.find(({ id }) => seams.some(({ leftOrTopId, rightOrBottomId }) => id === leftOrTopId || id === rightOrBottomId));
  const equalSpacing = scene.switches?.equalSpacing && labelled ? findEqualSpacingGroups(layout, labelled.id) : [];
  return { layout, guides: { ...snap.guides, equalSpacing } };
}
