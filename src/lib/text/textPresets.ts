import type { TextOverlay } from '../../types/text';
import { timeId } from '../timeId';
import { defaultLineHeight } from './textOverlays';

/** More characters than this are cut off when an edit ends. */
export const textCharacterLimit = 2000;

/** The kinds of text that can be added to a spread. */
export const textPresets = {
  heading: { label: 'Heading', fontFamily: 'Playfair Display', fontSize: 7, bold: false, sample: 'Add a heading' },
  subheading: { label: 'Subheading', fontFamily: 'Montserrat', fontSize: 4, bold: false, sample: 'Add a subheading' },
  body: { label: 'Body text', fontFamily: 'Inter', fontSize: 2.5, bold: false, sample: 'Add a little bit of body text' },
} as const;

export type TextPreset = keyof typeof textPresets;

/** Nobody has written anything yet. */
export function hasSampleText({ content }: TextOverlay): boolean {
  return Object.values(textPresets).some(({ sample }) => sample === content);
}

/** A new text in the middle of the spread, or about another place across it. `computeAutoWidthPercent` knows its width once its font has loaded. */
export function newTextOverlay(preset: TextPreset, x = 50): TextOverlay {
  const { fontFamily, fontSize, bold, sample } = textPresets[preset];
  return {
    id: `text-${timeId()}`,
    content: sample,
    style: {
      fontFamily,
      fontSize,
      color: '#1A1A1A',
      bold,
      italic: false,
      underline: false,
      textAlign: 'center',
      x,
      y: 50,
      width: 30,
      opacity: 1,
      lineHeight: defaultLineHeight,
      letterSpacing: 0,
      rotation: 0,
      autoWidth: true,
    },
  };
}
