import { useEffect, useState } from 'react';
import { hostBridge } from '../lib/hostBridge';
import type { AppInfo } from '../types/shell';

/** The program's version and its maker's pages; undefined until the host has said so. */
export function useAppInfo(): AppInfo | undefined {
  const [info, setInfo] = useState<AppInfo>();
  useEffect(() => void hostBridge().getAppInfo?.().then(setInfo, (cause: unknown) => console.error('Failed to get app info:', cause)), []);
  return info;
}
