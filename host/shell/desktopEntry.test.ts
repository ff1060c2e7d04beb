import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { createFakeHost } from '../../test/fakeHost';
import { writeDesktopEntry } from './desktopEntry';

test.skipIf(process.platform === 'win32')(
  "the desktop finds the program's name and icon by what its windows are called, wherever the program's folder is now",
  () => {
    const home = mkdtempSync(join(tmpdir(), 'kestrolia-entry-'));
    onTestFinished(() => rmSync(home, { recursive: true }));
    const { log } = createFakeHost();
    const write = (resources: string, env = {}) => writeDesktopEntry({ folders: { home, resources }, env, browserProgram: '/usr/bin/chromium', log });
    write('/opt/earlier');
    write('/opt/100% "Books"');
    const entry = readFileSync(join(home, '.local/share/applications/chrome-kestrolia.localhost__opening-Default.desktop'), 'utf8');
    expect(entry).toContain('\nName=Kestrolia Designer\nIcon=/opt/100% "Books"/public/icon.svg\n');
    expect(entry).toContain(' "/opt/100%% \\\\"Books\\\\"/scripts/start.mjs"\n');

    const noFolder = join(home, 'file');
    writeFileSync(noFolder, '');
    expect(() => write('/opt/earlier', { XDG_DATA_HOME: noFolder })).not.toThrow();
  },
);
