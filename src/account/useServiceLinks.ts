import { useEffect, useState } from 'react';
import { hostBridge } from '../lib/hostBridge';
import type { ServiceLinks } from '../types/proofs';

/** Where the account's and the proofs' pages are; undefined until the host has said so. */
export function useServiceLinks(): ServiceLinks | undefined {
  const [links, setLinks] = useState<ServiceLinks>();
  useEffect(() => void hostBridge().getServiceLinks().then(setLinks), []);
  return links;
}
