import type { AdjustedBox, GapFunction, GapValue, PlaceholderRect } from '../../types/templates';
import { adjustTemplateForGap, box, boxesWithoutGap, cellSize, gapsOf, touchInTurn } from './adjustTemplateForGap';

/**
 * Templates that open the image gap in a way of their own, by template id. The generic fitting would make the photos
 * of a row equally wide, or fill a whole page with a block that has margins.
 * A template's record may carry other slots than it was published with; those go through the generic fitting.
 */
// oxfmt-ignore
export const gapFunctions: Readonly<Record<string, GapFunction>> = Object.fromEntries([
  ...[
    '2-1', '2-2', '2-36', '2-36-r', '2-37', '2-37-r', '3-H8', '3-H8-r', '3-11-v', '3-20', '3-21', '3-22',
    '4-1', '4-2', '4-2-v', '4-3', '4-4', '4-4-r', '6-03-H',
  ].map(id => [id, distributeRowForGap] as const),
  ...[
    '3-H6', '3-30', '3-31', '3-33', '3-33-r', '3-35', '3-35-r', '3-37', '3-38', '3-38-r', '3-41', '3-41-r',
  ].map(id => [id, distributeRowWithMarginsForGap] as const),
  ...['5-43', '5-43-r'].map(id => [id, distributeFiveColumnsForGap] as const),
  ...Object.entries(blockDesigns()).map(([id, blocks]) => [id, designedGap(blocks)] as const),
]);

/** A row from edge to edge whose photos keep their proportions to each other. */
export function distributeRowForGap(slots: readonly PlaceholderRect[], gap: GapValue, widthPt: number, heightPt: number): AdjustedBox[] {
  return distributeRow(slots, gap, widthPt, heightPt, () => ({ left: 0, right: 0 }));
}

/** The same between the row's own outer margins. */
export function distributeRowWithMarginsForGap(slots: readonly PlaceholderRect[], gap: GapValue, widthPt: number, heightPt: number): AdjustedBox[] {
  return distributeRow(slots, gap, widthPt, heightPt, (first, last) => ({ left: first.x, right: 1 - last.x - last.width }));
}

export function distributeFiveColumnsForGap(slots: readonly PlaceholderRect[], gap: GapValue, widthPt: number, heightPt: number): AdjustedBox[] {
  return (slots.length === 5 ? distributeRowForGap : adjustTemplateForGap)(slots, gap, widthPt, heightPt);
}

function distributeRow(
  slots: readonly PlaceholderRect[],
  gap: GapValue,
  widthPt: number,
  heightPt: number,
  marginsOf: (first: PlaceholderRect, last: PlaceholderRect) => { left: number; right: number },
): AdjustedBox[] {
  const across = gapsOf(gap).horizontal;
  if (across <= 0) return boxesWithoutGap(slots, widthPt, heightPt);
  const row = slots.toSorted((a, b) => a.x - b.x);
  const [first, last] = [row[0], row.at(-1)];
  if (!first || !last || !touchInTurn(row.map(slot => [slot.x, slot.x + slot.width]))) {
    return adjustTemplateForGap(slots, gap, widthPt, heightPt);
  }
  const margins = marginsOf(first, last);
  const toShare = widthPt * (1 - margins.left - margins.right) - (row.length - 1) * across;
  const total = row.reduce((sum, slot) => sum + slot.width, 0);
  let x = margins.left * widthPt;
  return row.map(slot => {
    const width = Math.max(0, (slot.width / total) * toShare);
    const placed = box(slot.id, x, slot.y * heightPt, width, slot.height * heightPt);
    x += width + across;
    return placed;
  });
}

interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Gaps {
  across: number;
  down: number;
}

/** Divides a frame into cells with the gaps between them. */
type Cells = (frame: Rect, gaps: Gaps) => Rect[];

/** An edge across the spread: a fraction of its width, moved to the right by some gaps. */
type Edge = readonly [fraction: number, gaps: number];

interface Block {
  /** Numbers of the slots, in the order of the cells. */
  slots: readonly number[];
  across: readonly [left: Edge, right: Edge];
  /** Top and bottom as fractions of the height. */
  down: readonly [top: number, bottom: number];
  cells: Cells;
}

/** Opens the gap in blocks of fixed outline. */
function designedGap(blocks: readonly Block[]): GapFunction {
  const draw = (widthPt: number, heightPt: number, gaps: Gaps): AdjustedBox[] =>
    blocks.flatMap(({ slots, across: [left, right], down: [top, bottom], cells }) => {
      const x = left[0] * widthPt + left[1] * gaps.across;
      const width = right[0] * widthPt + right[1] * gaps.across - x;
      const frame = { x, y: top * heightPt, width, height: (bottom - top) * heightPt };
      return cells(frame, gaps).map((cell, index) => box(`img${slots[index]}`, cell.x, cell.y, cell.width, cell.height));
    });
  const ownSlots = new Map(draw(1, 1, { across: 0, down: 0 }).map(slot => [slot.id, slot]));

  return (slots, gap, widthPt, heightPt) => {
    const { horizontal: across, vertical: down } = gapsOf(gap);
    if (across <= 0) return boxesWithoutGap(slots, widthPt, heightPt);
    const areOwn = slots.length === ownSlots.size && slots.every(slot => isAt(slot, ownSlots.get(slot.id)));
    return areOwn ? draw(widthPt, heightPt, { across, down }) : adjustTemplateForGap(slots, gap, widthPt, heightPt);
  };
}

/** Published slots lie up to 0.0012 beside the even cells that the gap gives them. */
function isAt(slot: PlaceholderRect, own: AdjustedBox | undefined): boolean {
  return (
    own !== undefined &&
    Math.max(
      Math.abs(slot.x - own.adjustedX_pt),
      Math.abs(slot.y - own.adjustedY_pt),
      Math.abs(slot.width - own.adjustedWidth_pt),
      Math.abs(slot.height - own.adjustedHeight_pt),
    ) < 0.002
  );
}

// oxfmt-ignore
function blockDesigns(): Readonly<Record<string, readonly Block[]>> {
  const leftHalf = [[0, 0], [0.5, 0]] as const;
  const rightHalf = [[0.5, 0], [1, 0]] as const;
  const rightOfFold = [[0.5, 1], [1, 0]] as const;
  const leftOfFold = [[0, 0], [0.5, -1]] as const;
  const wholeHeight = [0, 1] as const;
  const between = (left: number, right: number) => [[left, 0], [right, 0]] as const;
  const fourOf = (first: number) => [first, first + 1, first + 2, first + 3];
  const onLeft = (down: Block['down'] = wholeHeight): Block => ({ slots: [1], across: leftHalf, down, cells: one });
  const onRight = (down: Block['down'] = wholeHeight): Block => ({ slots: [5], across: rightHalf, down, cells: one });
  const bands = rows(one, grid(2, 1), one);

  return {
    '5-10-h': [onLeft(), { slots: fourOf(2), across: between(0.56284, 0.93716), down: [0.15929, 0.84071], cells: grid(2, 2) }],
    '5-11-h': [
      onLeft(),
      {
        slots: fourOf(2),
        across: between(0.6087425, 0.8912575),
        down: [0.1226775, 0.8959025],
        cells: above((0.6133875 - 0.1226775) / (0.8959025 - 0.1226775), one, grid(3, 1)),
      },
    ],
    '5-40': [onLeft([0.17208, 0.82792]), { slots: fourOf(2), across: rightOfFold, down: [0.17208, 0.82792], cells: grid(2, 2) }],
    '5-41': [onLeft([0.135, 0.865]), { slots: fourOf(2), across: rightOfFold, down: [0.135, 0.865], cells: beside(0.75666, one, grid(1, 3)) }],
    '5-42': [onLeft(), { slots: fourOf(2), across: rightOfFold, down: wholeHeight, cells: beside(0.64444, one, grid(1, 3)) }],
    '5-57': [onLeft(), { slots: fourOf(2), across: between(0.58563, 0.91438), down: [0.07667, 0.92333], cells: bands }],
    '5-57-r': [onRight(), { slots: fourOf(1), across: between(0.08562, 0.41437), down: [0.07667, 0.92333], cells: bands }],
    '5-58': [onLeft([0.16777777, 0.8325]), { slots: fourOf(2), across: rightOfFold, down: [0.16777777, 0.8325], cells: grid(2, 2) }],
    '5-58-r': [
      onRight([0.16833333, 0.83166667]),
      { slots: fourOf(1), across: leftOfFold, down: [0.16833333, 0.83166667], cells: grid(2, 2) },
    ],
    '5-59': [
      onLeft([0.27837962, 0.72183641]),
      { slots: fourOf(2), across: rightOfFold, down: [0.27837962, 0.72162038], cells: grid(2, 2) },
    ],
    '5-59-r': [
      onRight([0.27837962, 0.72183642]),
      { slots: fourOf(1), across: leftOfFold, down: [0.27837962, 0.72162038], cells: grid(2, 2) },
    ],
    '5-61': [
      onLeft([0.12989198, 0.86950858]),
      { slots: [3, 2, 4, 5], across: rightOfFold, down: [0.12989198, 0.86950858], cells: lastFirst(beside(0.24994944, grid(1, 3), one)) },
    ],
    '5-61-r': [
      onRight([0.12989198, 0.86950858]),
      { slots: fourOf(1), across: leftOfFold, down: [0.12989198, 0.86950858], cells: beside(0.75005056, one, grid(1, 3)) },
    ],
    '6-64': [
      { slots: [1, 2], across: leftHalf, down: wholeHeight, cells: grid(1, 2) },
      { slots: [3, 4, 5, 6], across: rightOfFold, down: wholeHeight, cells: grid(2, 2) },
    ],
    '6-64-r': [
      { slots: [1, 2, 3, 4], across: leftOfFold, down: wholeHeight, cells: grid(2, 2) },
      { slots: [5, 6], across: rightHalf, down: wholeHeight, cells: grid(1, 2) },
    ],
    '10-51': [
      { slots: [1, 2, 3, 4], across: [[0, 0], [0.5, -0.5]], down: wholeHeight, cells: grid(2, 2) },
      { slots: [5, 6, 7, 8, 9, 10], across: [[0.5, 0.5], [1, 0]], down: wholeHeight, cells: grid(3, 2) },
    ],
    '10-51-r': [
      { slots: [1, 2, 3, 4, 5, 6], across: [[0, 0], [0.5, -0.5]], down: wholeHeight, cells: grid(3, 2) },
      { slots: [7, 8, 9, 10], across: [[0.5, 0.5], [1, 0]], down: wholeHeight, cells: grid(2, 2) },
    ],
  };
}

function one(frame: Rect): Rect[] {
  return [frame];
}

/** Equal cells in reading order. */
function grid(columns: number, rowCount: number): Cells {
  return (frame, { across, down }) => {
    const width = cellSize(frame.width, across, columns);
    const height = cellSize(frame.height, down, rowCount);
    return Array.from({ length: columns * rowCount }, (_, index) => ({
      x: frame.x + (index % columns) * (width + across),
      y: frame.y + Math.floor(index / columns) * (height + down),
      width,
      height,
    }));
  };
}

/** Equally high rows, each with cells of its own. */
function rows(...contents: readonly Cells[]): Cells {
  return (frame, gaps) => grid(1, contents.length)(frame, gaps).flatMap((row, index) => contents[index]!(row, gaps));
}

/** Two parts side by side; the left one gets its share of what the gap leaves. */
function beside(leftShare: number, left: Cells, right: Cells): Cells {
  return (frame, gaps) => {
    const width = leftShare * (frame.width - gaps.across);
    const rightX = frame.x + width + gaps.across;
    return [...left({ ...frame, width }, gaps), ...right({ ...frame, x: rightX, width: frame.x + frame.width - rightX }, gaps)];
  };
}

/** Two parts, one above the other, that give way by half a gap on each side of the line between them. */
function above(line: number, top: Cells, bottom: Cells): Cells {
  return (frame, gaps) => {
    const lineY = frame.y + line * frame.height;
    const bottomY = lineY + gaps.down / 2;
    return [
      ...top({ ...frame, height: lineY - gaps.down / 2 - frame.y }, gaps),
      ...bottom({ ...frame, y: bottomY, height: frame.y + frame.height - bottomY }, gaps),
    ];
  };
}

function lastFirst(cells: Cells): Cells {
  return (frame, gaps) => {
    const all = cells(frame, gaps);
    return [...all.slice(-1), ...all.slice(0, -1)];
  };
}
