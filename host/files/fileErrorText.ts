import { errorCode, messageOf } from '../../src/lib/errors';
import { isNoAnswer } from './drives';

export const noAnswer = "The cloud or the drive doesn't answer. Please check your connection and try again.";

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
  ETIMEDOUT: noAnswer,
  EDEADLK: noAnswer, // what macOS says of a file that it can't fetch from iCloud
  UNKNOWN: "Windows can't get at the file. If it is in the cloud, please check your connection and try again.", // OneDrive's own errors come as this one
};

/** macOS asks once for each place, and never again after a no. */
const permissionOnMac = 'You can give Kestrolia permission in System Settings > Privacy & Security > Files and Folders.';

/** The disk is full or gone, so no other file could be written there either. Windows calls a network drive that is gone "UNKNOWN". */
export function isLostPlace(cause: unknown): boolean {
  return ['ENOSPC', 'EDQUOT', 'EROFS', 'ENOENT', 'ENOTDIR', 'EIO', 'UNKNOWN'].includes(errorCode(cause) ?? '');
}

/** What went wrong with a file, as a sentence for the user. */
export function fileErrorText(cause: unknown, platform = process.platform): string {
  if (isNoAnswer(cause)) return noAnswer;
  const code = errorCode(cause) ?? '';
  const isMacPermission = platform === 'darwin' && ['EPERM', 'EACCES'].includes(code);
  return [sentences[code] ?? messageOf(cause), isMacPermission && permissionOnMac].filter(Boolean).join(' ');
}
