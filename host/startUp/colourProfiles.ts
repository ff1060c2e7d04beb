import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ColourProfile, ColourProfiles, Log } from '../context';

/** The profiles that exported pictures carry. Without one the program starts all the same; the export says what it lacks. */
export function loadColourProfiles(resources: string, log: Log): ColourProfiles {
  const load = (name: string, fileName: string): ColourProfile => {
    const path = join(resources, 'build', fileName);
    try {
      const bytes = readFileSync(path);
      log.info(`[Main Process] Loaded ${name} ICC Profile: ${path} (${bytes.length} bytes)`);
      return { path, bytes };
    } catch (cause) {
      log.error(`[Main Process] Failed to load ${name} ICC Profile:`, cause);
      return { path, bytes: null };
    }
  };
  return { srgb: load('sRGB', 'sRGB_IEC61966-2.1.icc'), adobeRgb: load('Adobe RGB', 'AdobeRGB1998.icc') };
}
