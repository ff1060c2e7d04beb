import type { BookSize, LengthUnit } from '../../types/book';
import { formatDimensions, formatLengthWithUnit, formatUnitNumber, fromInches, toInches } from '../units';
import { usualDpi, usualSizeTexts, withPageSizePt } from './bookSize';

/** What stands in the fields of the custom size form. */
export interface CustomSizeFields {
  /** In which the lengths were typed. The user's unit may have changed since, also in another window. */
  unit?: LengthUnit;
  width: string;
  height: string;
  bleed: string;
  safetyMargin: string;
  dpi: string;
}

export const lengthFields = ['width', 'height', 'bleed', 'safetyMargin'] as const satisfies readonly (keyof CustomSizeFields)[];

export const emptyCustomSize: CustomSizeFields = { width: '', height: '', bleed: '', safetyMargin: '', dpi: String(usualDpi) };

/** Inches. */
export const customSizeLimits = { side: 36, bleed: 0.25, safetyMargin: 0.75 };

/** Of a length in inches, as the project file has it. */
const storedDecimals = 6;

/** What the fields say: not yet a page, a page that can't be made, or a page. */
export type CustomSizeReading = { state: 'incomplete' } | ({ state: 'invalid' } & Fault) | { state: 'valid'; size: BookSize };

interface Fault {
  error: string;
  /** Those that are wrong. */
  fields: readonly (keyof CustomSizeFields)[];
}

interface Page {
  width: number;
  height: number;
  bleed: number;
  safetyMargin: number;
  dpi: number;
}

export function readCustomSize(typedFields: CustomSizeFields, unit: LengthUnit): CustomSizeReading {
  const fields = inUnit(typedFields, unit);
  const typed: Page = {
    width: Number.parseFloat(fields.width),
    height: Number.parseFloat(fields.height),
    bleed: fields.bleed === '' ? 0 : Number.parseFloat(fields.bleed),
    safetyMargin: fields.safetyMargin === '' ? fromInches(Number(usualSizeTexts.safetyMargin), unit) : Number.parseFloat(fields.safetyMargin),
    dpi: Number.parseInt(fields.dpi, 10) || usualDpi,
  };
  if (Number.isNaN(typed.width) || Number.isNaN(typed.height)) return { state: 'incomplete' };
  const inches: Page = {
    width: toInches(typed.width, unit),
    height: toInches(typed.height, unit),
    bleed: toInches(typed.bleed, unit),
    safetyMargin: toInches(typed.safetyMargin, unit),
    dpi: typed.dpi,
  };
  const fault = faultOf(inches, unit);
  return fault ? { state: 'invalid', ...fault } : { state: 'valid', size: toBookSize(typed, inches, unit) };
}

function faultOf(page: Page, unit: LengthUnit): Fault | undefined {
  const { width, height, bleed, safetyMargin, dpi } = page;
  const exceeds = (length: number, limit: number): boolean => length > limit + 1e-6; // a limit typed in millimetres comes back with a rest
  const inUnit = (inches: number): string => formatLengthWithUnit(inches, unit, unit === 'mm' ? 2 : 3);
  const noSides = (['width', 'height'] as const).filter(side => !(Number(page[side].toFixed(storedDecimals)) > 0));
  if (noSides.length > 0) return { error: 'Invalid dimensions for preview.', fields: noSides };
  const longSides = (['width', 'height'] as const).filter(side => exceeds(page[side], customSizeLimits.side));
  if (longSides.length > 0) return { error: `Maximum dimension is ${inUnit(customSizeLimits.side)}`, fields: longSides };
  const half = Math.min(width, height) / 2;
  if (exceeds(bleed, customSizeLimits.bleed)) return { error: `Bleed cannot exceed ${inUnit(customSizeLimits.bleed)}.`, fields: ['bleed'] };
  if (exceeds(safetyMargin, customSizeLimits.safetyMargin)) {
    return { error: `Safety margin cannot exceed ${inUnit(customSizeLimits.safetyMargin)}.`, fields: ['safetyMargin'] };
  }
  if (exceeds(bleed, half)) return { error: 'Bleed cannot exceed half of the smallest dimension.', fields: ['bleed'] };
  if (exceeds(safetyMargin, half)) return { error: 'Safety margin cannot exceed half of the smallest dimension.', fields: ['safetyMargin'] };
  if (dpi < 72 || dpi > 600) return { error: 'DPI must be between 72 and 600.', fields: ['dpi'] };
  return undefined;
}

function toBookSize(typed: Page, inches: Page, unit: LengthUnit): BookSize {
  const short = (value: number): string => formatUnitNumber(value, 'in', 3);
  const exact = (value: number): string => formatUnitNumber(value, 'in', storedDecimals);
  const shown = (value: number): string => formatUnitNumber(value, unit);
  const withUnit = (value: number): string => formatLengthWithUnit(toInches(value, unit), unit);
  return withPageSizePt({
    id: `custom-${short(inches.width)}x${short(inches.height)}b${short(inches.bleed)}s${short(inches.safetyMargin)}d${inches.dpi}`,
    title:
      `Custom ${formatDimensions(shown(typed.width), shown(typed.height), unit)} ` +
      `(Bleed: ${withUnit(typed.bleed)}, Safety: ${withUnit(typed.safetyMargin)}, DPI: ${typed.dpi})`,
    ratio: reducedRatio(typed.width, typed.height),
    dimensions: `${exact(inches.width)}" × ${exact(inches.height)}"`,
    widthPt: 0,
    heightPt: 0,
    bleed: exact(inches.bleed),
    safetyMargin: exact(inches.safetyMargin),
    dpi: inches.dpi,
    vendor: '',
    sizeEntry: { units: unit, width: typed.width, height: typed.height },
  });
}

/** 12 × 8 is 3:2. */
function reducedRatio(width: number, height: number): string {
  const divisor = greatestCommonDivisor(Math.round(width * 100), Math.round(height * 100));
  const part = (side: number): string => {
    const text = ((side * 100) / divisor).toFixed(2);
    return text.endsWith('.00') ? text.slice(0, -3) : text;
  };
  return `${part(width)}:${part(height)}`;
}

function greatestCommonDivisor(a: number, b: number): number {
  return b === 0 ? a : greatestCommonDivisor(b, a % b);
}

/** The fields as the form shows them in this unit; what isn't a number stays as it was typed. */
export function inUnit(fields: CustomSizeFields, unit: LengthUnit): CustomSizeFields {
  const { unit: typedIn = unit } = fields;
  if (typedIn === unit) return fields;
  const converted = { ...fields, unit };
  for (const field of lengthFields) {
    const length = Number.parseFloat(fields[field]);
    if (Number.isFinite(length)) converted[field] = formatUnitNumber(fromInches(toInches(length, typedIn), unit), unit, unit === 'in' ? 5 : 3);
  }
  return converted;
}

/** The text that a length field shows after typing, or undefined when it doesn't accept what was typed. */
export function acceptLength(text: string): string | undefined {
  const withPoint = text.replace(',', '.'); // many keyboards have a comma where the point would be
  if (withPoint === '.') return '0.';
  return /^(0|[1-9]\d*)?(\.\d*)?$/.test(withPoint) ? withPoint : undefined;
}
