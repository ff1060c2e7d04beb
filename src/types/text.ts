export const reliefs = ['none', 'emboss', 'deboss'] as const;
export const fillModes = ['blind', 'ink', 'foil'] as const;

/** The print finish of a text. */
export interface TextEffect {
  relief: (typeof reliefs)[number];
  fillMode: (typeof fillModes)[number];
  /** 0..1 */
  depth: number;
  gloss: number;
  foilPreset?: 'gold' | 'silver' | 'roseGold' | 'copper' | 'black' | 'white';
  foilShine?: number;
}

export interface TextRun {
  text: string;
  fontFamily?: string;
  /** Percent of the page height. */
  fontSize?: number;
  color?: string;
  effect?: TextEffect | null;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
}

export interface TextStyle {
  fontFamily: string;
  /** Percent of the page height. */
  fontSize: number;
  color: string;
  bold: boolean;
  italic: boolean;
  underline: boolean;
  textAlign: 'left' | 'center' | 'right';
  /** Centre and width in percent of the spread width, `y` in percent of the page height. */
  x: number;
  y: number;
  width: number;
  opacity: number;
  lineHeight: number;
  /** Em. */
  letterSpacing: number;
  /** Degrees, clockwise. */
  rotation: number;
  autoWidth: boolean;
  effect?: TextEffect;
}

/** A box of text on a spread or on the cover. */
export interface TextOverlay {
  id: string;
  content: string;
  runs?: TextRun[];
  autoPageNumber?: { side: 'left' | 'right' };
  style: TextStyle;
}

export interface PageNumberingSettings {
  enabled: boolean;
  format: 'numbers' | 'upper-alpha' | 'lower-alpha' | 'upper-roman' | 'lower-roman';
  prefix: string;
  startAt: number;
  cornerOffsetIn: number;
  fontFamily: string;
  fontSizePct: number;
  color: string;
}
