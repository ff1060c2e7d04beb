/**
 * Which account a proof belongs to: the one that made it, or has found it in its list. For all others it is no wonder that they
 * don't see it.
 */
const keyOf = (proofId: number): string => `proofOwner_${proofId}`;

export function rememberOwner(proofId: number, user: string | undefined): void {
  if (user) localStorage.setItem(keyOf(proofId), user);
}

export function isOwner(proofId: number, user: string | undefined): boolean {
  return user !== undefined && localStorage.getItem(keyOf(proofId)) === user;
}
