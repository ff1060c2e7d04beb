import { boundingBox, withShortNumbers } from '../../lib/layoutEdit/boxes';
import type { PlaceholderRect } from '../../types/templates';
import { type Guides, noGuides } from '../editorState';
import { snapPlaceholder } from './snapPlaceholder';
import type { SnapTargets } from './snapTargets';

/** A drag as it stands: each step starts again from the press, so nothing adds up. */
export interface Drag {
  atPress: readonly PlaceholderRect[];
  indices: readonly number[];
  /** How far the pointer is from the press, in fractions of the template. */
  movement: { dx: number; dy: number };
  /** Without any, nothing snaps. */
  targets: SnapTargets | undefined;
}

export interface Dragged {
  placeholders: readonly PlaceholderRect[];
  guides: Guides;
}

/** Placeholders that move together stop at the sides of the template and keep their sizes. */
export function movePlaceholders({ atPress, indices, movement, targets }: Drag): Dragged {
  const from = boundingBox(indices.map(index => atPress[index]!));
  const moved = { ...from, x: within(from.x + movement.dx, from.width), y: within(from.y + movement.dy, from.height) };
  const { snapped, guides } = targets ? snapPlaceholder(moved, targets, 'move') : { snapped: moved, guides: noGuides };
  const [byX, byY] = [within(snapped.x, from.width) - from.x, within(snapped.y, from.height) - from.y];
  const placeholders = atPress.map((placeholder, index) =>
    indices.includes(index) ? withShortNumbers({ ...placeholder, x: placeholder.x + byX, y: placeholder.y + byY }) : placeholder,
  );
  return { placeholders, guides };
}

/** What is larger than the template begins where it does. */
const within = (start: number, size: number): number => Math.max(0, Math.min(start, 1 - size));
