/**
 * A client's name as the proofing service takes it: letters and numbers of any script and a few marks; emoji are left out, with the
 * signs that colour or frame them. Accents and vowel signs may be characters of their own, and many keyboards write a curly apostrophe.
 */
export function cleanClientName(name: string): string {
  return name
    .replaceAll('’', "'")
    .replace(/[^\p{L}\p{M}\p{N}\s&',.-]|\p{Me}|[\uFE0E\uFE0F]/gu, '')
    .trim();
}
