import type { TextOverlay } from '../../types/text';
import { fontCatalog, fontFaceName, fontFileUrl, type FontVariant, getFontDefinition, resolveFontVariant } from './fontCatalog';
import { readFontCoverage } from './fontCoverage';
import { resolveRunStyle } from './textRuns';

/** Faces that can be drawn with, and the characters that each has: the browser would silently take others from another font. */
const loadedFontFaces = new Map<string, ReadonlySet<number>>();
const pendingFontFaces = new Map<string, Promise<void>>();

/** Nothing while the face isn't loaded. */
export const charactersOfFace = (faceName: string): ReadonlySet<number> | undefined => loadedFontFaces.get(faceName);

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

/** For lists that show each font in its own face. */
export async function loadAllFontFaces(): Promise<void> {
  await settle(fontCatalog.flatMap(({ family, files }) => (Object.keys(files) as FontVariant[]).map(variant => loadFontFace(family, variant))));
}

/** Everything that these texts are drawn with. Texts are measured after that. */
export async function loadOverlayFontFaces(texts: readonly Pick<TextOverlay, 'runs' | 'style'>[]): Promise<void> {
  const styles = texts.flatMap(({ runs = [], style }) => [style, ...runs.map(run => resolveRunStyle(run, style))]);
  const faces = styles.map(({ fontFamily, bold, italic }) => resolveFontVariant(fontFamily, bold, italic));
  // the first family has the sign for characters that the others lack
  await settle([loadFontFace(fontCatalog[0]!.family, 'regular'), ...faces.map(({ definition, variant }) => loadFontFace(definition.family, variant))]);
}

async function load(name: string, file: string): Promise<void> {
  try {
    const response = await fetch(fontFileUrl(file));
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    const bytes = await response.arrayBuffer();
    const face = await new FontFace(name, bytes).load();
    fontRegistry().add(face);
    loadedFontFaces.set(name, readFontCoverage(bytes));
  } catch (cause) {
    console.error(`[fonts] Failed to load ${name} (${file}):`, cause);
    throw cause;
  }
}

/** A missing face is no reason to show no text: it is drawn with what the browser has. */
async function settle(loads: readonly Promise<void>[]): Promise<void> {
  await Promise.allSettled(loads);
}

function fontRegistry(): FontFaceSet {
  return typeof document === 'undefined' ? (globalThis as unknown as { fonts: FontFaceSet }).fonts : document.fonts;
}
