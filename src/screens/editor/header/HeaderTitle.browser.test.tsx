import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openEditor } from '../../../../test/editor';

test('a click anywhere on the title shows the other name', async () => {
  await openEditor();
  const title = page.getByRole('heading', { level: 1 });
  await expect.element(title).toHaveTextContent(/^Custom .* • Spread 1 of 4$/);
  await title.click({ force: true }); // what takes the click lies over it
  await expect.element(title).toHaveTextContent('Emma • Spread 1 of 4');
});
