/**
 * The account, client proofs and the search for updates need services of the maker's. The build takes their addresses from KESTROLIA_SERVICES, JSON with
 * these keys; a development build reads it when it starts. Without them nothing is called, and nothing of it is shown.
 */
export interface Services {
  /** Of the identity service; its first part names the region. */
  userPoolId?: string;
  clientId?: string;
  /** Where the pool answers, if not at its region's usual address. */
  userPoolEndpoint?: string;
  /** "https://<host>/wp-json/kestrolia/v1" */
  proofingApi?: string;
  /** Clients see their proofs on subdomains of it. */
  proofingSiteDomain?: string;
  proofingDashboardUrl?: string;
  /** Proof pages and studios' logos lie in buckets, which are subdomains of it. */
  objectStorageDomain?: string;
  /** Where the storage answers, if not at the usual port. */
  objectStoragePort?: number;
  /** "https://<host>/wp-json/kestrolia/v1": asked for newer versions of the program. */
  updatesApi?: string;
  /** The maker's. Updates are downloaded there; its pages "help", "terms" and "privacy" are linked. */
  website?: string;
  /** Pages outside, each linked only if it is given: what every version brought, where users meet, and films that show how. */
  changelog?: string;
  community?: string;
  videoTutorials?: string;
  supportEmail?: string;
  /** For services on this machine: the file of the certificate by which to know them. Their names need no look-up then. */
  localCertificate?: string;
}

const given = import.meta.env.MODE === 'development' ? process.env.KESTROLIA_SERVICES : import.meta.env.KESTROLIA_SERVICES;
const services = JSON.parse(given || '{}') as Services;
const { userPoolId = '', clientId = '', proofingApi = '', proofingDashboardUrl = '', objectStoragePort, ...rest } = services;

/**
 * Settings of the build: whoever builds the program for its users puts the real addresses here.
 * Those on `.example` are placeholders, and a service without an address is never called.
 */
export const config = {
  maker: 'Kestrolia',
  cognito: {
    userPoolId,
    clientId,
    endpoint: rest.userPoolEndpoint,
  },
  /** The system's keeper of secrets knows the program by this name. */
  auth: {
    keychainService: 'example.kestrolia.designer',
    keychainAccount: 'auth-tokens',
  },
  api: {
    baseUrl: rest.updatesApi ?? '',
    versionEndpoint: '/version',
  },
  updates: {
    checkIntervalHours: 24,
  },
  proofing: {
    enabled: Boolean(userPoolId && clientId && proofingApi),
    apiBaseUrl: proofingApi,
    siteDomain: rest.proofingSiteDomain ?? '',
    dashboardUrl: proofingDashboardUrl,
    localCertificate: rest.localCertificate,
  },
  links: {
    website: rest.website,
    changelog: rest.changelog,
    community: rest.community,
    proofingSite: proofingDashboardUrl,
    videoTutorials: rest.videoTutorials,
    supportEmail: rest.supportEmail,
  },
  /** Pages may send links on subdomains of this domain to the system browser. */
  popupLinkDomain: 'kestrolia.example',
  /** Where the proofing service keeps photographers' logos: pages may show pictures from its subdomains. */
  objectStorage: { domain: rest.objectStorageDomain ?? 'storage.kestrolia.example', port: objectStoragePort },
  /**
   * SHA-256 of the code that opens the developer tools, in lower-case hexadecimal digits. The build takes the code from
   * KESTROLIA_UNLOCK_CODE; without one the lock stays closed.
   */
  devToolsUnlockDigest: import.meta.env.KESTROLIA_UNLOCK_DIGEST ?? '',
} as const;

/** Nothing for a placeholder: what it leads to isn't offered. */
export function realAddress(address: string | undefined): string | undefined {
  return address && !/\.example\b/.test(address) ? address : undefined;
}

/** Pages of the maker's website. */
export const helpCentre = (website: string): string => `${website}/help`;
export const termsPage = (website: string): string => `${website}/terms`;
export const privacyPage = (website: string): string => `${website}/privacy`;
