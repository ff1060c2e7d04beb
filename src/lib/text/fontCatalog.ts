export type FontCategory = 'sans' | 'serif' | 'script' | 'display' | 'mono';
export type FontVariant = 'regular' | 'bold' | 'italic' | 'boldItalic';

/** A family of typefaces that comes with the program. */
export interface FontDefinition {
  family: string;
  category: FontCategory;
  files: { readonly regular: string } & { readonly [Variant in FontVariant]?: string };
}

/** Groups of the font picker, in their order. */
export const fontCategoryLabels: Readonly<Record<FontCategory, string>> = {
  sans: 'Sans Serif',
  serif: 'Serif',
  script: 'Script',
  display: 'Display',
  mono: 'Monospace',
};
export const fontCategoryOrder = Object.keys(fontCategoryLabels) as readonly FontCategory[];

const allFaces = ['Bold', 'Italic', 'BoldItalic'] as const;

/** The first one stands in for families that nobody knows. */
export const fontCatalog: readonly FontDefinition[] = [
  define('Inter', 'sans', allFaces),
  define('Montserrat', 'sans', allFaces),
  define('Poppins', 'sans', allFaces),
  define('Raleway', 'sans', allFaces),
  define('Arimo', 'sans', allFaces),
  define('Playfair Display', 'serif', allFaces),
  define('Lora', 'serif', allFaces),
  define('EB Garamond', 'serif', allFaces),
  define('Cormorant Garamond', 'serif', allFaces),
  define('Tinos', 'serif', allFaces),
  define('Dancing Script', 'script', ['Bold']),
  define('Great Vibes', 'script'),
  define('Pacifico', 'script'),
  define('Sacramento', 'script'),
  define('Oswald', 'display', ['Bold']),
  define('Bebas Neue', 'display'),
  define('Cousine', 'mono', allFaces),
];

/** Nobody chooses these: they have letters and signs that the others lack. Of the symbols only those are here that no other font has. */
const standInFonts: readonly FontDefinition[] = [
  define('Noto Naskh Arabic', 'serif', ['Bold']),
  define('Noto Sans Symbols 2', 'display'),
  define('Noto Emoji', 'display'),
];

/** The families that may have what a font lacks, the likeliest first. */
export function standInsFor(letter: string, { category }: FontDefinition): readonly string[] {
  if (/\p{Script_Extensions=Arabic}/u.test(letter)) return ['Noto Naskh Arabic'];
  const likeIt = { sans: 'Arimo', display: 'Arimo', serif: 'Tinos', script: 'Tinos', mono: 'Cousine' }[category];
  const isSign = /[\p{S}\p{Emoji_Presentation}\u20e3]/u.test(letter);
  return isSign ? [fontCatalog[0]!.family, likeIt, 'Noto Sans Symbols 2', 'Noto Emoji'] : [likeIt, fontCatalog[0]!.family];
}

export function getFontDefinition(family: string): FontDefinition {
  return [...fontCatalog, ...standInFonts].find(definition => definition.family === family) ?? fontCatalog[0]!;
}

export interface ResolvedFont {
  definition: FontDefinition;
  variant: FontVariant;
  file: string;
}

/** The face that comes nearest to what is wanted: a family without a bold or italic one gives its regular face. */
export function resolveFontVariant(family: string, bold: boolean, italic: boolean): ResolvedFont {
  const definition = getFontDefinition(family);
  const wanted: readonly FontVariant[] = [
    ...(bold && italic ? ['boldItalic' as const] : []),
    ...(bold ? ['bold' as const] : []),
    ...(italic ? ['italic' as const] : []),
  ];
  const variant = wanted.find(candidate => definition.files[candidate]) ?? 'regular';
  return { definition, variant, file: definition.files[variant]! };
}

/** Each face is a family of its own, so that no browser makes up a bold or slanted form. */
export function fontFaceName(family: string, variant: FontVariant): string {
  return variant === 'regular' ? family : `${family}__${variant}`;
}

/** From the root, so that pages and workers find it. */
export const fontFileUrl = (file: string): string => `/fonts/${file}`;

function define(family: string, category: FontCategory, faces: readonly (typeof allFaces)[number][] = []): FontDefinition {
  const file = (face: string): string => `${family.replaceAll(' ', '')}-${face}.ttf`;
  const files = Object.fromEntries(faces.map(face => [face[0]!.toLowerCase() + face.slice(1), file(face)]));
  return { family, category, files: { regular: file('Regular'), ...files } };
}
