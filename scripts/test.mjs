// npm test: installs what the tests need, then runs all checks and all tests. Arguments go to the test runner.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { ensurePackages, stop } from './packages.mjs';
import { ensureBrowser, installWithApt, isInstalled } from './system.mjs';

const root = join(import.meta.dirname, '..');
const report = join(root, 'out/tests.json');

ensurePackages();
await ensureBrowser();
if (process.platform === 'linux' && !isInstalled('Xvfb') && !(await installWithApt('xvfb'))) {
  stop('The tests open real windows, some on a screen of their own. For that they need Xvfb, for instance from "sudo apt install xvfb".');
}
const languages = '/usr/lib/chromium/locales'; // where Debian has them; without German, a journey sees less of what the browser offers by itself
if (existsSync(languages) && !existsSync(join(languages, 'de.pak'))) await installWithApt('chromium-l10n');
if (!isInstalled('pdftoppm') && !(await installWithApt('poppler-utils'))) {
  stop('The tests look at exported PDFs. For that they need pdftoppm, for instance from "sudo apt install poppler-utils".');
}
if (
  process.platform === 'linux' &&
  !['gnome-keyring-daemon', 'dbus-run-session', 'openssl'].every(isInstalled) &&
  !(await installWithApt('gnome-keyring', 'dbus', 'openssl'))
) {
  stop(
    'The tests sign in, over a safe connection, and stay signed in. For that they need a keyring, for instance from "sudo apt install gnome-keyring dbus openssl".',
  );
}

rmSync(report, { force: true });
const failed = [
  ['Types', 'npm', 'run', '--silent', 'typecheck'],
  ['Lint and imports', 'npm', 'run', '--silent', 'lint'],
  ['Tests', 'npx', 'vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`, ...process.argv.slice(2)],
]
  .filter(([name, ...command]) => !succeeds(name, command))
  .map(([name]) => name);

if (failed.length > 0) console.log(`\nFailed: ${failed.join(', ')}`);
const { numPassedTests, numFailedTests, numPendingTests } = readReport();
console.log(`${numPassedTests} passed, ${numFailedTests} failed, ${numPendingTests} skipped`);
process.exit(failed.length > 0 ? 1 : 0);

function succeeds(name, [program, ...args]) {
  console.log(`\n${name} …`);
  return spawnSync(program, args, { cwd: root, stdio: ['ignore', 'inherit', 'inherit'], shell: process.platform === 'win32' }).status === 0;
}

function readReport() {
  try {
    return JSON.parse(readFileSync(report, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0, numPendingTests: 0 }; // the runner itself failed, and has said why
  }
}
