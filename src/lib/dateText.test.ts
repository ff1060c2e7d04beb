import { afterEach, expect, test } from 'vitest';
import { dateText } from './dateText';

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
