import { isDeviceName, withoutLeadingDots } from '../lib/fileName';
import { coverNumber } from '../lib/spreads/spreadNumber';
import type { ExportColorSpace } from '../types/export';
import type { PageSide } from '../types/templates';
import { type ExportFormatId, exportFormats } from './exportFormats';

/** What the user chose in the export dialog. */
export interface ExportOptions {
  format: ExportFormatId;
  /** For all formats. */
  pdfLayout: 'spreads' | 'pages';
  colorSpace: ExportColorSpace;
  /** With the book, in a PDF of its own, or not at all. */
  coverExportOption: 'include' | 'separate' | 'none';
  exportEmptySpreadsAsIs: boolean;
  includeProofingNumbers: boolean;
  /** Counted from 1 over the spreads inside the cover, or over their pages. */
  exportRange: 'all' | 'pages' | 'spreads';
  rangeFrom: number;
  rangeTo: number;
  /** Empty: the project's name. */
  customFilename: string;
  /** Inches that the binding takes of both pages together; 0 when nothing is added for it. */
  innerBleedFillTotalIn: number;
}

/** A spread that is exported, with its place inside the cover, from 1. */
export interface ChosenSpread<Spread> {
  spread: Spread;
  number: number;
  /** What of it is exported as pages. */
  sides: readonly PageSide[];
}

/** What is exported of a book. In one file it keeps its page count, so only the empty spreads at the end are dropped; otherwise all of them. */
export function chooseSpreads<Spread>(
  spreads: readonly Spread[],
  hasContent: (spread: Spread) => boolean,
  { format, pdfLayout, exportEmptySpreadsAsIs, exportRange, rangeFrom, rangeTo }: ExportOptions,
): { chosen: ChosenSpread<Spread>[]; droppedAtEnd: number } {
  const last = exportEmptySpreadsAsIs ? spreads.length : spreads.findLastIndex(hasContent) + 1;
  const keepsEmpty = exportEmptySpreadsAsIs || exportFormats[format].isOneFile;
  const isKept = (spread: Spread, number: number): boolean => number <= last && (keepsEmpty || hasContent(spread));
  const isInRange = (number: number): boolean => exportRange === 'all' || (number >= rangeFrom && number <= rangeTo);
  const chosen = spreads.flatMap((spread, index) => {
    const number = index + 1;
    if (!isKept(spread, number)) return [];
    if (exportRange !== 'pages') return isInRange(number) ? [{ spread, number, sides: bothSides }] : [];
    const sides = bothSides.filter(side => isInRange(2 * number - (side === 'left' ? 1 : 0)));
    return sides.length > 0 ? [{ spread, number, sides: pdfLayout === 'pages' ? sides : bothSides }] : [];
  });
  return { chosen, droppedAtEnd: spreads.length - last };
}

export const bothSides: readonly PageSide[] = ['left', 'right'];

/** A name that every system can store and shows: no separators, no reserved characters or device names, no dot or blank at either end. */
export function safeFileName(name: string): string {
  const plain = withoutLeadingDots(name.replace(/[\\/:*?"<>|\p{Cc}]/gu, '-').replace(/[. ]+$/, '')).trim();
  return isDeviceName(plain) ? `_${plain}` : plain;
}

interface Sheet {
  number: number;
  side?: PageSide | undefined;
  /** Shows more at the fold. */
  isWidened?: boolean;
}

/** Of a file that holds one sheet: "Album-Cover.jpg", "Album-spread-004.jpg", their pages "…-L.jpg" and "…-R.jpg", and "…-L-fill.jpg" when they are widened. */
export function sheetFileName(bookName: string, extension: string, { number, side, isWidened = false }: Sheet): string {
  const spread = number === coverNumber ? 'Cover' : `spread-${String(number).padStart(3, '0')}`;
  const page = side ? `-${side === 'left' ? 'L' : 'R'}${isWidened ? '-fill' : ''}` : '';
  return `${prefixOf(bookName)}${spread}${page}.${extension}`;
}

const prefixOf = (bookName: string): string => bookName && `${bookName}-`;

/** The files of a folder that earlier exports of this book have written, in whatever layout, and that the next one won't. */
export function leftOverFiles(present: readonly string[], written: readonly string[], bookName: string, extension: string): string[] {
  const [prefix, ...next] = [prefixOf(bookName), ...written].map(alike) as [string, ...string[]];
  const sheet = new RegExp(`^(?:cover|spread-\\d{3,})(?:-[lr](?:-fill)?)?\\.${extension}$`);
  const isLeft = (name: string): boolean => name.startsWith(prefix) && sheet.test(name.slice(prefix.length)) && !next.includes(name);
  return present.filter(fileName => isLeft(alike(fileName))).toSorted((a, b) => a.localeCompare(b));
}

/** Some systems keep names in other letters than they were given. */
const alike = (name: string): string => name.normalize('NFC').toLowerCase();
