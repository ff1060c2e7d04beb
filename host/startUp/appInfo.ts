import { config, helpCentre, realAddress } from '../config';
import type { Host } from '../context';

export function registerAppInfo({ app, bridge, platform }: Host): void {
  const { links, maker } = config;
  const [website, changelog, community] = [links.website, links.changelog, links.community].map(realAddress);
  const download = website && `${website}/install/${platform === 'darwin' ? 'mac' : 'windows'}`;
  const pages = {
    ...(website && { help: helpCentre(website) }),
    ...(download && { download }),
    ...(changelog && { changelog }),
    ...(community && { community }),
  };
  bridge.handle('app:getInfo', () => ({ ...app, platform, maker, hasUpdates: config.api.baseUrl !== '', links: pages }));
  bridge.handle('app:getProofingFeatureEnabled', () => config.proofing.enabled);
  bridge.handle('app:getServiceLinks', () => {
    const { terms, privacy, supportEmail } = links;
    return { proofingSiteDomain: config.proofing.siteDomain, proofingDashboardUrl: config.proofing.dashboardUrl, terms, privacy, supportEmail };
  });
}
