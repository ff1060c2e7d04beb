import type { Metadata } from 'sharp';
import type { UnknownRecord } from '../../src/lib/records';

const unnamed = 'ICC Profile (Unknown)';
const wellKnownNames = [
  'sRGB',
  'Adobe RGB',
  'ProPhoto',
  'Display P3',
  'CMYK',
  'Coated',
  'Uncoated',
  'Newspaper',
  'Web Coated',
  'Apple',
  'Canon',
  'Nikon',
  'Sony',
  'Epson',
  'HP',
];

/** What to call a photo's colours: `icc` are the tags of its profile, `tags` those of profile, EXIF and XMP together. */
export function colourProfileName(tags: UnknownRecord, icc: UnknownRecord, { icc: profile, space }: Pick<Metadata, 'icc' | 'space'>): string {
  const named = [tags.ICCProfileName, tags.ProfileName, tags.ProfileDescription, icc.ProfileDescription, icc.Description, tags.DeviceModelDesc];
  const name =
    named.find(Boolean) ||
    (tags.DeviceMfgDesc && `${tags.DeviceMfgDesc} Profile`) ||
    (tags.ProfileID && nameFromId(String(tags.ProfileID))) ||
    (tags.Model && nameFromModel(String(tags.Model))) ||
    (tags.ProfileClass && `${String(tags.ProfileClass).replace(/\s*[Cc]lass$/, '')} ICC Profile`) ||
    (profile && (tryReadICCProfileHeader(profile)?.profileName ?? nameFromSize(profile.length))) ||
    space ||
    'sRGB (default)';
  return name === unnamed ? nameFromOtherTags(tags) : String(name);
}

/** Looks for a well-known name in the bytes of a profile and answers it with the text around it. Null: not a profile. */
export function tryReadICCProfileHeader(profile: Buffer | undefined): { profileName: string; match: string } | { profileName: string; size: number } | null {
  if (!profile || profile.length < 128 || profile.toString('latin1', 36, 40) !== 'acsp') return null;
  const text = profile.toString('ascii');
  const match = wellKnownNames.find(known => text.includes(known));
  if (match === undefined) return { profileName: `ICC Profile (${kilobytes(profile.length)})`, size: profile.length };
  const at = text.indexOf(match);
  const around = text.slice(Math.max(0, at - 15), at + match.length + 15);
  return { profileName: around.replace(/[^ -~]/g, '').trim(), match };
}

function nameFromId(id: string): string {
  const text = id.toLowerCase();
  if (text.includes('adobe')) return 'Adobe RGB';
  if (/pro ?photo/.test(text)) return 'ProPhoto RGB';
  return text.includes('srgb') ? 'sRGB' : `Profile ID: ${id}`;
}

function nameFromModel(model: string): string {
  const maker = ['Canon', 'Nikon', 'Sony'].find(name => model.toLowerCase().includes(name.toLowerCase()));
  return `${maker ? `${maker} ` : ''}${model} Default`;
}

function nameFromSize(bytes: number): string {
  if (bytes === 0) return unnamed;
  const size = bytes > 500_000 ? 'Large ' : bytes > 100_000 ? 'Medium ' : '';
  return `${size}ICC Profile (${kilobytes(bytes)})`;
}

function nameFromOtherTags({ ColorSpace: space, ProfileCopyright: copyright }: UnknownRecord): string {
  if (Number(space) === 1) return 'sRGB';
  if (Number(space) === 2) return 'Adobe RGB';
  if (typeof space === 'string' && space !== '') return space;
  return copyright ? `Profile by ${String(copyright)}` : unnamed;
}

function kilobytes(bytes: number): string {
  return `${Math.round(bytes / 1024)}KB`;
}
