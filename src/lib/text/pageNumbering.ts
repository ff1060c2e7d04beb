import type { PageNumberingSettings } from '../../types/text';
import { sliceLetters } from '../letters';
import { clamp, isFiniteNumber, isRecord } from '../records';

/** How pages can be numbered, in the order in which it is offered. */
const pageNumberFormats = ['numbers', 'upper-alpha', 'lower-alpha', 'upper-roman', 'lower-roman'] as const;

export const defaultPageNumberingSettings: PageNumberingSettings = {
  enabled: false,
  format: 'numbers',
  prefix: '',
  startAt: 1,
  cornerOffsetIn: 0,
  fontFamily: 'Inter',
  fontSizePct: 2,
  color: '#1A1A1A',
};

/** `legacyEnabled` is the switch of older files, which had nothing else. */
export function normalizePageNumberSettings(stored: unknown, legacyEnabled?: unknown): PageNumberingSettings {
  const raw = isRecord(stored) ? stored : {};
  const defaults = defaultPageNumberingSettings;
  return {
    enabled: typeof raw.enabled === 'boolean' ? raw.enabled : Boolean(legacyEnabled),
    format: pageNumberFormats.find(format => format === raw.format) ?? defaults.format,
    prefix: typeof raw.prefix === 'string' ? sliceLetters(raw.prefix.replace(/[\r\n]/g, ''), 0, 20) : defaults.prefix,
    startAt: isFiniteNumber(raw.startAt) ? clamp(Math.round(raw.startAt), 1, 9999) : defaults.startAt,
    cornerOffsetIn: isFiniteNumber(raw.cornerOffsetIn) ? clamp(raw.cornerOffsetIn, -0.75, 1.5) : defaults.cornerOffsetIn,
    fontFamily: typeof raw.fontFamily === 'string' && raw.fontFamily.trim() ? raw.fontFamily : defaults.fontFamily,
    fontSizePct: isFiniteNumber(raw.fontSizePct) ? clamp(raw.fontSizePct, 0.2, 100) : defaults.fontSizePct,
    color: typeof raw.color === 'string' && /^#[0-9a-f]{6}$/i.test(raw.color) ? raw.color : defaults.color,
  };
}
