/** A section of the panel as the search knows it. */
export interface SearchedSection {
  title: string;
  partOf?: string | undefined;
  /** What users may call the settings in it. */
  words: string;
  /** Its texts on screen: one for each piece, without line breaks. */
  texts: readonly string[];
}

export interface FoundSection<Section> {
  section: Section;
  /** Where the words alone didn't lead here: what was found, and the text around it. */
  match?: { token: string; before: string; found: string; after: string };
}

const snippetBefore = 24;
const snippetAfter = 36;

/**
 * The sections that have all the words looked for, in their title and `words` or in what they show; the former come first.
 * Without a search it lists them all.
 */
export function findSettings<Section extends SearchedSection>(sections: readonly Section[], search: string): FoundSection<Section>[] {
  const tokens = tokensOf(search);
  const [byWords, byText]: [FoundSection<Section>[], FoundSection<Section>[]] = [[], []];
  for (const section of sections) {
    const words = `${section.title} ${section.partOf ?? ''} ${section.words}`.toLowerCase();
    const token = tokens.find(candidate => !words.includes(candidate));
    if (token === undefined) {
      byWords.push({ section });
      continue;
    }
    const text = section.texts.join(' ');
    const lowerText = text.toLowerCase();
    if (tokens.every(candidate => words.includes(candidate) || lowerText.includes(candidate))) {
      byText.push({ section, match: { token, ...snippet(text, lowerText.indexOf(token), token.length) } });
    }
  }
  return [...byWords, ...byText];
}

export function tokensOf(search: string): string[] {
  return search.toLowerCase().split(/\s+/).filter(Boolean);
}

function snippet(text: string, at: number, length: number): { before: string; found: string; after: string } {
  const end = at + length;
  const before = text.slice(Math.max(0, at - snippetBefore), at).trimStart();
  const after = text.slice(end, end + snippetAfter).trimEnd();
  return {
    before: at > snippetBefore ? `…${before}` : before,
    found: text.slice(at, end),
    after: end + snippetAfter < text.length ? `${after}…` : after,
  };
}
