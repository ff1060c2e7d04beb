import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

interface ImageNumbers {
  isOn: boolean;
  /** While the user cycles through templates the numbers would flicker. */
  isHidden: boolean;
}

const hideMs = 300;
const state = createStore<ImageNumbers>(() => ({ isOn: false, isHidden: false }));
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
