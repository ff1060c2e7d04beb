import { isDeviceName } from '../lib/fileName';
import type { ExportColorSpace } from '../types/export';
import type { PageSide } from '../types/templates';

/** What the user chose in the export dialog. */
export interface ExportOptions {
  format: 'jpeg' | 'pdf';
  /** For both formats. */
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
  position: number;
  /** What of it is exported as pages. */
  sides: readonly PageSide[];
}

/** What is exported of a book. A PDF keeps its page count, so it drops only the empty spreads at the end; of pictures each empty one is dropped. */
export function chooseSpreads<Spread>(
  spreads: readonly Spread[],
  hasContent: (spread: Spread) => boolean,
  { format, pdfLayout, exportEmptySpreadsAsIs, exportRange, rangeFrom, rangeTo }: ExportOptions,
): { chosen: ChosenSpread<Spread>[]; droppedAtEnd: number } {
  const last = exportEmptySpreadsAsIs ? spreads.length : spreads.findLastIndex(hasContent) + 1;
  const isKept = (spread: Spread, position: number): boolean => position <= last && (exportEmptySpreadsAsIs || format === 'pdf' || hasContent(spread));
  const isInRange = (number: number): boolean => exportRange === 'all' || (number >= rangeFrom && number <= rangeTo);
  const chosen = spreads.flatMap((spread, index) => {
    const position = index + 1;
    if (!isKept(spread, position)) return [];
    if (exportRange !== 'pages') return isInRange(position) ? [{ spread, position, sides: bothSides }] : [];
    const sides = bothSides.filter(side => isInRange(2 * position - (side === 'left' ? 1 : 0)));
    return sides.length > 0 ? [{ spread, position, sides: pdfLayout === 'pages' ? sides : bothSides }] : [];
  });
  return { chosen, droppedAtEnd: spreads.length - last };
}

export const bothSides: readonly PageSide[] = ['left', 'right'];

/** A name that every system can store: no separators, no reserved characters or device names, no dot or blank at the end. */
export function safeFileName(name: string): string {
  const plain = name.replace(/[\\/:*?"<>|\p{Cc}]/gu, '-').replace(/[. ]+$/, '').trim();
  return isDeviceName(plain) ? `_${plain}` : plain;
}

/** "Album-Cover.jpg", or "…-L.jpg" and "…-R.jpg" for its halves. */
export function coverJpegName(name: string, side?: PageSide): string {
  return `${name && `${name}-`}Cover${side ? `-${side === 'left' ? 'L' : 'R'}` : ''}.jpg`;
}

/** "Album-spread-004.jpg", or "…-L.jpg" and "…-R.jpg" for its pages; "-fill" marks pages that show more at the fold. */
export function jpegName(name: string, position: number, side?: PageSide, isWidened = false): string {
  const page = side ? `-${side === 'left' ? 'L' : 'R'}${isWidened ? '-fill' : ''}` : '';
  return `${name && `${name}-`}spread-${String(position).padStart(3, '0')}${page}.jpg`;
}
