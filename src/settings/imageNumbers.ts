import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import type { ProofComment } from '../types/proofs';

export interface CommentChange {
  comment: ProofComment;
  action: 'created' | 'resolved' | 'unresolved';
  /** Milliseconds since 1970. */
  timestamp: number;
}

interface ImageNumbers {
  isOn: boolean;
  /** While the user cycles through templates the numbers would flicker. */
  isHidden: boolean;
  /** The last change of a proof comment; a new record each time, so that a repeated change is noticed too. */
  commentChangeEvent: CommentChange | null;
}

const hideMs = 300;
const state = createStore<ImageNumbers>(() => ({ isOn: false, isHidden: false, commentChangeEvent: null }));
let hideTimer: ReturnType<typeof setTimeout> | undefined;

/** Whether each photo box shows its number. */
export function useShowImageNumbers(): boolean {
  return useStore(state, ({ isOn, isHidden }) => isOn && !isHidden);
}

/** The switch alone, for its buttons. */
export function useImageNumbersOn(): boolean {
  return useStore(state, ({ isOn }) => isOn);
}

/** Answers whether the numbers are on now. */
export function toggleImageNumbers(): boolean {
  state.setState(({ isOn }) => ({ isOn: !isOn }));
  return state.getState().isOn;
}

export function setImageNumbers(isOn: boolean): void {
  state.setState({ isOn });
}

export function notifyTemplateCycling(): void {
  clearTimeout(hideTimer);
  state.setState({ isHidden: true });
  hideTimer = setTimeout(() => state.setState({ isHidden: false }), hideMs);
}

/** Answers what stops listening. */
export function onCommentChange(listener: (change: CommentChange) => void): () => void {
  return state.subscribe(({ commentChangeEvent: change }, before) => {
    if (change && change !== before.commentChangeEvent) listener(change);
  });
}

export function notifyCommentChange(comment: ProofComment, action: CommentChange['action']): void {
  state.setState({ commentChangeEvent: { comment, action, timestamp: Date.now() } });
}
