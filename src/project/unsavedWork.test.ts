import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { openBook } from '../../test/book';
import { hostAnswers } from '../../test/hostAnswers';
import { onNotice } from '../window/notify';
import { keepUnsavedWork } from './unsavedWork';

type Work = ReturnType<typeof keepUnsavedWork>;

const notices: string[] = [];
onNotice(({ text }) => notices.push(text));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('work is kept while changes go on, after the last one, and a full disk is told once', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('requestIdleCallback', (task: () => void) => task());
  const kept: unknown[] = [];
  let isDiskFull = false;
  hostAnswers({
    async keepUnsavedWork(_file, { bytes }) {
      kept.push((JSON.parse(new TextDecoder().decode(bytes)) as { imageGap: number }).imageGap);
      return isDiskFull ? { success: false, error: 'The disk is full.' } : { success: true };
    },
  });
  const store = openBook([]);
  keepUnsavedWork(store, () => '/a.ks');
  const changeFor = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      store.change('Gap', project => ({ ...project, imageGap: project.imageGap + 1 }));
      await vi.advanceTimersByTimeAsync(1000);
    }
  };
  const first = store.project.imageGap;
  await changeFor(12);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(kept).toEqual([first + 10, first + 12]);

  isDiskFull = true;
  await changeFor(30);
  expect([kept.length, notices.length]).toEqual([5, 1]);
  isDiskFull = false;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(kept).toHaveLength(6);
});

test.each([
  { after: 'the project was given up', sent: ['/a.ks', 'forgotten'], end: (work: Work) => work.giveUp() },
  { after: 'a save', sent: ['/a.ks', '/a.ks', 'forgotten', '/b.ks', '/b.ks'], end: (work: Work) => void work.keepAnew() },
])('work that is on its way comes to its end after $after', async ({ sent, end }) => {
  vi.stubGlobal('requestIdleCallback', (task: () => void) => task());
  const calls: string[] = [];
  const answers: (() => void)[] = [];
  hostAnswers({
    keepUnsavedWork: file =>
      new Promise(resolve => {
        calls.push(file);
        answers.push(() => resolve({ success: true }));
      }),
    forgetUnsavedWork: async () => void calls.push('forgotten'),
  });
  const store = openBook([]);
  store.change('Text', project => ({ ...project, backgroundColor: 'x'.repeat(70_000) })); // more than one piece
  let file = '/a.ks';
  const work = keepUnsavedWork(store, () => file);
  onTestFinished(() => void work.giveUp());
  void work.keepNow();
  await vi.waitFor(() => expect(calls).toHaveLength(1));
  file = '/b.ks';
  end(work);
  for (let round = 0; round < 50; round++) {
    answers.shift()?.();
    await Promise.resolve();
  }
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(calls).toEqual(sent);
});
