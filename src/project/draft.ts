import { createStore } from 'zustand/vanilla';
import type { Project } from '../types/openProject';
import type { Interruption, ProjectStore } from './projectStore';

/** What a kind of gesture makes of the project, and what it lets happen meanwhile. */
export interface DraftRules<Value> {
  /** Names the undo step. */
  label: string;
  /** The project with the draft in it; the same project when that changes nothing. */
  apply(project: Project, draft: Value): Project;
  /**
   * By default everything ends the gesture and stores it: a press, a key, another spread, undo, saving. Typing goes on after its own
   * keys, and after a save, which takes along what there is.
   */
  goesOnAfter?(interruption: Interruption): boolean;
}

/** One gesture, from the press to the release. */
export interface Gesture<Value> {
  /** Answers false when the gesture is over: another one has begun, or something has ended it. */
  show(draft: Value): boolean;
  end(): void;
}

export type Draft<Value> = ReturnType<typeof createDraft<Value>>;

/**
 * What is changing under the user's hand. Who draws it follows `state`; the project changes when the gesture ends,
 * so that one gesture is one undo step and nothing else is drawn meanwhile. Whoever creates it calls `finish` when it goes away.
 */
export function createDraft<Value>(store: ProjectStore, { label, apply, goesOnAfter }: DraftRules<Value>) {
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
    const stopListening = store.onInterruption(interruption => {
      if (!goesOnAfter?.(interruption)) finish();
      else if (typeof interruption === 'string') write(gesture);
    });
    running = { gesture, stopListening };
    return gesture;
  }

  function finish(): void {
    if (!running) return;
    const { gesture, stopListening } = running;
    running = undefined;
    stopListening();
    write(gesture);
    state.setState({ draft: null });
  }

  function write(step: Gesture<Value>): void {
    const { draft } = state.getState();
    if (draft !== null) store.change(label, project => apply(project, draft), { step });
  }

  return { state, begin, finish };
}
