import type { TextOverlay } from '../../types/text';
import { lettersOf } from '../letters';
import { fontCatalog, fontFaceName, type FontVariant, resolveFontVariant, standInsFor } from './fontCatalog';
import { charactersOfFace, isFaceMissing, loadFontFace } from './fontFaces';
import { resolveRunStyle } from './textRuns';

/** One face of a font, by the names that measuring and drawing know. */
export interface Face {
  fontFamily: string;
  fontVariant: FontVariant;
  cssFamily: string;
}

type Letters = Pick<TextOverlay, 'content' | 'runs' | 'style'>;

/** Stands for a letter that none of our fonts has. */
export const missingSign = '□';

export function faceOf(family: string, bold: boolean, italic: boolean): Face {
  const { definition, variant } = resolveFontVariant(family, bold, italic);
  return { fontFamily: definition.family, fontVariant: variant, cssFamily: fontFaceName(definition.family, variant) };
}

const signFace = faceOf(fontCatalog[0]!.family, false, false);

/** The letter as a face can show it: blanks and hyphens of any kind look alike. Nothing when the face lacks it. */
function shownLetter(letter: string, cssFamily: string): string | undefined {
  const characters = charactersOfFace(cssFamily);
  const plain = letter.normalize('NFC').replace(/\ufe0f/g, ''); // with that sign, browsers look for an emoji in colour
  const alike = plain
    .replace(/\p{Cf}/gu, '')
    .replace(/\p{Zs}/gu, ' ')
    .replace(/[\u2010\u2011]/g, '-');
  return [plain, alike].find(text => [...text].every(character => characters?.has(character.codePointAt(0)!)));
}

/** All fonts have these, and most texts nothing else. */
const plainText = /^[ -~]*$/;

function hasAll(text: string, cssFamily: string): boolean {
  if (plainText.test(text)) return true;
  const characters = charactersOfFace(cssFamily);
  return [...text].every(character => characters?.has(character.codePointAt(0)!) && character !== '\ufe0f');
}

/** The text as it is drawn in a face that has loaded. The browser would take what the face lacks from another font, which no PDF has. */
export function shownText(text: string, cssFamily: string): string {
  if (!charactersOfFace(cssFamily) || hasAll(text, cssFamily)) return text;
  return lettersOf(text)
    .map(letter => shownLetter(letter, cssFamily) ?? missingSign)
    .join('');
}

interface LetterFace {
  face: Face;
  /** None of our fonts has the letter. */
  isMissing: boolean;
  /** Faces that may have it and haven't loaded. */
  awaited: readonly Face[];
}

/** The face that shows a letter: its own, else that of a font that stands in for it. */
function faceForLetter(letter: string, own: Face): LetterFace {
  const { definition } = resolveFontVariant(own.fontFamily, false, false);
  const [isBold, isItalic] = [/bold/i.test(own.fontVariant), /italic/i.test(own.fontVariant)];
  const awaited: Face[] = [];
  for (const face of [own, ...standInsFor(letter, definition).map(family => faceOf(family, isBold, isItalic))]) {
    if (!charactersOfFace(face.cssFamily)) awaited.push(face);
    else if (shownLetter(letter, face.cssFamily) !== undefined) return { face, awaited, isMissing: false };
  }
  return { face: signFace, awaited, isMissing: true };
}

/** The text in pieces, each with the face that shows it. */
export function piecesByFace(text: string, own: Face): (LetterFace & { text: string })[] {
  if (!charactersOfFace(own.cssFamily)) return [{ text, face: own, awaited: [own], isMissing: false }];
  if (hasAll(text, own.cssFamily)) return [{ text, face: own, awaited: [], isMissing: false }];
  return lettersOf(text).map(letter => ({ text: letter, ...faceForLetter(letter, own) }));
}

function piecesOf({ content, runs, style }: Letters): (LetterFace & { text: string })[] {
  return (runs?.length ? runs : [{ text: content }]).flatMap(run => {
    const { fontFamily, bold, italic } = resolveRunStyle(run, style);
    return piecesByFace(run.text.replaceAll('\n', ''), faceOf(fontFamily, bold, italic));
  });
}

/** Whether a text shows boxes in place of letters. Its fonts must have loaded. */
export const lacksLetters = (text: Letters): boolean => piecesOf(text).some(({ isMissing }) => isMissing);

/** All that a text is drawn with, as far as can be told before the faces are there that it asks for. */
function facesOf(text: Letters): Face[] {
  const { fontFamily, bold, italic } = text.style;
  const faces = [signFace, faceOf(fontFamily, bold, italic), ...piecesOf(text).flatMap(({ face, awaited }) => [...awaited, face])];
  return [...new Map(faces.map(face => [face.cssFamily, face])).values()];
}

/** Names the faces of a text that are there; nothing as long as one is on its way. */
export function readyFaces(text: Letters): string | undefined {
  const names = facesOf(text).map(({ cssFamily }) => cssFamily);
  const ready = names.filter(charactersOfFace);
  return names.every(name => ready.includes(name) || isFaceMissing(name)) ? ready.join() : undefined;
}

/** Loads everything that these texts are drawn with. Texts are measured after that. A missing face is no reason to show no text: others stand in for it. */
export async function loadOverlayFontFaces(texts: readonly Letters[]): Promise<void> {
  const tried = new Set<string>();
  for (;;) {
    const faces = texts.flatMap(facesOf).filter(({ cssFamily }) => !charactersOfFace(cssFamily) && !tried.has(cssFamily));
    if (faces.length === 0) return;
    for (const { cssFamily } of faces) tried.add(cssFamily);
    await Promise.allSettled(faces.map(({ fontFamily, fontVariant }) => loadFontFace(fontFamily, fontVariant)));
  }
}
