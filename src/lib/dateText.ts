/** "Jun 5, 2026" in the user's language; undefined for a text that is no date. */
export function dateText(
  date: string | undefined,
  options: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' },
): string | undefined {
  const isDay = /^\d{4}-\d\d-\d\d$/.test(date ?? '');
  const time = new Date(isDay ? `${date}T00:00` : date || Number.NaN); // alone it would mean midnight in Greenwich, the day before in America
  return Number.isNaN(time.getTime()) ? undefined : inOwnDirection(time.toLocaleDateString(undefined, options));
}

/** Keeps the parts of an Arabic, Hebrew or Persian date in their order: between English words it would fall apart. */
export function inOwnDirection(text: string): string {
  return /[\u0590-\u08ff\u200f]/.test(text) ? `\u2067${text}\u2069` : text;
}
