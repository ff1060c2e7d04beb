/** The shapes that placeholders are offered in, in the order of the menus. */
export const aspectPresets = [
  { label: '3:2', value: 3 / 2, caption: '3:2 (Horizontal)' },
  { label: '2:3', value: 2 / 3, caption: '2:3 (Vertical)' },
  { label: '1:1', value: 1, caption: '1:1 (Square)' },
  { label: '4:3', value: 4 / 3, caption: '4:3 (Standard)' },
  { label: '3:4', value: 3 / 4, caption: '3:4 (Standard Portrait)' },
  { label: '4:5', value: 4 / 5, caption: '4:5 (Portrait)' },
  { label: '5:4', value: 5 / 4, caption: '5:4 (Landscape)' },
  { label: '16:9', value: 16 / 9, caption: '16:9 (Widescreen)' },
  { label: '9:16', value: 9 / 16, caption: '9:16 (Tall)' },
  { label: '2:1', value: 2, caption: '2:1 (Panorama)' },
  { label: '1:2', value: 1 / 2, caption: '1:2 (Tall)' },
  { label: '3:1', value: 3, caption: '3:1 (Wide Panorama)' },
  { label: '1:3', value: 1 / 3, caption: '1:3 (Extra Tall)' },
] as const;

export type AspectLabel = (typeof aspectPresets)[number]['label'];

/** Width / height. */
export const aspectValue = (label: AspectLabel): number => aspectPresets.find(preset => preset.label === label)?.value ?? 1;

/** The label whose shape is nearest; of two equally near ones the wider. */
export function nearestAspectLabel(width: number, height: number): AspectLabel {
  const distance = (value: number): number => Math.abs(value - width / height);
  return aspectPresets.toSorted((a, b) => b.value - a.value).reduce((best, preset) => (distance(preset.value) < distance(best.value) ? preset : best)).label;
}
