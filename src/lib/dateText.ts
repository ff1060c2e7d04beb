/** "Jun 5, 2026" in the user's language; undefined for a text that is no date. */
export function dateText(
  date: string | undefined,
  options: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' },
): string | undefined {
  const isDay = /^\d{4}-\d\d-\d\d$/.test(date ?? '');
  const time = new Date(isDay ? `${date}T00:00` : date || Number.NaN); // alone it would mean midnight in Greenwich, the day before in America
  return Number.isNaN(time.getTime()) ? undefined : time.toLocaleDateString(undefined, options);
}
