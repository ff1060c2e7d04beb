import { expect, test } from 'vitest';
import type { Project } from '../types/openProject';
import { createDraft } from './draft';
import { createProjectStore } from './projectStore';

const book = {
  spreads: [
    { id: 's1', images: [] },
    { id: 's2', images: [] },
  ],
  images: [],
  imageGap: 8,
} as unknown as Project;

function openDraft() {
  const store = createProjectStore(book);
  const draft = createDraft<number>(store, {
    label: 'Gap',
    apply: (project, imageGap) => (imageGap === project.imageGap ? project : { ...project, imageGap }),
  });
  return { store, draft, steps: () => store.state.getState().undoSteps.length };
}

const key = { repeat: false } as KeyboardEvent;

test('a gesture changes the project once, at its end', () => {
  const { store, draft, steps } = openDraft();
  const gesture = draft.begin();
  for (const gap of [9, 10, 11]) gesture.show(gap);
  expect([store.project, draft.state.getState().draft]).toEqual([book, 11]);
  gesture.end();
  expect([store.project.imageGap, steps(), draft.state.getState().draft]).toEqual([11, 1, null]);

  const backAgain = draft.begin();
  for (const gap of [12, 11]) backAgain.show(gap);
  backAgain.end();
  expect(steps()).toBe(1);
});

test.each<{ name: string; interrupt: (opened: ReturnType<typeof openDraft>) => unknown; gap?: number }>([
  { name: 'a key', interrupt: ({ store }) => store.interrupt(key) },
  { name: 'another spread', interrupt: ({ store }) => store.showSpread('s2') },
  { name: 'saving', interrupt: ({ store }) => store.finishGestures() },
  { name: 'the next gesture', interrupt: ({ draft }) => draft.begin() },
  { name: 'undo, which takes it back', interrupt: ({ store }) => store.undo(), gap: 8 },
])('a running gesture is stored by $name, and over', ({ interrupt, gap = 11 }) => {
  const opened = openDraft();
  const gesture = opened.draft.begin();
  gesture.show(11);
  interrupt(opened);
  expect([opened.store.project.imageGap, gesture.show(12)]).toEqual([gap, false]);
});
