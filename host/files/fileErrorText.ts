import { errorCode, messageOf } from '../../src/lib/errors';

const sentences: Record<string, string> = {
  ENOSPC: 'The disk is full.',
  EDQUOT: 'Your share of this disk is used up.',
  EFBIG: 'The file is too large for this disk.',
  EACCES: "You don't have permission to use this file or folder.",
  EPERM: "You don't have permission to use this file or folder.",
  EROFS: 'This disk is write-protected.',
  ENOENT: 'The file or its folder can no longer be found.',
  ENOTDIR: 'The folder can no longer be found.',
  EISDIR: 'This is a folder, not a file.',
  EBUSY: 'Another program is using this file.',
  ENAMETOOLONG: 'The name is too long.',
  EIO: "The disk can't be read or written. It may be damaged or disconnected.",
};

/** The disk is full or gone, so no other file could be written there either. */
export function isLostPlace(cause: unknown): boolean {
  return ['ENOSPC', 'EDQUOT', 'EROFS', 'ENOENT', 'ENOTDIR', 'EIO'].includes(errorCode(cause) ?? '');
}

/** What went wrong with a file, as a sentence for the user. */
export function fileErrorText(cause: unknown): string {
  return sentences[errorCode(cause) ?? ''] ?? messageOf(cause);
}
