import { expect, test } from 'vitest';
import type { LengthUnit } from '../../types/book';
import { acceptLength, emptyCustomSize, inUnit, readCustomSize, type CustomSizeFields } from './customSize';

const read = (fields: Partial<CustomSizeFields>, unit: LengthUnit = 'in') => readCustomSize({ ...emptyCustomSize, ...fields }, unit);

test('a size typed in inches becomes the record that project files keep', () => {
  expect(read({ width: '12', height: '8', bleed: '0.125' })).toEqual({
    state: 'valid',
    size: {
      id: 'custom-12x8b0.125s0.6d300',
      title: 'Custom 12″ × 8″ (Bleed: 0.125″, Safety: 0.6″, DPI: 300)',
      ratio: '3:2',
      dimensions: '12" × 8"',
      widthPt: 864,
      heightPt: 576,
      bleed: '0.125',
      safetyMargin: '0.6',
      dpi: 300,
      vendor: '',
      sizeEntry: { units: 'in', width: 12, height: 8 },
    },
  });
});

test('a size typed in centimetres is kept in inches', () => {
  expect(read({ width: '29.7', height: '21', bleed: '0.3', safetyMargin: '1' }, 'cm')).toMatchObject({
    size: { title: 'Custom 29.7 × 21 cm (Bleed: 0.3 cm, Safety: 1 cm, DPI: 300)', ratio: '99:70', dimensions: '11.692913" × 8.267717"', bleed: '0.11811' },
  });
});

test.each<[string, Partial<CustomSizeFields>, LengthUnit, error?: string, ...wrong: (keyof CustomSizeFields)[]]>([
  ['36 inches', { width: '36', height: '10' }, 'in'],
  ['36 inches in millimetres', { width: '914.4', height: '300' }, 'mm'],
  ['more than 36 inches', { width: '36.01', height: '10' }, 'in', 'Maximum dimension is 36″', 'width'],
  ['a wide bleed', { width: '12', height: '8', bleed: '6.4' }, 'mm', 'Bleed cannot exceed 6.35 mm.', 'bleed'],
  ['a wide bleed on a small page', { width: '3', height: '3', bleed: '2' }, 'in', 'Bleed cannot exceed 0.25″.', 'bleed'],
  ['the usual margin on a page of one inch', { width: '1', height: '1' }, 'in', 'Safety margin cannot exceed half of the smallest dimension.', 'safetyMargin'],
  ['too coarse', { width: '12', height: '8', dpi: '71' }, 'in', 'DPI must be between 72 and 600.', 'dpi'],
  ['no resolution', { width: '12', height: '8', dpi: '' }, 'in'],
  ['no width at all', { width: '0', height: '8' }, 'in', 'Invalid dimensions for preview.', 'width'],
  ['a width that is stored as 0', { width: '0.0000004', height: '8', safetyMargin: '0' }, 'in', 'Invalid dimensions for preview.', 'width'],
])('%s', (_name, fields, unit, error, ...wrong) => {
  expect(read(fields, unit)).toMatchObject(error ? { state: 'invalid', error, fields: wrong } : { state: 'valid' });
});

test('lengths follow the unit, and what was typed in another one is the same page', () => {
  const inches = { ...emptyCustomSize, width: '12', height: '8.5', unit: 'in' } as const;
  const millimetres = inUnit(inches, 'mm');
  expect(millimetres).toMatchObject({ width: '304.8', height: '215.9', bleed: '', dpi: '300' });
  expect(inUnit(millimetres, 'in')).toEqual(inches);
  expect(read(inches, 'mm')).toMatchObject({ size: { dimensions: '12" × 8.5"', sizeEntry: { units: 'mm', width: 304.8, height: 215.9 } } });
});

test.each([
  ['12.5', '12.5'],
  ['.5', '.5'],
  ['.', '0.'],
  ['29,7', '29.7'],
  ['012', undefined],
  ['1e3', undefined],
  ['-1', undefined],
])('typing %s leaves %s', (typed, shown) => expect(acceptLength(typed)).toBe(shown));
