import type { LengthUnit } from '../types/book';

/** In the order in which unit choices are shown. */
export const lengthUnits = ['in', 'cm', 'mm'] as const satisfies readonly LengthUnit[];

export const lengthUnitNames: Readonly<Record<LengthUnit, string>> = { in: 'Inches', cm: 'Centimeters', mm: 'Millimeters' };

export const unitsPerInch: Readonly<Record<LengthUnit, number>> = { in: 1, cm: 2.54, mm: 25.4 };

const suffixes: Readonly<Record<LengthUnit, string>> = { in: '″', cm: ' cm', mm: ' mm' };

export function toInches(value: number, unit: LengthUnit): number {
  return value / unitsPerInch[unit];
}

export function fromInches(inches: number, unit: LengthUnit): number {
  return inches * unitsPerInch[unit];
}

/** With as many decimals as the unit needs at this size, or with those given; zeros at the end are cut. */
export function formatUnitNumber(value: number, unit: LengthUnit, decimals = usualDecimals(value, unit)): string {
  if (!Number.isFinite(value)) return '';
  const fixed = value.toFixed(decimals);
  const short = fixed.includes('.') ? fixed.replace(/\.?0+$/, '') : fixed;
  return short === '-0' ? '0' : short;
}

function usualDecimals(value: number, unit: LengthUnit): number {
  const size = Math.abs(value);
  if (unit === 'mm') return size < 10 ? 3 : size < 100 ? 2 : 1;
  if (unit === 'cm') return size < 1 ? 4 : size < 10 ? 3 : 2;
  return 3;
}

export function formatLengthValue(inches: number, unit: LengthUnit, decimals?: number): string {
  return formatUnitNumber(fromInches(inches, unit), unit, decimals);
}

export function formatLengthWithUnit(inches: number, unit: LengthUnit, decimals?: number): string {
  return formatLengthValue(inches, unit, decimals) + suffixes[unit];
}

/** `12″ × 8″`, but `30.48 × 20.32 cm` */
export function formatDimensions(width: string, height: string, unit: LengthUnit): string {
  const suffix = suffixes[unit];
  return unit === 'in' ? `${width}${suffix} × ${height}${suffix}` : `${width} × ${height}${suffix}`;
}

export function formatDimensionsInUnit(widthIn: number, heightIn: number, unit: LengthUnit, decimals?: number): string {
  return formatDimensions(formatLengthValue(widthIn, unit, decimals), formatLengthValue(heightIn, unit, decimals), unit);
}
