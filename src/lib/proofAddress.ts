/** Whether an address that the proofing service gave leads to its own site, and may be shown in the browser. */
export function isProofAddress(address: unknown, siteDomain: string): address is string {
  if (typeof address !== 'string' || !siteDomain || !URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  return protocol === 'https:' && hostname.endsWith(`.${siteDomain}`);
}
