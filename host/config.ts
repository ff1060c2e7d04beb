/**
 * Settings of the build: whoever builds the program for its users puts the real addresses here.
 * Those on `.example` are placeholders, and a service without an address is never called.
 */
export const config = {
  cognito: {
    region: '',
    userPoolId: '',
    clientId: '',
  },
  api: {
    baseUrl: '',
    versionEndpoint: '/version',
  },
  updates: {
    checkIntervalHours: 24,
  },
  proofing: {
    enabled: true,
    apiBaseUrl: 'https://proofing.kestrolia.example/wp-json/kestrolia/v1',
  },
  links: {
    website: 'https://www.kestrolia.example',
    community: 'https://community.kestrolia.example',
    proofingSite: 'https://proofing.kestrolia.example',
    videoTutorials: 'https://videos.kestrolia.example',
    supportEmail: 'support@kestrolia.example',
  },
  /** Pages may send links on subdomains of this domain to the system browser. */
  popupLinkDomain: 'kestrolia.example',
  /** Where the proofing service keeps photographers' logos: pages may show pictures from its subdomains. */
  objectStorageDomain: 'storage.kestrolia.example',
  /**
   * SHA-256 of the code that opens the developer tools, in lower-case hexadecimal digits. The build takes the code from
   * KESTROLIA_UNLOCK_CODE; without one the lock stays closed.
   */
  devToolsUnlockDigest: import.meta.env.KESTROLIA_UNLOCK_DIGEST ?? '',
} as const;
