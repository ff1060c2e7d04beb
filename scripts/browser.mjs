import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'microsoft-edge-stable', 'microsoft-edge'];

/** Where installers put browsers on systems that don't have them on the PATH. */
function usualPlaces(platform, env) {
  if (platform === 'darwin') {
    return ['Google Chrome', 'Chromium', 'Microsoft Edge'].flatMap(name =>
      ['', env.HOME ?? ''].map(folder => `${folder}/Applications/${name}.app/Contents/MacOS/${name}`),
    );
  }
  if (platform !== 'win32') return [];
  const roots = [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].filter(Boolean);
  return ['Google\\Chrome\\Application\\chrome.exe', 'Chromium\\Application\\chrome.exe', 'Microsoft\\Edge\\Application\\msedge.exe'].flatMap(path =>
    roots.map(root => `${root}\\${path}`),
  );
}

/** The browser that shows the program's windows: the one in `KESTROLIA_BROWSER`, else one that is installed. */
export function findBrowser(env = process.env, platform = process.platform) {
  return env.KESTROLIA_BROWSER || findProgram(names, env) || usualPlaces(platform, env).find(isProgram);
}

/** The first of these programs that is on the PATH. */
export function findProgram(programs, env = process.env) {
  const folders = (env.PATH ?? '').split(delimiter);
  return programs.flatMap(name => folders.map(folder => join(folder, name))).find(isProgram);
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false; // not here
  }
}
