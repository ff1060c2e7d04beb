import { config } from '../config';
import type { Host } from '../context';

export function registerAppInfo({ app, bridge, platform }: Host): void {
  bridge.handle('app:getInfo', () => ({ ...app, platform }));
  bridge.handle('app:getProofingFeatureEnabled', () => config.proofing.enabled);
}
