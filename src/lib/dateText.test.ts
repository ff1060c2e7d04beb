import { afterEach, expect, test } from 'vitest';
import { dateText, inOwnDirection } from './dateText';

const zone = process.env['TZ'];
afterEach(() => {
  if (zone === undefined) delete process.env['TZ'];
  else process.env['TZ'] = zone;
});

test.each(['America/New_York', 'UTC', 'Asia/Tokyo'])('a day without a time is the same one in %s', timeZone => {
  process.env['TZ'] = timeZone;
  expect(dateText('2026-06-05', { day: 'numeric' })).toBe('5');
  expect(dateText('soon')).toBeUndefined();
});

test('a date that is read from the right stays whole between English words', () => {
  expect(inOwnDirection(new Date(2026, 5, 5).toLocaleDateString('ar', { dateStyle: 'medium' }))).toMatch(/^\u2067.*2026.*\u2069$/);
  expect(inOwnDirection('Jun 5, 2026')).toBe('Jun 5, 2026');
});
