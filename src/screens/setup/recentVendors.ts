import { vendorCatalog } from '../../lib/bookSizes/vendorCatalog';

const storageKey = 'kestrolia-recent-vendors';
const maxVendors = 3;

/** The print labs used last, newest first. Labs that the catalogue no longer offers are left out. */
export function recentVendors(storage: Storage = localStorage): string[] {
  try {
    const stored: unknown = JSON.parse(storage.getItem(storageKey) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isPrintVendor).slice(0, maxVendors) : [];
  } catch {
    return []; // not readable: as good as none
  }
}

export function rememberRecentVendor(name: string, storage: Storage = localStorage): void {
  if (!isPrintVendor(name)) return;
  const others = recentVendors(storage).filter(vendor => vendor !== name);
  storage.setItem(storageKey, JSON.stringify([name, ...others].slice(0, maxVendors)));
}

function isPrintVendor(name: unknown): name is string {
  const vendor = typeof name === 'string' && vendorCatalog.get(name);
  return Boolean(vendor && !vendor.isDigital && !vendor.discontinued);
}
