import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { createFakeHost, type FakeHost } from '../../test/fakeHost';
import type { PageWindow } from '../context';
import { createMenu } from './menu';

async function menuOf(host: FakeHost): Promise<Record<string, string[]>> {
  const sections = await host.request('desktop:get-menu');
  return Object.fromEntries(
    sections.map(({ label, items }) => [label, items.map(item => (item.separator ? '-' : `${item.label}${item.enabled ? '' : ' (off)'}`))]),
  );
}

test('editor commands wait for a project, and the pages hear of it once', async () => {
  const host = createFakeHost({ isPackaged: true, platform: 'linux' });
  createMenu(host);
  const { File: file } = await menuOf(host);
  expect(file?.join()).toBe(
    'New Project (off),-,Load Project...,Save (off),Save As... (off),Duplicate for Different Size… (off),-,Import Images... (off),Export Project... (off),-,Settings… (off),-,Quit',
  );
  await host.request('desktop:run-menu-command', 'trigger-save');
  expect(host.events).toEqual([]);

  for (const view of ['setup', 'loading', 'editor'] as const) await host.request('app:view-changed', view);
  expect(host.events.map(event => event.channel)).toEqual(['desktop:menu-changed']);
  await host.request('desktop:run-menu-command', 'trigger-save');
  expect(host.events.at(-1)?.channel).toBe('trigger-save');
});

test('what this build or window can not do is not listed, and no separator is left over', async () => {
  const host = createFakeHost({ isPackaged: true, platform: 'darwin' });
  createMenu(host);
  const { Kestrolia: program, Edit: edit, Help: help } = await menuOf(host);
  expect([program, edit, help]).toEqual([
    ['Settings… (off)', '-', 'Quit'],
    ['Undo (off)', 'Redo (off)'],
    ['Keyboard Shortcuts (off)', 'Feature Tour (off)', '-', "What's New (off)", '-', 'Show Log File', '-', 'About Kestrolia (off)'],
  ]);

  const copy = (page: PageWindow): void => void host.opened.push(`copy in ${page.kind}`);
  createMenu(host, { links: { website: 'https://kestrolia.test', community: 'https://chat.kestrolia.example' }, windowCommands: { copy } });
  expect(await menuOf(host)).toMatchObject({ Edit: ['Undo (off)', 'Redo (off)', '-', 'Copy'] });
  expect((await menuOf(host)).Help).not.toContain('Join Discord Community');
  await host.request('desktop:run-menu-command', 'copy');
  await host.request('desktop:run-menu-command', 'help');
  expect(host.opened).toEqual(['copy in project', 'https://kestrolia.test/help?utm_source=app&utm_medium=help_menu']);
});

test('the developer tools of a packaged build open with the right code alone', async () => {
  const host = createFakeHost({ isPackaged: true });
  const needs = { devToolsDigest: createHash('sha256').update('open.42').digest('hex') };
  createMenu(host, needs);
  const hasDeveloperEntries = async () => (await menuOf(host)).View?.includes('Toggle Developer Tools');

  expect(await host.request('devtools:unlock', '')).toMatchObject({ error: 'Secret required' });
  expect(await host.request('devtools:unlock', 'open.41')).toMatchObject({ error: 'Invalid code' });
  expect(await host.request('devtools:setEnabled', true)).toMatchObject({ error: 'Dev tools not unlocked' });
  expect(host.opened).toEqual([]);

  for (let time = 0; time < 2; time++) expect(await host.request('devtools:unlock', 'open.42')).toEqual({ success: true });
  expect(host.opened).toEqual(['developer tools']);
  expect(await hasDeveloperEntries()).toBe(false);
  await host.request('devtools:setEnabled', true);
  expect(await hasDeveloperEntries()).toBe(true);

  createMenu(host, needs); // the next start
  expect(await host.request('devtools:setEnabled', true)).toEqual({ success: true });
  createMenu(host, { devToolsDigest: 'of another build' });
  expect(await host.request('devtools:setEnabled', true)).toMatchObject({ error: 'Dev tools not unlocked' });
});

test('without a code in the build the lock stays closed', async () => {
  const host = createFakeHost({ isPackaged: true });
  createMenu(host);
  expect(await host.request('devtools:unlock', 'anything')).toMatchObject({ success: false });
});
