import { useEffect, useState } from 'react';
import { hostBridge } from '../window/hostBridge';

/** Whether this build offers client proofs. */
export function useProofingEnabled(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    hostBridge()
      .getProofingFeatureEnabled()
      .then(setIsEnabled, (cause: unknown) => console.warn('Failed to ask for the proofing feature:', cause));
  }, []);
  return isEnabled;
}
