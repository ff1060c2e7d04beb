import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findBrowser, findPrograms } from './browser.mjs';
import { stop } from './packages.mjs';
import { inTurn } from './turns.mjs';

/** Finds the browser that shows the program's windows; on Debian it is installed when that is allowed. */
export async function ensureBrowser() {
  if (findBrowser()) return;
  const aptPackage = isUbuntu() ? 'chromium-browser' : 'chromium';
  if ((await installWithApt(aptPackage)) && findBrowser()) return;
  const how = existsSync('/etc/debian_version') ? `, for instance with "sudo apt install ${aptPackage}"` : '';
  stop(`Kestrolia Designer shows its windows with Chromium, Chrome or Edge. Please install one of them${how}.`);
}

function isUbuntu() {
  return existsSync('/etc/os-release') && /^ID="?ubuntu"?$/m.test(readFileSync('/etc/os-release', 'utf8'));
}

/** False where there is no apt, or this user may not install anything. */
export async function installWithApt(...packages) {
  if (!existsSync('/etc/debian_version') || process.getuid?.() !== 0) return false;
  const apt = (...args) =>
    spawnSync('apt-get', args, { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } }).status === 0;
  return inTurn(() => {
    console.log(`Installing ${packages.join(', ')} …`);
    return apt('update', '-q') && apt('install', '-qy', '--no-install-recommends', ...packages);
  });
}

export function isInstalled(program) {
  return findPrograms([program]).length > 0;
}

export function hasDisplay(env = process.env) {
  return process.platform !== 'linux' || Boolean(env.DISPLAY || env.WAYLAND_DISPLAY);
}
