import type { TextOverlay } from '../../types/text';
import { fontCatalog, fontFaceName, fontFileUrl, type FontVariant, getFontDefinition, resolveFontVariant } from './fontCatalog';
import { readFontCoverage, withOneSign } from './fontCoverage';
import { resolveRunStyle } from './textRuns';

/** Faces that can be drawn with, and the characters that each has: the browser would silently take others from another font. */
const loadedFontFaces = new Map<string, ReadonlyMap<number, number>>();
const pendingFontFaces = new Map<string, Promise<void>>();
/** Faces whose files can't be loaded: text in them is drawn with what the browser has. */
const missingFontFaces = new Set<string>();
const faceListeners = new Set<() => void>();

/** Stands for a character that a face lacks. */
export const missingSign = '□';
/** Has nothing but that sign. */
const signFace = 'Missing Sign';

/** For text that the browser lays out itself, while it is typed: what the face lacks shows the same sign as in print. */
export function typedFontFamily(faceName: string): string {
  return loadedFontFaces.has(faceName) ? `"${faceName}", "${signFace}"` : `"${faceName}"`;
}

/** Nothing while the face isn't loaded. */
export const charactersOfFace = (faceName: string): ReadonlyMap<number, number> | undefined => loadedFontFaces.get(faceName);

/** Makes a face ready for use in this page or worker. Fails when its file can't be loaded; the next call tries again. */
export function loadFontFace(family: string, variant: FontVariant): Promise<void> {
  const definition = getFontDefinition(family);
  const file = definition.files[variant];
  const name = fontFaceName(definition.family, variant);
  if (!file || loadedFontFaces.has(name)) return Promise.resolve();
  const pending = pendingFontFaces.get(name) ?? load(name, file).finally(() => pendingFontFaces.delete(name));
  pendingFontFaces.set(name, pending);
  return pending;
}

/** Tells whenever a face is there, or was found to be missing. Answers what stops listening. */
export function onFontFace(listener: () => void): () => void {
  faceListeners.add(listener);
  return () => faceListeners.delete(listener);
}

/** How many of the faces of a text are there; nothing as long as one is on its way. */
export function readyFaces(text: Pick<TextOverlay, 'runs' | 'style'>): number | undefined {
  const names = facesOf([text]).map(({ family, variant }) => fontFaceName(family, variant));
  if (names.some(name => !loadedFontFaces.has(name) && !missingFontFaces.has(name))) return undefined;
  return names.filter(name => loadedFontFaces.has(name)).length;
}

/** For lists that show each font in its own face. */
export async function loadAllFontFaces(): Promise<void> {
  await Promise.all(fontCatalog.map(({ family }) => loadFontFamily(family)));
}

export async function loadFontFamily(family: string): Promise<void> {
  const variants = Object.keys(getFontDefinition(family).files) as FontVariant[];
  await settle(variants.map(variant => loadFontFace(family, variant)));
}

/** Everything that these texts are drawn with. Texts are measured after that. */
export async function loadOverlayFontFaces(texts: readonly Pick<TextOverlay, 'runs' | 'style'>[]): Promise<void> {
  await settle(facesOf(texts).map(({ family, variant }) => loadFontFace(family, variant)));
}

function facesOf(texts: readonly Pick<TextOverlay, 'runs' | 'style'>[]): { family: string; variant: FontVariant }[] {
  const styles = texts.flatMap(({ runs = [], style }) => [style, ...runs.map(run => resolveRunStyle(run, style))]);
  const faces = styles.map(({ fontFamily, bold, italic }) => resolveFontVariant(fontFamily, bold, italic));
  // the first family has the sign for characters that the others lack
  return [{ family: fontCatalog[0]!.family, variant: 'regular' }, ...faces.map(({ definition, variant }) => ({ family: definition.family, variant }))];
}

async function load(name: string, file: string): Promise<void> {
  try {
    const response = await fetch(fontFileUrl(file));
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    const bytes = await response.arrayBuffer();
    const face = await new FontFace(name, bytes).load();
    fontRegistry().add(face);
    if (name === fontCatalog[0]!.family) fontRegistry().add(new FontFace(signFace, withOneSign(bytes, missingSign)));
    loadedFontFaces.set(name, readFontCoverage(bytes));
    missingFontFaces.delete(name);
  } catch (cause) {
    console.error(`[fonts] Failed to load ${name} (${file}):`, cause);
    missingFontFaces.add(name);
    throw cause;
  } finally {
    for (const listener of faceListeners) listener();
  }
}

/** A missing face is no reason to show no text: it is drawn with what the browser has. */
async function settle(loads: readonly Promise<void>[]): Promise<void> {
  await Promise.allSettled(loads);
}

function fontRegistry(): FontFaceSet {
  return typeof document === 'undefined' ? (globalThis as unknown as { fonts: FontFaceSet }).fonts : document.fonts;
}
