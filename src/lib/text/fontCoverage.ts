/** The characters (code points) that a TrueType font has, each with the number of its glyph, read from its "cmap" table. */
export function readFontCoverage(file: ArrayBuffer): ReadonlyMap<number, number> {
  const data = new DataView(file);
  const characters = new Map<number, number>();
  const entry = findTableEntry(data, 'cmap');
  if (entry === undefined) return characters;
  const table = data.getUint32(entry + 8);
  for (let i = 0; i < data.getUint16(table + 2); i++) {
    const isUnicode = [0, 3].includes(data.getUint16(table + 4 + 8 * i));
    const subtable = table + data.getUint32(table + 8 + 8 * i);
    const format = data.getUint16(subtable);
    if (isUnicode && format === 4) readSegments(data, subtable, characters);
    if (isUnicode && format === 12) readGroups(data, subtable, characters);
  }
  return characters;
}

/** Where the font's list of tables says how long this one is, and where it begins. */
function findTableEntry(data: DataView, tag: string): number | undefined {
  for (let entry = 12; entry < 12 + 16 * data.getUint16(4); entry += 16) {
    const name = String.fromCharCode(...[0, 1, 2, 3].map(i => data.getUint8(entry + i)));
    if (name === tag) return entry;
  }
  return undefined;
}

/** Format 4: ranges of 16-bit characters. A range may have holes, where its glyph number is 0. */
function readSegments(data: DataView, at: number, characters: Map<number, number>): void {
  const doubleCount = data.getUint16(at + 6);
  const [ends, starts] = [at + 14, at + 16 + doubleCount];
  const [deltas, offsets] = [starts + doubleCount, starts + 2 * doubleCount];
  for (let i = 0; i < doubleCount; i += 2) {
    const start = data.getUint16(starts + i);
    const offset = data.getUint16(offsets + i);
    for (let character = start; character <= data.getUint16(ends + i) && character < 0xffff; character++) {
      const stored = offset === 0 ? character : data.getUint16(offsets + i + offset + 2 * (character - start));
      const glyph = stored === 0 ? 0 : (stored + data.getUint16(deltas + i)) % 0x10000;
      if (glyph !== 0) characters.set(character, glyph);
    }
  }
}

/** Format 12: ranges of characters of any size. */
function readGroups(data: DataView, at: number, characters: Map<number, number>): void {
  for (let i = 0; i < data.getUint32(at + 12); i++) {
    const group = at + 16 + 12 * i;
    const start = data.getUint32(group);
    const firstGlyph = data.getUint32(group + 8);
    for (let character = start; character <= data.getUint32(group + 4); character++) {
      const glyph = firstGlyph + character - start;
      if (glyph !== 0) characters.set(character, glyph);
    }
  }
}

/** Blanks, hyphens and what nobody sees look the same in every font. */
const plain = [[0, 0x20], [0x7f, 0xa0], [0xad, 0xad], [0x1680, 0x1680], [0x2000, 0x2011], [0x2028, 0x202f], [0x205f, 0x206f], [0x3000, 0x3000], [0xfe00, 0xfe0f], [0xfeff, 0xfeff], [0xe0000, 0xe0fff]] as const;

/** A copy of a font that shows one sign for every character. Behind another font it stands in for what that lacks. */
export function withOneSign(file: ArrayBuffer, sign: string): ArrayBuffer {
  const glyph = readFontCoverage(file).get(sign.codePointAt(0)!) ?? 0;
  const others = plain.map(([, last], index) => [last + 1, (plain[index + 1]?.[0] ?? 0x110000) - 1] as const);
  const table = Math.ceil(file.byteLength / 4) * 4;
  const length = 12 + 16 + 12 * others.length;
  const copy = new Uint8Array(table + length);
  copy.set(new Uint8Array(file));
  const data = new DataView(copy.buffer);
  const entry = findTableEntry(data, 'cmap')!;
  data.setUint32(entry + 8, table);
  data.setUint32(entry + 12, length);
  // one subtable for all of Unicode, of the kind that gives many characters one glyph
  [0, 1, 3, 10].forEach((value, index) => data.setUint16(table + 2 * index, value));
  data.setUint32(table + 8, 12);
  data.setUint16(table + 12, 13);
  [length - 12, 0, others.length, ...others.flatMap(([first, last]) => [first, last, glyph])].forEach((value, index) => data.setUint32(table + 16 + 4 * index, value));
  return copy.buffer;
}
