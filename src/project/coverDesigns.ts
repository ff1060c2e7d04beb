import { readCoverConfig } from '../lib/cover/readCoverConfig';
import { readSlots } from '../lib/readSlots';
import { isRecord, textOr } from '../lib/records';
import { normalizeTextOverlays } from '../lib/text/textOverlays';
import type { CoverPreset } from '../types/cover';
import type { Result } from '../types/results';
import { createUserCollection } from './userCollection';

/** The cover designs that the user saved. */
const designs = createUserCollection<{ coverPresets: readonly CoverPreset[] }>({
  name: 'useCoverPresets',
  thing: 'preset',
  empty: { coverPresets: [] },
  read: host =>
    host.loadCoverPresets().then(stored => {
      const presets: unknown = stored.presets;
      return { coverPresets: Array.isArray(presets) ? presets.flatMap(raw => readDesign(raw) ?? []) : [] };
    }),
});

export const useCoverPresets = (): readonly CoverPreset[] => designs.useContent().coverPresets;
export const { useIsLoading: useAreCoverPresetsLoading } = designs;

/** Nothing for a record that is no design; it stays in the user's file. */
function readDesign(raw: unknown): CoverPreset | undefined {
  if (!isRecord(raw) || !textOr(raw.id, null)) return undefined;
  const { updatedAt } = raw;
  return {
    id: String(raw.id),
    name: textOr(raw.name, 'Cover'),
    coverConfig: readCoverConfig(raw.coverConfig),
    layout: readSlots(raw.layout),
    textOverlays: normalizeTextOverlays(raw.textOverlays),
    ...(typeof updatedAt === 'string' && { updatedAt }),
  };
}

export function savePreset(preset: CoverPreset): Promise<Result> {
  return designs.change('saving', host => host.saveCoverPreset(preset));
}

export function deletePreset(id: string): Promise<Result> {
  return designs.change('deleting', host => host.deleteCoverPreset(id));
}
