/** "Jun 5, 2026" in the user's language; undefined for a text that is no date. */
export function dateText(
  date: string | undefined,
  options: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' },
): string | undefined {
  const time = new Date(date || Number.NaN);
  return Number.isNaN(time.getTime()) ? undefined : time.toLocaleDateString(undefined, options);
}
