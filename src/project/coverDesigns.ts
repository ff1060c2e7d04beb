import { useEffect } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { readCoverConfig } from '../lib/cover/readCoverConfig';
import { messageOf } from '../lib/errors';
import { hostBridge } from '../lib/hostBridge';
import { isFiniteNumber, isRecord, textOr } from '../lib/records';
import { normalizeTextOverlays } from '../lib/text/textOverlays';
import type { HostBridge } from '../types/bridge';
import type { CoverPreset } from '../types/cover';
import { fail, type Result } from '../types/results';
import type { PlaceholderRect } from '../types/templates';

const designs = createStore<{ coverPresets: readonly CoverPreset[] }>(() => ({ coverPresets: [] }));

/** The cover designs that the user saved, in the order of saving. They are the same in every project, and read again for whoever begins to show them. */
export function useCoverPresets(): readonly CoverPreset[] {
  useEffect(() => void refreshPresets(), []);
  return useStore(designs, state => state.coverPresets);
}

let lastLoad = 0;

async function refreshPresets(): Promise<void> {
  const host = hostBridge();
  if (!host.loadCoverPresets) return console.warn('[useCoverPresets] loadCoverPresets is missing.');
  const load = ++lastLoad;
  const stored = await host.loadCoverPresets().catch((cause: unknown) => console.error('[useCoverPresets] Error loading presets:', cause));
  if (load !== lastLoad) return; // a later answer holds the later changes
  const presets: unknown = stored?.presets;
  designs.setState({ coverPresets: Array.isArray(presets) ? presets.flatMap(raw => readDesign(raw) ?? []) : [] });
}

/** Nothing for a record that is no design; it stays in the user's file. */
function readDesign(raw: unknown): CoverPreset | undefined {
  if (!isRecord(raw) || !textOr(raw.id, null)) return undefined;
  const { layout, updatedAt } = raw;
  return {
    id: String(raw.id),
    name: textOr(raw.name, 'Cover'),
    coverConfig: readCoverConfig(raw.coverConfig),
    layout: Array.isArray(layout) ? layout.filter(isBox).map(({ id, x, y, width, height }) => ({ id, x, y, width, height })) : [],
    textOverlays: normalizeTextOverlays(raw.textOverlays),
    ...(typeof updatedAt === 'string' && { updatedAt }),
  };
}

/** A box must show something of its photo. */
function isBox(raw: unknown): raw is PlaceholderRect {
  if (!isRecord(raw) || !textOr(raw.id, null)) return false;
  const { x, y, width, height } = raw;
  if (!isFiniteNumber(x) || !isFiniteNumber(y) || !isFiniteNumber(width) || !isFiniteNumber(height)) return false;
  return width > 0 && height > 0 && x < 1 && y < 1 && x + width > 0 && y + height > 0;
}

export function savePreset(preset: CoverPreset): Promise<Result> {
  return change('saving', host => host.saveCoverPreset?.(preset));
}

export function deletePreset(id: string): Promise<Result> {
  return change('deleting', host => host.deleteCoverPreset?.(id));
}

async function change(doing: string, call: (host: Partial<HostBridge>) => Promise<Result> | undefined): Promise<Result> {
  try {
    const answer = await call(hostBridge());
    if (!answer) return fail('The host bridge is not available. Please restart Kestrolia and try again.');
    if (answer.success) await refreshPresets();
    return answer;
  } catch (cause) {
    console.error(`[useCoverPresets] Error ${doing} preset:`, cause);
    return fail(messageOf(cause));
  }
}
