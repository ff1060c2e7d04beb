import { expect, test } from 'vitest';
import { formatDimensionsInUnit, formatLengthValue, formatLengthWithUnit, formatUnitNumber } from './units';

test.each([
  [formatLengthWithUnit(0.125, 'in'), '0.125″'],
  [formatLengthValue(11, 'cm'), '27.94'],
  [formatLengthValue(0.125, 'cm'), '0.3175'],
  [formatLengthValue(11, 'mm'), '279.4'],
  [formatLengthWithUnit(36, 'mm', 2), '914.4 mm'],
  [formatUnitNumber(-0.0001, 'in'), '0'],
  [formatUnitNumber(200, 'in', 0), '200'],
  [formatUnitNumber(Number.NaN, 'in'), ''],
  [formatDimensionsInUnit(12, 8, 'in'), '12″ × 8″'],
  [formatDimensionsInUnit(12, 8, 'cm'), '30.48 × 20.32 cm'],
])('%s', (text, expected) => expect(text).toBe(expected));
