import { createStore } from 'zustand/vanilla';
import type { Project } from '../types/openProject';
import type { ProjectStore } from './projectStore';

interface DraftRules<Value> {
  /** Names the undo step. */
  label: string;
  /** The project with the draft in it; the same project when that changes nothing. */
  apply(project: Project, draft: Value): Project;
}

/** One gesture, from the press to the release. */
export interface Gesture<Value> {
  /** Answers false when the gesture is over: another one has begun, or something has ended it. */
  show(draft: Value): boolean;
  end(): void;
}

/**
 * What is changing under the user's hand. Who draws it follows `state`; the project changes when the gesture ends,
 * so that one gesture is one undo step and nothing else is drawn meanwhile. Whatever interrupts it stores it and ends it.
 */
export function createDraft<Value>(store: ProjectStore, { label, apply }: DraftRules<Value>) {
  const state = createStore<{ draft: Value | null }>(() => ({ draft: null }));
  let running: { gesture: Gesture<Value>; stopListening: () => void } | undefined;

  function begin(): Gesture<Value> {
    finish();
    const gesture: Gesture<Value> = {
      show(draft) {
        if (running?.gesture !== gesture) return false;
        state.setState({ draft });
        return true;
      },
      end: () => void (running?.gesture === gesture && finish()),
    };
    running = { gesture, stopListening: store.onInterruption(finish) };
    return gesture;
  }

  function finish(): void {
    if (!running) return;
    running.stopListening();
    running = undefined;
    const { draft } = state.getState();
    if (draft === null) return;
    store.change(label, project => apply(project, draft));
    state.setState({ draft: null });
  }

  return { state, begin };
}
