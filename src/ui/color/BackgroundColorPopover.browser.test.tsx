import { useState } from 'react';
import { page } from 'vitest/browser';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { BackgroundColorPopover } from './BackgroundColorPopover';

test('a button below the note gets the press that hands in a typed colour', async () => {
  let forAll = '';
  function Panel() {
    const [color, setColor] = useState('#ffffff');
    const isOwn = color !== '#ffffff';
    return (
      <BackgroundColorPopover
        at={{ x: 20, y: 20 }}
        color={color}
        isOverridden={isOwn}
        isMixed={!isOwn}
        scopeLabel="120 selected spreads"
        onChange={setColor}
        onReset={() => setColor('#ffffff')}
        onUseForAll={() => (forAll = color)}
        onClose={() => undefined}
      />
    );
  }
  await render(<Panel />);
  await page.getByLabelText('R', { exact: true }).fill('20');
  await page.getByRole('button', { name: 'Use for all spreads' }).click();
  expect(forAll).toBe('rgba(20, 255, 255, 1)');
});
