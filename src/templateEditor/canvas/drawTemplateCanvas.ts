import type { Guides } from '../editorState';
import { handlesOf, type PixelBox, templateToCanvas } from './canvasTransform';
import { getSelectedIndices, getSelectionBounds } from './selection';
import { type TemplateSheet, transformOf } from './templateSheet';

const handleSize = 8;
const groupColor = '#6366f1';

interface Line {
  color: string;
  width?: number;
  dash?: readonly number[];
}

interface Look extends Line {
  fill: string;
  hasHandles?: boolean;
}

/** By what is done with a placeholder; the first that holds counts. */
const looks = {
  dragged: { fill: '#dbeafe', color: '#3b82f6', width: 2, hasHandles: true },
  selected: { fill: '#fef3c7', color: '#f59e0b', width: 2, hasHandles: true },
  hovered: { fill: '#f3f4f6', color: '#6b7280', hasHandles: true },
  inGroup: { fill: '#eef2ff', color: groupColor, width: 2 },
  plain: { fill: '#f9fafb', color: '#d1d5db' },
} satisfies Record<string, Look>;

/** The spread is paper, white in every theme. What reaches past it is drawn too, so that it can be taken back. */
export function drawTemplateCanvas(sheet: TemplateSheet): void {
  const { editor, canvas, dragState } = sheet;
  const context = prepare(canvas);
  if (!context) return;
  const transform = transformOf(sheet);
  const { spread, area } = transform;
  const { selectedIndex, hoveredIndex, guides } = editor.state.getState();
  const { draggedIndices, marquee } = dragState.getState();
  const selected = getSelectedIndices(editor);
  const lookOf = (index: number): Look => {
    if (draggedIndices.includes(index)) return looks.dragged;
    if (index === selectedIndex) return looks.selected;
    if (index === hoveredIndex) return looks.hovered;
    return selected.includes(index) ? looks.inGroup : looks.plain;
  };
  const font = getComputedStyle(canvas).fontFamily;

  fill(context, spread, '#ffffff');
  if (area.width < spread.width) {
    const otherPage = { ...area, left: area.left > spread.left ? spread.left : area.left + area.width };
    fill(context, otherPage, '#e5e7eb');
    drawVertical(context, spread, 0.5, { color: '#9ca3af', width: 2 });
  }

  const placeholders = editor
    .displayedPlaceholders()
    .map((placeholder, index) => ({ id: placeholder.id, box: templateToCanvas(transform, placeholder), look: lookOf(index) }));
  for (const { id, box, look } of placeholders) {
    fill(context, box, look.fill);
    outline(context, box, look);
    context.fillStyle = '#374151';
    context.font = `${Math.max(12, Math.min(box.width / 8, box.height / 2))}px ${font}`;
    context.fillText(id.replace('img', ''), box.left + box.width / 2, box.top + box.height / 2);
  }
  drawVertical(context, spread, 0.5, { color: '#d1d5db', dash: [2, 2] });
  outline(context, spread, { color: '#9ca3af', width: 2 });

  for (const { box, look } of placeholders) {
    if (look.hasHandles && selected.length < 2) drawHandles(context, box, '#3b82f6');
  }

  const bounds = getSelectionBounds(editor);
  if (bounds) {
    const box = templateToCanvas(transform, bounds);
    outline(context, box, { color: groupColor, width: 2, dash: [6, 4] });
    drawHandles(context, box, groupColor);
  }
  if (marquee) {
    const box = templateToCanvas(transform, marquee);
    fill(context, box, 'rgba(99, 102, 241, 0.1)');
    outline(context, box, { color: groupColor, dash: [4, 2] });
  }
  drawGuides(context, area, guides);
}

/** Fits the canvas to the pixels of its place on the screen and empties it. Null while it has no place. */
function prepare(canvas: HTMLCanvasElement): CanvasRenderingContext2D | null {
  const [width, height] = [Math.round(canvas.clientWidth * devicePixelRatio), Math.round(canvas.clientHeight * devicePixelRatio)];
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context || width === 0 || height === 0) return null;
  if (canvas.width !== width) canvas.width = width;
  if (canvas.height !== height) canvas.height = height;
  context.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, 0, 0);
  context.clearRect(0, 0, canvas.clientWidth, canvas.clientHeight);
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  return context;
}

function drawGuides(context: CanvasRenderingContext2D, area: PixelBox, { x, y, symmetricX, marginRefX, marginRefY }: Guides): void {
  const [dash, sideDash] = [
    [4, 4],
    [8, 4],
  ];
  for (const at of x) drawVertical(context, area, at, { color: at === 0.5 ? '#8b5cf6' : at === 0.25 || at === 0.75 ? '#3b82f6' : '#ef4444', dash });
  for (const at of symmetricX) drawVertical(context, area, at, { color: '#f97316', width: 2, dash });
  for (const at of y) drawHorizontal(context, area, at, { color: at === 0.5 ? '#3b82f6' : '#ef4444', dash });
  for (const side of marginRefX) drawVertical(context, area, side, { color: '#10b981', width: 2, dash: sideDash });
  for (const side of marginRefY) drawHorizontal(context, area, side, { color: '#10b981', width: 2, dash: sideDash });
}

function drawVertical(context: CanvasRenderingContext2D, { left, top, width, height }: PixelBox, at: number, line: Line): void {
  stroke(context, line, () => {
    context.moveTo(left + at * width, top);
    context.lineTo(left + at * width, top + height);
  });
}

function drawHorizontal(context: CanvasRenderingContext2D, { left, top, width, height }: PixelBox, at: number, line: Line): void {
  stroke(context, line, () => {
    context.moveTo(left, top + at * height);
    context.lineTo(left + width, top + at * height);
  });
}

function drawHandles(context: CanvasRenderingContext2D, box: PixelBox, color: string): void {
  for (const { x, y } of handlesOf(box)) fill(context, { left: x - handleSize / 2, top: y - handleSize / 2, width: handleSize, height: handleSize }, color);
}

function fill(context: CanvasRenderingContext2D, { left, top, width, height }: PixelBox, color: string): void {
  context.fillStyle = color;
  context.fillRect(left, top, width, height);
}

function outline(context: CanvasRenderingContext2D, { left, top, width, height }: PixelBox, line: Line): void {
  stroke(context, line, () => context.rect(left, top, width, height));
}

function stroke(context: CanvasRenderingContext2D, { color, width = 1, dash = [] }: Line, trace: () => void): void {
  context.strokeStyle = color;
  context.lineWidth = width;
  context.setLineDash([...dash]);
  context.beginPath();
  trace();
  context.stroke();
}
