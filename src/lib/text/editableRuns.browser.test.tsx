import { expect, test } from 'vitest';
import type { TextRun } from '../../types/text';
import { readRunsFromEditable, runEditorCss, writeRunsToEditable } from './editableRuns';
import { finishPresets } from './printFinishes';
import { normalizeTextOverlay } from './textOverlays';

const foil = finishPresets.find(({ id }) => id === 'foil-gold')!.make();
const runs: TextRun[] = [
  { text: 'Anna ' },
  { text: '& ', effect: foil, fontSize: 6.5, fontFamily: 'Great Vibes' },
  { text: 'Ben\n', bold: true, underline: false, color: '#aa0000' },
  { text: 'June', effect: null },
];
const overlay = normalizeTextOverlay({ style: { fontSize: 4, effect: finishPresets[2]!.make() } });

test('runs that are written into an element are read from it again', () => {
  const element = document.createElement('div');
  writeRunsToEditable(element, '', runs, run => runEditorCss(overlay, run, 500));
  expect(readRunsFromEditable(element)).toEqual({ content: 'Anna & Ben\nJune', runs });
  expect(element.querySelectorAll('span')[1]!.style).toMatchObject({ fontFamily: '"Great Vibes"', fontSize: '32.5px', color: 'transparent' });
  writeRunsToEditable(element, 'plain', undefined, () => ({}));
  expect(element.innerHTML).toBe('plain');
});

test('what the browser made of them while one typed is understood', () => {
  const element = document.createElement('div');
  element.innerHTML = '<span data-run="true" data-bold="true" data-size="0">a<span style="x">b</span></span><span data-run="true" data-bold="true" data-effect="{no">c&nbsp;</span><br><i>d</i>';
  expect(readRunsFromEditable(element)).toEqual({ content: 'abc \nd', runs: [{ text: 'abc ', bold: true }, { text: '\nd' }] });
});
