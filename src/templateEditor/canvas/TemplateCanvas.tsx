import { Clipboard, ClipboardPaste } from 'lucide-react';
import { useEffect, useLayoutEffect, useRef, useState, type MouseEvent } from 'react';
import { useStore } from 'zustand';
import { aspectPresets } from '../../lib/layoutEdit/aspectPresets';
import { Menu, type MenuEntry } from '../../ui/Menu';
import type { Point } from '../../ui/Popover';
import { opensMenu } from '../../window/platform';
import type { TemplateEditor } from '../editorState';
import { handleCanvasMouseDown } from './canvasGestures';
import { applyAspectPreset, copyDimensions, pasteDimensions } from './dimensions';
import { drawTemplateCanvas } from './drawTemplateCanvas';
import { nothingSelected } from './selection';
import { createDragState, hitTest, placeholderAt, type Pointer, type TemplateSheet } from './templateSheet';

const cursors = {
  none: 'default',
  move: 'move',
  'resize-n': 'ns-resize',
  'resize-s': 'ns-resize',
  'resize-e': 'ew-resize',
  'resize-w': 'ew-resize',
  'resize-nw': 'nwse-resize',
  'resize-se': 'nwse-resize',
  'resize-ne': 'nesw-resize',
  'resize-sw': 'nesw-resize',
};

/** The template that is edited, as large as the element around it allows. That one must be positioned. */
export function TemplateCanvas({ editor }: { editor: TemplateEditor }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [dragState] = useState(createDragState);
  const [menu, setMenu] = useState<{ at: Point; index: number }>();
  const cursor = useStore(editor.state, ({ hoverMode }) => cursors[hoverMode]);
  const sheet = (): TemplateSheet => ({ editor, canvas: canvas.current!, dragState });

  useLayoutEffect(() => keepDrawn({ editor, canvas: canvas.current!, dragState }), [editor, dragState]);
  useEffect(() => clearSelectionBeside(canvas.current!, editor), [editor]);

  function hover(pointer: Pointer & { buttons: number }): void {
    if (pointer.buttons === 0) editor.state.setState(hitTest(sheet(), pointer));
  }

  function openMenu(event: MouseEvent): void {
    event.preventDefault();
    const { hoveredIndex: index } = placeholderAt(sheet(), event);
    setMenu(index >= 0 ? { at: { x: event.clientX, y: event.clientY }, index } : undefined);
  }

  return (
    <>
      <canvas
        ref={canvas}
        aria-label="Template"
        className="absolute inset-0 size-full touch-none select-none"
        style={{ cursor }}
        onPointerDown={event => handleCanvasMouseDown(sheet(), event.nativeEvent)}
        onPointerMove={hover}
        onPointerLeave={({ buttons }) => buttons === 0 && editor.state.setState({ hoveredIndex: -1, hoverMode: 'none' })}
        onContextMenu={openMenu}
      />
      <Menu items={menu ? menuItems(editor, menu.index) : []} at={menu?.at} onOpenChange={isOpen => !isOpen && setMenu(undefined)} />
    </>
  );
}

function menuItems(editor: TemplateEditor, index: number): MenuEntry[] {
  return [
    { label: 'Copy Dimensions', icon: <Clipboard />, onSelect: () => copyDimensions(editor, index) },
    editor.state.getState().copiedDimensions && { label: 'Paste Dimensions', icon: <ClipboardPaste />, onSelect: () => pasteDimensions(editor, [index]) },
    'separator',
    ...(['3:2', '2:3', '1:1'] as const).map(preset => ({
      label: aspectPresets.find(({ label }) => label === preset)?.caption,
      onSelect: () => applyAspectPreset(editor, index, preset),
    })),
  ];
}

/** Draws anew whenever something has changed, at most once a picture. */
function keepDrawn(sheet: TemplateSheet): () => void {
  let pending = 0;
  const draw = (): void => {
    pending = 0;
    drawTemplateCanvas(sheet);
  };
  const drawSoon = (): void => {
    pending ||= requestAnimationFrame(draw);
  };
  const size = new ResizeObserver(draw); // at once, or the stretched picture would be seen
  size.observe(sheet.canvas);
  const stops = [sheet.editor.state.subscribe(drawSoon), sheet.dragState.subscribe(drawSoon)];
  return () => {
    cancelAnimationFrame(pending);
    size.disconnect();
    for (const stop of stops) stop();
  };
}

/** Every press elsewhere lets go of the selection, but for the canvas's own menu. */
function clearSelectionBeside(canvas: HTMLElement, { state }: TemplateEditor): () => void {
  function onPress(event: PointerEvent): void {
    if (opensMenu(event) || event.target === canvas || (event.target instanceof Element && event.target.closest('[role="menu"]'))) return;
    state.setState(nothingSelected);
  }
  addEventListener('pointerdown', onPress, { capture: true });
  return () => removeEventListener('pointerdown', onPress, { capture: true });
}
