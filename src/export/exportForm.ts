import { formatLengthValue, formatUnitNumber, fromInches, toInches } from '../lib/units';
import type { LengthUnit } from '../types/book';
import type { ExportOptions } from './exportOptions';

/** What stands in the export dialog's fields. */
export interface ExportForm extends Pick<ExportOptions, 'format' | 'pdfLayout' | 'colorSpace' | 'coverExportOption' | 'includeProofingNumbers'> {
  hasRange: boolean;
  /** As typed. */
  from: string;
  to: string;
  fileName: string;
  ignoresEmptySpreads: boolean;
  ignoresLowResolution: boolean;
  /** What pages show of each other at the fold; undefined as long as the user hasn't touched it, and the vendor decides. */
  bleedFill: BleedFill | undefined;
}

export interface BleedFill {
  isOn: boolean;
  /** What the binding takes of both pages, as typed in the user's unit. */
  total: string;
}

export const openingForm: ExportForm = {
  format: 'jpeg',
  pdfLayout: 'spreads',
  colorSpace: 'srgb',
  coverExportOption: 'include',
  includeProofingNumbers: false,
  hasRange: false,
  from: '1',
  to: '',
  fileName: '',
  ignoresEmptySpreads: false,
  ignoresLowResolution: false,
  bleedFill: undefined,
};

/** Pictures are files of their own anyway. */
export function coverOptionOf({ format, coverExportOption }: ExportForm): ExportOptions['coverExportOption'] {
  return format === 'jpeg' && coverExportOption === 'separate' ? 'include' : coverExportOption;
}

/** How many units a range counts: spreads, or their pages. */
export function unitsOf({ pdfLayout }: Pick<ExportForm, 'pdfLayout'>, spreadCount: number): { word: 'page' | 'spread'; count: number } {
  return pdfLayout === 'pages' ? { word: 'page', count: 2 * spreadCount } : { word: 'spread', count: spreadCount };
}

/** The whole book when the user chose no range; undefined when what was typed isn't one. */
export function rangeOf(form: ExportForm, spreadCount: number): { from: number; to: number } | undefined {
  const { count } = unitsOf(form, spreadCount);
  if (!form.hasRange) return { from: 1, to: count };
  const [from, to] = [Number.parseInt(form.from, 10), Number.parseInt(form.to, 10)];
  return from >= 1 && to >= from && to <= count ? { from, to } : undefined;
}

export const bleedFillLimitsIn = { smallest: 0.05, largest: 1, usual: 0.5 };

/** Inches; undefined when the text is no number or one beyond the limits. */
export function bleedFillTotalIn(text: string, unit: LengthUnit): number | undefined {
  const inches = toInches(Number.parseFloat(text), unit);
  const hair = 0.000_001;
  return inches >= bleedFillLimitsIn.smallest - hair && inches <= bleedFillLimitsIn.largest + hair ? inches : undefined;
}

export function bleedFillLimitsText(unit: LengthUnit): string {
  const text = (inches: number): string => formatUnitNumber(fromInches(inches, unit), unit, unit === 'mm' ? 2 : 3);
  return `${text(bleedFillLimitsIn.smallest)}–${text(bleedFillLimitsIn.largest)}`;
}

/** Untouched, it does what the vendor asks for. */
export function shownBleedFill({ bleedFill }: ExportForm, recommendedIn: number, unit: LengthUnit): BleedFill {
  return bleedFill ?? { isOn: recommendedIn > 0, total: recommendedIn > 0 ? formatLengthValue(recommendedIn, unit) : '' };
}
