import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { TemplateGenerator, type TemplateGeneratorProps } from './TemplateGenerator';

test('fewer photos than the left page had are shared out anew; a page that is kept stays as it is', async () => {
  const onGenerate = vi.fn<TemplateGeneratorProps['onGenerate']>();
  const kept = { id: 'img7', x: 0.6, y: 0.1, width: 0.2, height: 0.3 };
  const screen = await render(<TemplateGenerator onGenerate={onGenerate} currentTemplate={{ images: [kept] }} />);
  const button = screen.getByRole('button', { name: /Generate|Select/ });
  async function slide(name: string, keys: string): Promise<void> {
    (screen.getByRole('slider', { name }).element() as HTMLElement).focus();
    await userEvent.keyboard(keys);
  }

  await slide('Images on the left page', '{End}');
  await slide('Total Images', '{Home}{ArrowRight}{ArrowRight}');
  await expect.element(screen.getByText('Right: 3')).toBeVisible();

  await button.click();
  expect(onGenerate.mock.lastCall?.slice(1)).toEqual([false, false]);
  await slide('Images on the left page', '{End}');
  await screen.getByText('Generate Right Page').click();
  await expect.element(button).toHaveTextContent('Generate Left Page Only');
  await button.click();
  const first = onGenerate.mock.lastCall!;
  expect([first[0].images.length, first[0].images[3], first[1], first[2]]).toEqual([4, { ...kept, id: 'img4' }, false, true]);
  await button.click();
  expect(onGenerate.mock.lastCall![0].images).not.toEqual(first[0].images);

  await screen.getByText('Generate Left Page', { exact: true }).click();
  await expect.element(button).toHaveTextContent('Select at least one page');
  await expect.element(button).toBeDisabled();
});
