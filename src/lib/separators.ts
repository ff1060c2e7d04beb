/** Where entries of a menu are missing, separators would stand at an end or side by side. */
export function withoutLooseSeparators<Entry>(entries: readonly (Entry | 'separator')[]): (Entry | 'separator')[] {
  const kept = entries.filter((entry, index) => entry !== 'separator' || (index > 0 && entries[index - 1] !== 'separator'));
  return kept.at(-1) === 'separator' ? kept.slice(0, -1) : kept;
}
