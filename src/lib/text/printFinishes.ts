import type { TextEffect } from '../../types/text';

export type FoilPreset = NonNullable<TextEffect['foilPreset']>;

/** Four tones of each metal. */
export const foilPalettes: Readonly<Record<FoilPreset, Readonly<Record<'dark' | 'mid' | 'bright' | 'peak', string>>>> = {
  gold: { dark: '#5a3f14', mid: '#c9973f', bright: '#f6e27a', peak: '#fff8dc' },
  silver: { dark: '#4c4c4c', mid: '#9a9a9a', bright: '#e8e8e8', peak: '#ffffff' },
  roseGold: { dark: '#6f423d', mid: '#bd7d74', bright: '#f2c6bd', peak: '#ffece6' },
  copper: { dark: '#4f2716', mid: '#a5643c', bright: '#e39b6a', peak: '#ffd9b3' },
  black: { dark: '#050505', mid: '#2b2b2b', bright: '#565656', peak: '#7a7a7a' },
  white: { dark: '#b6b6b6', mid: '#dcdcdc', bright: '#f6f6f6', peak: '#ffffff' },
};

export const foilPresetLabels: Readonly<Record<FoilPreset, string>> = {
  gold: 'Gold',
  silver: 'Silver',
  roseGold: 'Rose Gold',
  copper: 'Copper',
  black: 'Black',
  white: 'White',
};

/** The foils on offer, in their order. */
export const foils = Object.keys(foilPresetLabels) as FoilPreset[];

export const foilSwatchColors: Readonly<Record<FoilPreset, string>> = {
  gold: '#e6c25a',
  silver: '#d8d8d8',
  roseGold: '#e0a89c',
  copper: '#c67a4a',
  black: '#2a2a2a',
  white: '#f4f4f4',
};

export interface FinishPreset {
  id: string;
  label: string;
  /** A shop presses these into covers, not into pages. */
  coverOnly?: true;
  make: () => TextEffect;
}

const foil = (foilPreset: FoilPreset): TextEffect => ({ relief: 'none', fillMode: 'foil', depth: 0.5, gloss: 0, foilPreset, foilShine: 0.65 });

/** The finishes on offer, in their order. */
export const finishPresets: readonly FinishPreset[] = [
  { id: 'deboss-blind', label: 'Blind Deboss', coverOnly: true, make: () => ({ relief: 'deboss', fillMode: 'blind', depth: 0.3, gloss: 0 }) },
  { id: 'emboss-blind', label: 'Blind Emboss', coverOnly: true, make: () => ({ relief: 'emboss', fillMode: 'blind', depth: 0.6, gloss: 0 }) },
  { id: 'letterpress', label: 'Letterpress', make: () => ({ relief: 'deboss', fillMode: 'ink', depth: 0.55, gloss: 0 }) },
  { id: 'foil-gold', label: 'Gold Foil', make: () => foil('gold') },
  { id: 'foil-silver', label: 'Silver Foil', make: () => foil('silver') },
  { id: 'foil-rose', label: 'Rose Gold Foil', make: () => foil('roseGold') },
  { id: 'foil-copper', label: 'Copper Foil', make: () => foil('copper') },
  { id: 'foil-emboss', label: 'Foil + Emboss', make: () => ({ ...foil('gold'), relief: 'emboss', depth: 0.6 }) },
  { id: 'gloss', label: 'Spot Gloss', make: () => ({ relief: 'none', fillMode: 'ink', depth: 0.4, gloss: 0.7 }) },
];

/** Plain ink is none. */
export function isFinish({ relief, fillMode, gloss }: Pick<TextEffect, 'relief' | 'fillMode' | 'gloss'>): boolean {
  return relief !== 'none' || fillMode !== 'ink' || gloss > 0;
}

/** The look of a finish as page elements can show it, while the text is being typed. The colour counts for ink alone. */
export function effectPreviewStyle({ relief, fillMode, foilPreset = 'gold' }: TextEffect, fontSizePx: number, color: string) {
  const offset = Math.max(1, Math.round(0.025 * fontSizePx));
  const shadow = (tone: 'white' | 'black', opacity: number, y: number): string =>
    `0 ${y}px ${offset}px rgb(${tone === 'white' ? '255 255 255' : '0 0 0'} / ${opacity})`;
  const isRaised = relief === 'emboss' || (fillMode === 'foil' && relief === 'none');
  const isPressed = !isRaised && (relief === 'deboss' || fillMode === 'blind');
  const { dark, mid, bright, peak } = foilPalettes[foilPreset];
  return {
    color: fillMode === 'ink' ? color : 'transparent',
    ...(fillMode === 'foil' && {
      backgroundImage: `linear-gradient(170deg, ${mid} 0%, ${bright} 30%, ${peak} 46%, ${mid} 62%, ${dark} 82%, ${mid} 100%)`,
      backgroundClip: 'text',
    }),
    ...(isRaised && { textShadow: `${shadow('white', 0.3, -offset)}, ${shadow('black', 0.3, offset)}` }),
    ...(isPressed && { textShadow: `${shadow('white', 0.3, offset)}, ${shadow('black', 0.35, -offset)}` }),
  };
}
