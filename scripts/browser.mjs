import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'microsoft-edge'];

/** The browser that shows the program's windows: the one in `KESTROLIA_BROWSER`, else the first on the PATH. */
export function findBrowser(env = process.env) {
  if (env.KESTROLIA_BROWSER) return env.KESTROLIA_BROWSER;
  for (const name of names) {
    for (const folder of (env.PATH ?? '').split(delimiter)) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // not here: look in the next folder
      }
    }
  }
  return undefined;
}
