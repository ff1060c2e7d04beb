import { findCover, spreadsInside } from '../lib/spreads/coverAndInside';
import { formatLengthValue, formatUnitNumber, fromInches, toInches } from '../lib/units';
import { digitalExportInfo, recommendedInnerBleedTotalIn } from '../project/derived';
import { useProject } from '../project/useProject';
import { useUserSetting } from '../settings/userSettings';
import type { LengthUnit } from '../types/book';
import { exportFormats } from './exportFormats';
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

/** What the form depends on. */
export function useExportedBook() {
  const bookSize = useProject(project => project.bookSize);
  return {
    /** Inside the cover. */
    spreadCount: useProject(project => spreadsInside(project).length),
    hasCover: useProject(project => findCover(project) !== undefined),
    digital: digitalExportInfo(bookSize),
    recommendedIn: recommendedInnerBleedTotalIn(bookSize),
    vendor: bookSize.vendor || 'This vendor',
    units: useUserSetting('units'),
  };
}

export type ExportedBook = ReturnType<typeof useExportedBook>;

export function openingForm({ digital }: ExportedBook): ExportForm {
  return {
    format: 'jpeg',
    pdfLayout: digital?.mode === 'pages' ? 'pages' : 'spreads',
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
}

/** Undefined while something is typed that can't be. */
export function optionsOf(form: ExportForm, book: ExportedBook): ExportOptions | undefined {
  const range = rangeOf(form, book.spreadCount);
  const bleedFill = shownBleedFill(form, book);
  const innerBleedFillTotalIn = offersBleedFill(form, book) && bleedFill.isOn ? bleedFillTotalIn(bleedFill.total, book.units) : 0;
  if (!range || innerBleedFillTotalIn === undefined) return undefined;
  return {
    format: form.format,
    pdfLayout: form.pdfLayout,
    colorSpace: form.colorSpace,
    coverExportOption: coverOptionOf(form),
    includeProofingNumbers: form.includeProofingNumbers,
    exportEmptySpreadsAsIs: form.ignoresEmptySpreads,
    exportRange: form.hasRange ? form.pdfLayout : 'all',
    rangeFrom: range.from,
    rangeTo: range.to,
    customFilename: form.fileName.trim(),
    innerBleedFillTotalIn,
  };
}

/** Where each page is a file, the cover is one anyway. */
export function coverOptionOf({ format, coverExportOption }: ExportForm): ExportOptions['coverExportOption'] {
  return coverExportOption === 'separate' && !exportFormats[format].isOneFile ? 'include' : coverExportOption;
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

/** False when spreads have come or gone before the end of the range: its numbers are those of others now. */
export function meansTheSame(form: ExportForm, idsBefore: readonly string[], spreadIds: readonly string[]): boolean {
  const { to } = rangeOf(form, idsBefore.length) ?? { to: 0 };
  const last = form.pdfLayout === 'pages' ? Math.ceil(to / 2) : to;
  return idsBefore.slice(0, last).every((id, index) => id === spreadIds[index]);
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

/** Only pages that are bound as files of their own need it. */
export function offersBleedFill({ format, pdfLayout }: ExportForm, { digital }: ExportedBook): boolean {
  return !exportFormats[format].isOneFile && pdfLayout === 'pages' && !digital;
}

/** Untouched, it does what the vendor asks for. */
export function shownBleedFill({ bleedFill }: ExportForm, { recommendedIn, units }: ExportedBook): BleedFill {
  return bleedFill ?? { isOn: recommendedIn > 0, total: recommendedIn > 0 ? formatLengthValue(recommendedIn, units) : '' };
}
