import { beforeEach, expect, test } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { createTemplateEditor, type TemplateEditor } from '../editorState';
import { TemplateCanvas } from './TemplateCanvas';

const images = [
  { id: 'img1', x: 0.1, y: 0.1, width: 0.2, height: 0.3 },
  { id: 'img2', x: 0.3, y: 0.1, width: 0.13, height: 0.3 },
  { id: 'img3', x: 0.6, y: 0.5, width: 0.25, height: 0.4 },
];

let editor: TemplateEditor;

/** A spread 1000 pixels wide and 500 high, 10 pixels from the corner of the page. */
beforeEach(async () => {
  await page.viewport(1020, 520);
  editor = createTemplateEditor({ snapEnabled: false, templates: [{ id: '3-1', name: '3-1', images, classification: ['SQUARE'] }] });
  await render(
    <div className="fixed inset-0">
      <TemplateCanvas editor={editor} />
    </div>,
  );
});

const ctrl = 2;

/** At a point in fractions of the spread. */
async function mouse(type: 'Pressed' | 'Moved' | 'Released', x: number, y: number, modifiers = 0): Promise<void> {
  const buttons = type === 'Released' ? 0 : 1;
  await cdp().send('Input.dispatchMouseEvent', { type: `mouse${type}`, x: 10 + 1000 * x, y: 10 + 500 * y, button: 'left', buttons, clickCount: 1, modifiers });
}

async function drag(from: [number, number], to: [number, number]): Promise<void> {
  await mouse('Pressed', ...from);
  await mouse('Moved', (from[0] + to[0]) / 2, (from[1] + to[1]) / 2);
  await mouse('Moved', ...to);
}

const places = () => editor.displayedPlaceholders().map(({ x, y }) => [x, y]);
const steps = () => editor.state.getState().undoSteps.length;
const selected = () => editor.state.getState().multiSelection;

test('each drag is one undo step, and a press that changes nothing is none', async () => {
  await drag([0.7, 0.6], [0.65, 0.4]);
  await mouse('Released', 0.65, 0.4);
  expect(places()[2]).toEqual([0.55, 0.3]);
  await drag([0.1, 0.1], [0.05, 0.05]); // by a corner
  await mouse('Released', 0.05, 0.05);
  expect(editor.displayedPlaceholders()[0]).toMatchObject({ x: 0.05, width: 0.25 });
  await drag([0.2, 0.3], [0.4, 0.5]);
  await mouse('Moved', 0.2, 0.3);
  await mouse('Released', 0.2, 0.3);
  expect(steps()).toBe(2);
  editor.undo();
  editor.undo();
  expect(places()).toEqual(images.map(({ x, y }) => [x, y]));
});

test('Escape takes a drag back; undo, or a window that loses the pointer, ends it as it is', async () => {
  await drag([0.7, 0.6], [0.65, 0.4]);
  await userEvent.keyboard('{Escape}');
  expect(editor.state.getState()).toMatchObject({ modifiedPlaceholders: null, undoSteps: [], multiSelection: [] });
  await mouse('Released', 0.65, 0.4);

  await drag([0.7, 0.6], [0.65, 0.4]);
  editor.undo();
  await mouse('Moved', 0.5, 0.4);
  expect(places()[2]).toEqual([0.6, 0.5]);
  await mouse('Released', 0.5, 0.4);
  editor.redo();
  expect(places()[2]).toEqual([0.55, 0.3]);

  await drag([0.65, 0.4], [0.6, 0.4]);
  dispatchEvent(new Event('blur'));
  await mouse('Moved', 0.3, 0.4);
  expect(places()[2]).toEqual([0.5, 0.3]);
  await mouse('Released', 0.3, 0.4);
});

test('a rectangle drawn from the margin selects what it touches, Ctrl takes one out, and the rest moves together', async () => {
  await drag([-0.005, 0.2], [0.45, 0.45]);
  await mouse('Released', 0.45, 0.45);
  expect(selected()).toEqual([0, 1]);
  await mouse('Pressed', 0.7, 0.7, ctrl);
  await mouse('Released', 0.7, 0.7, ctrl);
  await mouse('Pressed', 0.35, 0.2, ctrl);
  await mouse('Released', 0.35, 0.2, ctrl);
  expect(selected()).toEqual([0, 2]);
  await drag([0.2, 0.2], [0.25, 0.3]);
  await mouse('Released', 0.25, 0.3);
  expect(places()).toEqual([
    [0.15, 0.2],
    [0.3, 0.1],
    [0.65, 0.6],
  ]);
});
