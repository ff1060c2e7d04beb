import type { ColorLabel } from '../../src/types/photos';

/** The colour names as Lightroom writes them, and the names that Bridge and Camera Raw give the same five colours. */
const XMP_LABEL_TO_COLOR = new Map<string, ColorLabel>([
  ['red', 'Red'],
  ['yellow', 'Yellow'],
  ['green', 'Green'],
  ['blue', 'Blue'],
  ['purple', 'Purple'],
  ['select', 'Red'],
  ['second', 'Yellow'],
  ['approved', 'Green'],
  ['review', 'Blue'],
  ['to do', 'Purple'],
]);

/** The colour of a label that a photo editor wrote; none for a label that the user named himself. */
export function colorLabelFromXmp(label: unknown): ColorLabel | null {
  return (typeof label === 'string' && XMP_LABEL_TO_COLOR.get(label.trim().toLowerCase())) || null;
}
