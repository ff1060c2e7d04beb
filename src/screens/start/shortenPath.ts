import { lettersOf, sliceLetters } from '../../lib/letters';

/** Keeps both ends of a long path, which tell the disk and the project. */
export function shortenPath(path: string): string {
  return lettersOf(path).length <= 45 ? path : `${sliceLetters(path, 0, 20)}...${sliceLetters(path, -22)}`;
}
