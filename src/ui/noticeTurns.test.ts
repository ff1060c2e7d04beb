import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { closeNotice, hideNotice, showNotice, shownNotice } from './noticeTurns';

beforeEach(() => {
  vi.useFakeTimers();
  while (shownNotice.getState().notice) closeNotice(); // those of other tests in this process
});
afterEach(() => {
  vi.runAllTimers();
  vi.useRealTimers();
});

const shown = () => shownNotice.getState().notice?.text;
const after = (ms: number) => {
  vi.advanceTimersByTime(ms);
  return shown();
};

test('the next notice takes the place of the one before, and has its whole time', () => {
  showNotice({ kind: 'info', text: 'Undo' });
  after(1000);
  showNotice({ kind: 'success', text: 'Project saved.' });
  expect([shown(), after(1700), after(100)]).toEqual(['Project saved.', 'Project saved.', undefined]);
});

test.each([
  { what: 'a failure', first: { kind: 'error' } },
  { what: 'what can be clicked', first: { kind: 'success', onClick: () => undefined } },
] as const)('$what has its time before the next notices, of which the last one counts', ({ first }) => {
  showNotice({ text: 'The disk is full.', ...first });
  after(10);
  showNotice({ kind: 'info', text: 'Undo' });
  after(10);
  showNotice({ kind: 'info', text: 'Redo' });
  expect([shown(), after(1700), after(100), after(1800)]).toEqual(['The disk is full.', 'The disk is full.', 'Redo', undefined]);
});

test('one that stays for long gives way, and comes back', () => {
  showNotice({ kind: 'warning', text: 'A copy was kept.', durationMs: 60_000 });
  after(10_000);
  showNotice({ kind: 'error', text: 'No images to move' });
  expect([after(0), after(1800), after(47_000), after(4000)]).toEqual(['No images to move', 'A copy was kept.', 'A copy was kept.', undefined]);
});

test('a notice with the id of one that is shown or waits takes its place', () => {
  showNotice({ kind: 'error', text: "Couldn't save", id: 'saving', durationMs: 10_000 });
  showNotice({ kind: 'error', text: 'No images to move' });
  showNotice({ kind: 'success', text: 'Project saved.', id: 'saving' });
  expect([shown(), after(1800), after(1800)]).toEqual(['Project saved.', 'No images to move', undefined]);
});

test('a notice that no longer holds goes, also while it waits', () => {
  const project = new AbortController();
  showNotice({ kind: 'error', text: 'No images to move' });
  showNotice({ kind: 'warning', text: 'Somebody else had saved this project.', until: project.signal });
  project.abort();
  expect(shown()).toBe('No images to move');
  hideNotice('No images to move');
  expect(shown()).toBeUndefined();
});

test('what the program says by itself waits, but a failure among it not for those who go on working', () => {
  const unasked = 'inTurn';
  showNotice({ kind: 'info', text: 'Undo' });
  showNotice({ kind: 'success', text: 'Image updated.', unasked });
  showNotice({ kind: 'error', text: "Couldn't save", unasked });
  after(1000);
  showNotice({ kind: 'info', text: 'Redo' });
  expect([shown(), after(1800), after(1800), after(1800)]).toEqual(["Couldn't save", 'Redo', 'Image updated.', undefined]);
});
