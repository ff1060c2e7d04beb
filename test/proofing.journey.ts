import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { newProject } from '../src/lib/projectFile/projectData';
import { writeProject } from './files';
import { startProgram } from './harness';
import { openKeyring } from './services/keyring';
import { startProofingService } from './services/proofingService';
import { startUserPool } from './services/userPool';
import { settled } from './settled';

/** Two spreads of 6 × 3 inches, each with a photo that fills its left page. */
function createBook(folder: string): string {
  const bookSize = {
    id: 'custom-3x3',
    title: '3 × 3',
    ratio: '1:1',
    dimensions: '3" × 3"',
    widthPt: 216,
    heightPt: 216,
    bleed: '0.125',
    safetyMargin: '0.5',
    dpi: 300,
    vendor: '',
  };
  const images = [
    ['coffee', 600, 400],
    ['chelsea', 451, 300],
  ].map(([id, naturalWidth, naturalHeight]) => {
    const originalPath = join(folder, `${id}.jpg`);
    copyFileSync(resolve(`test/photos/${id}.jpg`), originalPath);
    return { id: String(id), name: `${id}.jpg`, originalPath, naturalWidth: Number(naturalWidth), naturalHeight: Number(naturalHeight) };
  });
  const spreads = images.map(({ id }, index) => ({
    id: `spread-${index}`,
    templateId: '__blank__',
    layout: [{ id: 'a', x: 0, y: 0, width: 0.5, height: 1 }],
    images: [{ placeholderId: 'a', imageId: id }],
  }));
  return writeProject(join(folder, 'Album.ks'), { ...newProject(bookSize), images, spreads });
}

test(
  'a client comments on the book and approves its second version; the photographer stays signed in, and a crash sends nothing twice',
  { timeout: 240_000 },
  async () => {
    const folder = mkdtempSync(join(tmpdir(), 'kestrolia-proofing-'));
    const [service, pool, keyring] = await Promise.all([
      startProofingService(),
      startUserPool({ 'mara@studio.example': { sub: 'mara', password: 'Secret123!' } }),
      openKeyring(),
    ]);
    onTestFinished(async () => {
      await Promise.all([service, pool, keyring].map(({ close }) => close()));
      rmSync(folder, { recursive: true, force: true, maxRetries: 5, retryDelay: 100 }); // the program makes previews there
    });
    const services = JSON.stringify({ ...pool.settings, ...service.settings, website: 'https://kestrolia.test', supportEmail: 'help@kestrolia.test' });
    const app = await startProgram({ file: createBook(folder), env: { ...keyring.env, KESTROLIA_SERVICES: services } });
    const button = (name: string) => app.page.getByRole('button', { name, exact: true });

    async function signIn(): Promise<void> {
      const dialog = app.page.getByRole('dialog', { name: 'Sign In' });
      await dialog.getByLabel('Email').fill('mara@studio.example');
      await dialog.getByLabel('Password', { exact: true }).fill('Secret123!');
      await dialog.getByRole('checkbox').click();
      await dialog.getByRole('button', { name: 'Sign In' }).click();
      await dialog.waitFor({ state: 'detached' });
    }

    async function openFromStart(): Promise<void> {
      await app.page.getByText('Client Proofs').click();
      await app.page.getByText('Emma & Lucas').click();
    }

    await button('Proof').click();
    await signIn();
    await button('Proof').click();
    await app.page.getByLabel('Client Name').fill('Emma & Lucas 💕');
    await app.page.getByRole('tab', { name: 'Preview' }).click();
    expect(await app.page.getByRole('region', { name: 'Email Preview' }).innerText()).toContain('Hi Emma & Lucas,'); // as the service takes the name
    await app.page.getByLabel('Client Email *').fill('emma@x.org');
    service.failNext.set('POST /proofs/create', { status: 401 });
    await button('Create Proof').click();
    await button('Sign In').click();
    await signIn(); // over the form, which stays
    await button('Retry').click();
    await app.page.getByText('Proof created!').waitFor();
    const [proof] = service.proofs;
    expect(app.openedOutside().at(-1)).toContain(`/proof/${proof!.id}`);
    expect(service.mails).toMatchObject([{ to: 'emma@x.org', body: expect.stringContaining('<p>Hi {CLIENT_NAME},</p>') as string }]);
    expect([...service.pages.keys()].map(path => path.split('/')[1])).toEqual(['spread-001-L.jpg', 'spread-001-R.jpg', 'spread-002-L.jpg', 'spread-002-R.jpg']);
    const [first] = service.pages.values();
    expect(await sharp(first).metadata()).toMatchObject({ width: 431, height: 412, density: 150 }); // at 150 dpi, without the bleed
    expect((await sharp(first).stats()).channels[2]!.mean).toBeLessThan(100); // the coffee is there, not white paper

    service.comment(proof!.id, 2, 'Could the cat be larger?');
    await app.restart();
    await openFromStart();
    await button('Next unresolved').click();
    await app.page.getByText('Could the cat be larger?').waitFor();
    await app.page.getByPlaceholder('Write a comment...').fill('It fills the page now.');
    await app.page.keyboard.press('Enter');
    await button('Resolve').click();
    await app.page.getByText('No unresolved comments').waitFor();
    await expect
      .poll(() => service.comments.map(({ author_role, is_resolved }) => `${author_role} ${is_resolved}`))
      .toEqual(['client resolved', 'photographer pending']);

    await button('Proof').click();
    await button('Upload Revision').click();
    await app.page.getByText('Revision uploaded! Version 2').waitFor();
    expect([service.proofs.length, service.mails.length]).toEqual([1, 2]);
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });
    proof!.approval_status = 'approved';
    await button('View & manage your client proofs').click();
    await app.page.getByRole('dialog').getByText('Approved').waitFor();
    await expect.poll(() => app.page.locator('[data-proof-status="green"]').count()).toBe(1);

    await app.page.keyboard.press('Escape');
    service.failNext.set(`PUT /proofs/${proof!.id}/revise`, 'lost'); // the client has it, and nobody here knows
    await button('Proof').click();
    await button('Upload Revision').click();
    await app.page.getByText('Connection problem').waitFor();
    await app.crash();
    await openFromStart();
    await app.page.getByText('The proof for Emma & Lucas has arrived.').waitFor();
    expect([service.proofs.length, service.mails.length]).toEqual([1, 3]);

    await button('View & manage your client proofs').click();
    await button('Sign Out').click();
    await button('Sign In').click();
    await button('Forgot your password?').click();
    await app.page.getByLabel('Email').fill('mara@studio.example');
    await button('Already have a code?').click();
    const [link] = await settled(async () => [await app.page.getByRole('link', { name: 'help@kestrolia.test' }).boundingBox()]);
    await app.page.evaluate(() => void (location.href = 'mailto:help@kestrolia.test?attach=/etc/hosts')); // as no page of ours would
    await app.page.mouse.click(link!.x + 9, link!.y + 9); // Playwright would wait for another page
    await expect.poll(() => app.openedOutside().filter(address => address.startsWith('mailto:'))).toEqual(['mailto:help@kestrolia.test']);
    writeFileSync(join(app.home, 'bin', 'xdg-open'), '#!/bin/sh\nexit 3'); // there is no mail program
    await app.page.mouse.click(link!.x + 9, link!.y + 9);
    await expect.poll(() => app.page.evaluate(() => document.body.innerText)).toContain('You can write to help@kestrolia.test');
  },
);
