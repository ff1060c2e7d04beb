import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import type { ProjectView } from '../../src/types/shell';
import { projectView } from '../menu/projectView';
import { runningWorkers } from '../bridge/bridge';
import { runningImports } from '../photos/photoImport';
import { workAtQuit } from '../projects/unsavedWork';
import { createQuitFlow } from './quitFlow';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

interface Page {
  view?: ProjectView;
  /** Undefined: no answer. */
  isDirty?: boolean;
  isProofGoing?: boolean;
  saves?: boolean;
}

function open({ view = 'editor', isDirty, isProofGoing = false, saves }: Page, choices: string[]) {
  const host = createFakeHost();
  createQuitFlow(host);
  projectView.current = view;
  host.choices = choices;
  host.onEvent = channel => {
    if (channel === 'check-proof-on-its-way' && isDirty !== undefined) host.receive('proof-on-its-way-response', isProofGoing);
    if (channel === 'check-dirty-state' && isDirty !== undefined) host.receive('dirty-state-response', isDirty);
    if (channel === 'save-before-quit' && saves !== undefined) host.receive('save-before-quit-complete', saves);
  };
  return host;
}

const cases: { name: string; page: Page; what?: 'quit' | 'close'; choices: string[]; left: string[]; givesUp?: true }[] = [
  { name: 'a clean project asks and quits', page: { isDirty: false }, choices: ['Quit'], left: ['quit'] },
  { name: 'a clean project stays on Cancel', page: { isDirty: false }, choices: ['Cancel'], left: [] },
  { name: 'a clean project closes without a question', page: { isDirty: false }, what: 'close', choices: [], left: ['close'] },
  { name: 'the start screen is clean at once', page: { view: 'start' }, choices: ['Quit'], left: ['quit'] },
  { name: 'unsaved changes can be left', page: { isDirty: true }, choices: ['Quit Without Saving'], left: ['quit'], givesUp: true },
  { name: 'unsaved changes are saved first', page: { isDirty: true, saves: true }, what: 'close', choices: ['Save & Close'], left: ['close'] },
  { name: 'a failed save asks again', page: { isDirty: true, saves: false }, choices: ['Save & Quit', 'Cancel'], left: [] },
  {
    name: 'what can not be saved is kept for the next time',
    page: { isDirty: true, saves: false },
    choices: ['Save & Quit', 'Quit Without Saving'],
    left: ['quit'],
  },
  { name: 'a proof on its way is waited for', page: { isDirty: false, isProofGoing: true }, choices: ['Wait'], left: [] },
  { name: 'a proof on its way can be left', page: { isDirty: false, isProofGoing: true }, what: 'close', choices: ['Close Without It'], left: ['close'] },
  { name: 'a busy editor counts as unsaved', page: {}, choices: ['Quit Without Saving'], left: ['quit'] },
];

test.each(cases)('$name', async ({ page, what = 'quit', choices, left, givesUp = false }) => {
  const host = open(page, choices);
  workAtQuit.giveUp = vi.fn(async () => undefined);
  host.wantsToLeave(what);
  await vi.advanceTimersByTimeAsync(2000);
  expect(host.left).toEqual(left);
  expect(host.choices).toEqual([]);
  expect(workAtQuit.giveUp).toHaveBeenCalledTimes(givesUp ? 1 : 0);
});

test('the save may take as long as the user is in a dialog, and 10 seconds more', async () => {
  const host = open({ isDirty: true }, ['Save & Quit', 'Cancel']);
  host.isDialogOpen = true;
  host.wantsToLeave('quit');
  await vi.advanceTimersByTimeAsync(60_000);
  host.isDialogOpen = false;
  await vi.advanceTimersByTimeAsync(9_000);
  expect(host.shown).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(host.shown.at(-1)?.title).toBe('Save Failed');
});

test.each([
  { name: 'photos come in', running: runningImports, leave: 'Quit Without Them' },
  { name: 'the book is exported', running: runningWorkers, leave: 'Quit Without It' },
])('while $name, the user can wait for the end', async ({ running, leave }) => {
  const host = open({ isDirty: false }, ['Wait', leave, 'Quit']);
  const work = Promise.resolve();
  running.add(work);
  for (const left of [[], ['quit']]) {
    host.wantsToLeave('quit');
    await vi.advanceTimersByTimeAsync(0);
    expect(host.left).toEqual(left);
  }
  running.delete(work);
});

test('an export whose workers are still on their way counts as running', async () => {
  const host = open({ isDirty: false }, ['Wait', 'Quit']);
  host.receive('work-running', true);
  host.wantsToLeave('quit');
  await vi.advanceTimersByTimeAsync(0);
  expect(host.shown.map(({ title }) => title)).toEqual(['Your Book Is Being Written']);
  host.receive('work-running', false);
  host.wantsToLeave('quit');
  await vi.advanceTimersByTimeAsync(0);
  expect(host.left).toEqual(['quit']);
});

test('a question about work that ends meanwhile goes, and the user can leave', async () => {
  const host = open({ isDirty: false }, ['Quit']);
  const { showMessageBox } = host.dialogs;
  host.dialogs.showMessageBox = (owner, options, until) =>
    until ? new Promise(resolve => until.addEventListener('abort', () => resolve(0))) : showMessageBox(owner, options);
  host.receive('work-running', true);
  host.wantsToLeave('quit');
  await vi.advanceTimersByTimeAsync(5000);
  expect(host.left).toEqual([]);
  host.receive('work-running', false);
  await vi.advanceTimersByTimeAsync(500);
  expect([host.shown.map(({ title }) => title), host.left]).toEqual([['Confirm Quit'], ['quit']]);
});

test('only the project window answers, and a second request meanwhile changes nothing', async () => {
  const host = open({}, ['Cancel']);
  host.wantsToLeave('quit');
  host.wantsToLeave('quit');
  host.receive('proof-on-its-way-response', false);
  await vi.advanceTimersByTimeAsync(0);
  host.receive('dirty-state-response', false, 'library');
  host.receive('dirty-state-response', true);
  await vi.advanceTimersByTimeAsync(0);
  expect(host.shown.map(dialog => dialog.title)).toEqual(['Unsaved Changes']);
});
