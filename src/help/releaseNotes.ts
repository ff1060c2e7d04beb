/** The items of release notes, which stand on lines of their own or between "|", with or without bullets. */
export function releaseNoteItems(notes: string): string[] {
  return notes
    .split(/[|\r\n]/)
    .map(item => item.trim().replace(/^[•*-]\s*/, ''))
    .filter(Boolean);
}
