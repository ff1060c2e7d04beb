import { useEffect, useState } from 'react';
import type { ServiceLinks } from '../types/proofs';
import { hostBridge } from '../window/hostBridge';

/** Where the account's and the proofs' pages are; undefined until the host has said so. */
export function useServiceLinks(): ServiceLinks | undefined {
  const [links, setLinks] = useState<ServiceLinks>();
  useEffect(() => void hostBridge().getServiceLinks().then(setLinks), []);
  return links;
}
