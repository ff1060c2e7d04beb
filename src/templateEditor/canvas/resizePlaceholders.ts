import { type Axis, type Box, boundingBox, spanOf, withShortNumbers } from '../../lib/layoutEdit/boxes';
import { clamp } from '../../lib/records';
import type { PlaceholderRect } from '../../types/templates';
import { type Handle, minPlaceholderSize, noGuides } from '../editorState';
import type { Drag, Dragged } from './movePlaceholders';
import { edgeOf, snapPlaceholder } from './snapPlaceholder';

/** Scales one or more placeholders with the box around them, from what they were at the press. */
export function resizePlaceholders({ atPress, indices, movement, targets }: Drag, handle: Handle): Dragged {
  const members = indices.map(index => atPress[index]!);
  const from = boundingBox(members);
  const dragged = dragHandle(from, members, handle, movement);
  const { snapped: to, guides } = targets ? snapPlaceholder(dragged, targets, handle) : { snapped: dragged, guides: noGuides };
  const [scaleX, scaleY] = [to.width / from.width, to.height / from.height];
  const resized = (placeholder: PlaceholderRect): PlaceholderRect => ({
    ...placeholder,
    x: to.x + (placeholder.x - from.x) * scaleX,
    y: to.y + (placeholder.y - from.y) * scaleY,
    width: placeholder.width * scaleX,
    height: placeholder.height * scaleY,
  });
  return { placeholders: atPress.map((placeholder, index) => (indices.includes(index) ? withShortNumbers(resized(placeholder)) : placeholder)), guides };
}

/** The box around the placeholders as the handle makes it. A corner keeps its proportions. */
function dragHandle(from: Box, members: readonly Box[], handle: Handle, { dx, dy }: Drag['movement']): Box {
  const across = scalesAlong('x', from, members, handle, dx);
  const down = scalesAlong('y', from, members, handle, dy);
  let [scaleX, scaleY] = [clamp(across.wanted, across.least, across.most), clamp(down.wanted, down.least, down.most)];
  if (edgeOf(handle, 'x') && edgeOf(handle, 'y')) {
    // one placeholder follows the side that changed more, a group its longer one
    const widthLeads = members.length > 1 ? from.width >= from.height : Math.abs(across.wanted - 1) > Math.abs(down.wanted - 1);
    scaleX = scaleY = clamp((widthLeads ? across : down).wanted, Math.max(across.least, down.least), Math.min(across.most, down.most));
  }
  const [width, height] = [from.width * scaleX, from.height * scaleY];
  return {
    x: edgeOf(handle, 'x') === 'start' ? from.x + from.width - width : from.x,
    y: edgeOf(handle, 'y') === 'start' ? from.y + from.height - height : from.y,
    width,
    height,
  };
}

/**
 * How much the box is to grow along one axis, and how much it may: every member keeps its least size, or its own where
 * that is smaller, and none leaves the template.
 */
function scalesAlong(axis: Axis, from: Box, members: readonly Box[], handle: Handle, by: number): { wanted: number; least: number; most: number } {
  const edge = edgeOf(handle, axis);
  if (!edge) return { wanted: 1, least: 1, most: 1 };
  const { start, end } = spanOf(from, axis);
  const size = end - start;
  const smallest = Math.min(...members.map(member => (axis === 'x' ? member.width : member.height)));
  const least = Math.min(1, minPlaceholderSize / smallest);
  const room = edge === 'start' ? end : 1 - start;
  return { wanted: 1 + (edge === 'start' ? -by : by) / size, least, most: Math.max(least, room / size) };
}
