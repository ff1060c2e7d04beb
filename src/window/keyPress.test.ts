import { expect, test } from 'vitest';
import { isPressed } from './keyPress';

const noKeys = { code: '', ctrlKey: false, metaKey: false, altKey: false, shiftKey: false, getModifierState: () => false };
const altGraph = { getModifierState: (name: string) => name === 'AltGraph' };

test.each([
  { name: 'a German Mac types "[" with Option', press: { key: '[', altKey: true }, keys: '[', isMac: true, expected: true },
  {
    name: 'others type it with AltGr, which may come as Ctrl and Alt',
    press: { key: '[', ctrlKey: true, altKey: true, ...altGraph },
    keys: '[',
    expected: true,
  },
  { name: 'Alt alone makes it another key', press: { key: '[', altKey: true }, keys: '[', expected: false },
  {
    name: 'Option may belong to the combination',
    press: { key: 'ˆ', code: 'KeyI', altKey: true, metaKey: true },
    keys: 'Alt+CmdOrCtrl+I',
    isMac: true,
    expected: true,
  },
  { name: 'a sign may need Shift', press: { key: '/', shiftKey: true, ctrlKey: true }, keys: 'CmdOrCtrl+/', expected: true },
  { name: 'a letter with Shift is another key', press: { key: 'T', shiftKey: true }, keys: 'T', expected: false },
  { name: 'Caps Lock makes no difference to a capital', press: { key: 'T' }, keys: 'T', expected: true },
  { name: 'a small letter means no other', press: { key: 'G' }, keys: 'g', expected: false },
  { name: 'a Cyrillic keyboard has its letters in the same places', press: { key: 'я', code: 'KeyZ', ctrlKey: true }, keys: 'CmdOrCtrl+Z', expected: true },
  { name: 'so it has those that small letters stand for', press: { key: 'у', code: 'KeyE' }, keys: 'e', expected: true },
  { name: 'the blank is no sign', press: { key: ' ', code: 'Space' }, keys: 'Sign', expected: false },
  { name: 'what AltGr types is one', press: { key: '€', altKey: true, ctrlKey: true, ...altGraph }, keys: 'Sign', expected: true },
])('$name', ({ press, keys, isMac = false, expected }) => {
  expect(isPressed({ ...noKeys, ...press }, keys, isMac)).toBe(expected);
});
