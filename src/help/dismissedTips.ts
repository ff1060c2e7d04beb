/** Under which names it is kept that a tip was dismissed: until the window closes, or for good. */
export interface TipKeys {
  session: string;
  permanent: string;
}

export function isTipDismissed({ session, permanent }: TipKeys): boolean {
  return sessionStorage.getItem(session) !== null || localStorage.getItem(permanent) !== null;
}

export function dismissTip({ session }: TipKeys): void {
  sessionStorage.setItem(session, 'true');
}

export function dismissTipForGood({ permanent }: TipKeys): void {
  localStorage.setItem(permanent, 'true');
}
