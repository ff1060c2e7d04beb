/** A short message to the user. The window's toaster shows it; tests listen to it. */
export interface Notice {
  kind: 'info' | 'success' | 'warning' | 'error' | 'loading';
  text: string;
  /** A notice with the id of one on screen takes its place. */
  id?: string;
  durationMs?: number;
  /**
   * The program says it by itself, so it cuts no other notice short. "inTurn": it waits for that to be read. "aside": it is left out
   * while another one stands, and any other takes its place.
   */
  unasked?: 'inTurn' | 'aside' | undefined;
  /** Takes it from the screen before its time: what it speaks of has gone. */
  until?: AbortSignal;
  /** Called once it has had its whole time. */
  onRead?: () => void;
  /** Under the text, in smaller letters. */
  detail?: string;
  /** What a click on the text does, where the text offers it. */
  onClick?: () => void;
  /** A button at its end. */
  action?: { label: string; run(): void };
}

type NoticeOptions = Omit<Notice, 'kind' | 'text'>;

const listeners = new Set<(notice: Notice) => void>();

export function onNotice(listener: (notice: Notice) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const clearers = new Set<(id: string) => void>();

export function onNoticeCleared(listener: (id: string) => void): void {
  clearers.add(listener);
}

/** Takes a notice away that no longer holds. */
export function clearNotice(id: string): void {
  for (const listener of clearers) listener(id);
}

/** Says why nothing was done. */
export function refuse(sentence: string): false {
  notify('error', sentence);
  return false;
}

export function notify(kind: Notice['kind'], text: string, options: NoticeOptions = {}): void {
  for (const listener of listeners) listener({ kind, text, ...options });
}
