import { createStore } from 'zustand/vanilla';
import type { WorkKind } from '../types/shell';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';
import type { ProjectStore } from './projectStore';

export interface RunningWork {
  kind: WorkKind;
  /** The project that it is done for. */
  store: ProjectStore;
  /** Has it end as soon as it can. Answers what the user is told. */
  stop(): string;
}

/**
 * Long work that would be cut off if its project were left or the program ended. The host knows of it and asks the user first, in
 * one way for both; see `host/quit/runningWork.ts`.
 */
export const runningWork = createStore<{ works: readonly RunningWork[] }>(() => ({ works: [] }));

/** What has been stopped while the user was asked, and isn't told yet. */
let stopped: string[] = [];

/** Answers what ends it. Call that however the work ends. */
export function startWork(work: RunningWork): () => void {
  setWorks([...runningWork.getState().works, work]);
  return () => endWork(work);
}

/** Of the project, in a folder of its own. */
export function startCopy(store: ProjectStore): () => void {
  return startWork({ kind: 'copy', store, stop: () => 'The copy of your project is still being written.' });
}

/** Photos of a temporary folder follow the project to its new place. `letGo`, for when they are on their way: nobody waits for them any more. */
export function startRescue(store: ProjectStore, letGo?: () => void): () => void {
  const end = startWork({
    kind: 'photos',
    store,
    stop() {
      (letGo ?? end)();
      return 'Some photos may still lie in the temporary folder.';
    },
  });
  return end;
}

function endWork(work: RunningWork): void {
  const { works } = runningWork.getState();
  if (works.includes(work)) setWorks(works.filter(other => other !== work));
}

function setWorks(works: readonly RunningWork[]): void {
  runningWork.setState({ works });
  hostBridge().sendRunningWork(works.map(({ kind }) => kind));
}

export function isRunning(store: ProjectStore, kind: WorkKind): boolean {
  return runningWork.getState().works.some(work => work.store === store && work.kind === kind);
}

/** Goes on to its end, whatever project is open. */
const outlivingProject: readonly WorkKind[] = ['copy', 'comment'];

/** The project has been left, and nobody waits for what is still done for it. */
export function stopWorkOf(store: ProjectStore): void {
  for (const work of runningWork.getState().works) {
    if (work.store !== store || outlivingProject.includes(work.kind)) continue;
    work.stop();
    endWork(work);
  }
}

/** After the questions: what was stopped for the sake of leaving. `leftProject` is the name of the project when another one may be on screen by now. */
export function tellStoppedWork(leftProject?: string): void {
  const text = [...new Set(stopped)].filter(Boolean).join(' ');
  stopped = [];
  if (text) notify('info', leftProject ? `${leftProject}: ${text}` : text, { durationMs: 10_000 });
}

/** The host asks before the program quits, and has what the user gives up stopped. */
export function followWorkQuestions(): void {
  const host = hostBridge();
  host.sendRunningWork([]); // that of a page that was loaded anew went with it
  host.onStopWork(kind => {
    for (const work of runningWork.getState().works) if (work.kind === kind) stopped.push(work.stop());
  });
  host.onStayed(() => tellStoppedWork());
}
