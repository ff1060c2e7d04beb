/*
 * Tests how release notes are split into items, which messages are accepted, and how seen messages
 * are remembered. The storage is a map that is emptied before each test, so the tests do not
 * depend on their order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { releaseNoteItems } from './releaseNotes';
import { acceptMessage, markMessageSeen } from './seenNews';

const stored = new Map<string, string>();
// A key that was not set gives null, as in a browser. The stub can come after the imports because
// seenNews reads the storage only inside its functions.
vi.stubGlobal('localStorage', { getItem: (key: string) => stored.get(key) ?? null, setItem: (key: string, text: string) => void stored.set(key, text) });
beforeEach(() => stored.clear());

test('release notes become a list, however they are written', () => {
  expect(releaseNoteItems('• Faster export | New covers\r\n- Kinder messages\n\n|')).toEqual(['Faster export', 'New covers', 'Kinder messages']);
});

const message = { id: 'spring', title: 'Spring', body: 'Hello', audience: 'all' };
/**
 * A fixed time: the expiry dates used below lie one day before it and one day after it.
 */
const signedIn = { isSignedIn: true, now: Date.parse('2027-03-01') };

test.each([
  { name: 'is shown', sent: message, isAccepted: true },
  { name: 'with an empty title is not', sent: { ...message, title: '' }, isAccepted: false },
  { name: 'that has expired is not', sent: { ...message, expires: '2027-02-28' }, isAccepted: false },
  { name: 'that expires some day is not', sent: { ...message, expires: 'some day' }, isAccepted: false },
  { name: 'that is still good is', sent: { ...message, expires: '2027-03-02' }, isAccepted: true },
  { name: 'for others is not', sent: { ...message, audience: 'signed-out' }, isAccepted: false },
  { name: 'that is a text is not', sent: 'Hello', isAccepted: false },
])('a message $name', ({ sent, isAccepted }) => {
  expect(acceptMessage(sent, signedIn) !== undefined).toBe(isAccepted);
});

test('a message comes once; the last 20 are remembered, over whatever was stored', () => {
  // This is valid JSON but no list, so it counts as nothing seen.
  stored.set('kestrolia-promo-seen-ids', '{"no": "list"}');
  // Marks 21 ids, one more than are kept, which pushes out m0. Marking m5 again moves it to the
  // end without doubling it, so there are still 20, from m1 to m5.
  for (let number = 0; number <= 20; number++) markMessageSeen({ ...message, id: `m${number}` });
  markMessageSeen({ ...message, id: 'm5' });
  const seen = JSON.parse(stored.get('kestrolia-promo-seen-ids')!) as string[];
  expect([seen.length, seen[0], seen.at(-1), seen.filter(id => id === 'm5').length]).toEqual([20, 'm1', 'm5', 1]);
  expect(acceptMessage({ ...message, id: 'm5' }, signedIn)).toBeUndefined();
  expect(acceptMessage({ ...message, id: 'm0' }, signedIn)).toBeDefined();
});
