import { config, helpCentre, privacyPage, realAddress, termsPage } from '../config';
import type { Host } from '../context';

export function registerAppInfo({ app, bridge, platform }: Host): void {
  const { links, maker } = config;
  const [website, changelog, community, supportEmail] = [links.website, links.changelog, links.community, links.supportEmail].map(realAddress);
  const download = website && `${website}/install/${platform === 'darwin' ? 'mac' : 'windows'}`;
  const pages = {
    ...(website && { help: helpCentre(website) }),
    ...(download && { download }),
    ...(changelog && { changelog }),
    ...(community && { community }),
  };
  bridge.handle('app:getInfo', () => ({ ...app, platform, maker, hasUpdates: config.api.baseUrl !== '', links: pages }));
  bridge.handle('app:getProofingFeatureEnabled', () => config.proofing.enabled);
  bridge.handle('app:getServiceLinks', () => ({
    proofingSiteDomain: config.proofing.siteDomain,
    proofingDashboardUrl: config.proofing.dashboardUrl,
    ...(website && { terms: termsPage(website), privacy: privacyPage(website) }),
    ...(supportEmail && { supportEmail }),
  }));
}
