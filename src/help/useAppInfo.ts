import { useEffect, useState } from 'react';
import type { AppInfo } from '../types/shell';
import { hostBridge } from '../window/hostBridge';

/** It stays the same as long as the program runs, so buttons that need it are there at once from the second time on. */
let known: AppInfo | undefined;

/** The program's version and its maker's pages; undefined until the host has said so. */
export function useAppInfo(): AppInfo | undefined {
  const [info, setInfo] = useState(known);
  useEffect(() => {
    const keep = (told: AppInfo): void => setInfo((known = told));
    void hostBridge()
      .getAppInfo()
      .then(keep, (cause: unknown) => console.error('Failed to get app info:', cause));
  }, []);
  return info;
}

/** Where the maker's help centre is. Without one there is no help to open, and nothing on screen offers it. */
export const useHelpCentre = (): string | undefined => useAppInfo()?.links.help;
