import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { finishPresets } from '../lib/text/printFinishes';
import { normalizeTextOverlay } from '../lib/text/textOverlays';
import { PaintedCanvas } from './cover/PaintedCanvas';
import { sheetStyle } from './pageStyles';
import { TextPicture } from './TextPicture';

const sheet = { widthPt: 300, heightPt: 100 };
const embossed = normalizeTextOverlay({ content: 'Emma', style: { fontSize: 40, effect: finishPresets[0]!.make() } });
const red = () => (context: { fillStyle: unknown; fillRect(x: number, y: number, width: number, height: number): void }) => {
  context.fillStyle = '#f00';
  context.fillRect(0, 0, 300, 100);
};

test.each([
  { name: 'a cover', picture: <PaintedCanvas prepare={red} /> },
  { name: 'a text with a print finish', picture: <TextPicture text={embossed} {...sheet} /> },
])('$name is painted again when the graphics card has lost its pixels', async ({ picture }) => {
  const { container } = await render(
    <div className="relative" style={{ width: 300, height: 100 }}>
      <div className="absolute inset-0" style={sheetStyle(sheet)}>
        {picture}
      </div>
    </div>,
  );
  await expect.poll(() => container.querySelector<HTMLCanvasElement>('canvas[data-painted]')).not.toBeNull();
  const canvas = container.querySelector('canvas')!;
  const context = canvas.getContext('2d')!;
  const isEmpty = (): boolean => context.getImageData(0, 0, canvas.width, canvas.height).data.every(value => value === 0);
  expect(isEmpty()).toBe(false);
  context.reset();
  expect(isEmpty()).toBe(true);
  canvas.dispatchEvent(new Event('contextrestored'));
  expect(isEmpty()).toBe(false);
});
