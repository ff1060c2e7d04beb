const graphemes = new Intl.Segmenter(undefined, { granularity: 'grapheme' });

/** What a reader sees as one: a letter with its accents, an emoji with all that it is made of. */
export const lettersOf = (text: string): string[] => Array.from(graphemes.segment(text), ({ segment }) => segment);

/** For what users write, in place of the text's own `slice`, which would cut a flag, a family or an accent off in the middle. */
export const sliceLetters = (text: string, start: number, end?: number): string => lettersOf(text).slice(start, end).join('');
