import { config } from '../config';
import type { Host } from '../context';

export function registerAppInfo({ app, bridge, platform }: Host): void {
  bridge.handle('app:getInfo', () => ({ ...app, platform }));
  bridge.handle('app:getProofingFeatureEnabled', () => config.proofing.enabled);
  bridge.handle('app:getServiceLinks', () => {
    const { terms, privacy, supportEmail } = config.links;
    return { proofingSiteDomain: config.proofing.siteDomain, proofingDashboardUrl: config.proofing.dashboardUrl, terms, privacy, supportEmail };
  });
}
