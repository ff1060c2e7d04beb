/** Reading data from outside: project files, messages, stored settings. */

export type UnknownRecord = Record<string, unknown>;

export function isRecord(value: unknown): value is UnknownRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isFiniteNumber(value: unknown): value is number {
  return typeof value === 'number' && Number.isFinite(value);
}

/** A size, place, angle or factor. Larger numbers are damage, and what is worked out from them would overflow. */
export function isMeasure(value: unknown): value is number {
  return isFiniteNumber(value) && Math.abs(value) <= 1e6;
}

export function textOr<Fallback>(value: unknown, fallback: Fallback): string | Fallback {
  return typeof value === 'string' && value !== '' ? value : fallback;
}

export function numberOr<Fallback>(value: unknown, fallback: Fallback): number | Fallback {
  return isFiniteNumber(value) ? value : fallback;
}

export function measureOr<Fallback>(value: unknown, fallback: Fallback): number | Fallback {
  return isMeasure(value) ? value : fallback;
}

/** Whether two records hold the same. What they share is not looked into. */
export function isSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b || Array.isArray(a) !== Array.isArray(b)) return false;
  const [inA, inB] = [a as UnknownRecord, b as UnknownRecord];
  return [...new Set([...Object.keys(a), ...Object.keys(b)])].every(key => isSame(inA[key], inB[key]));
}

/** The record with these facts; the same record when it holds them already. */
export function updated<Value extends object, Facts extends Partial<Value>>(record: Value, facts: Facts): Value & Facts {
  const changed = { ...record, ...facts };
  return isSame(changed, record) ? (record as Value & Facts) : changed;
}

/** The list with `change` made to each of its records; the same list when that changes none. */
export function changeEach<Value>(list: readonly Value[], change: (value: Value) => Value): readonly Value[] {
  const changed = list.map(change);
  return changed.every((value, index) => value === list[index]) ? list : changed;
}

/** What `change` makes of a record, worked out once: records that versions of a project share stay shared. */
export function once<Value extends object>(known: WeakMap<Value, Value>, value: Value, change: (value: Value) => Value): Value {
  let changed = known.get(value);
  if (!changed) known.set(value, (changed = change(value)));
  return changed;
}

export function clamp(value: number, min: number, max: number): number {
  return Math.min(max, Math.max(min, value));
}
