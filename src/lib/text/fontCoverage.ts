/** The characters (code points) that a TrueType font has, read from its "cmap" table. */
export function readFontCoverage(file: ArrayBuffer): ReadonlySet<number> {
  const data = new DataView(file);
  const characters = new Set<number>();
  const table = findTable(data, 'cmap');
  if (table === undefined) return characters;
  for (let i = 0; i < data.getUint16(table + 2); i++) {
    const isUnicode = [0, 3].includes(data.getUint16(table + 4 + 8 * i));
    const subtable = table + data.getUint32(table + 8 + 8 * i);
    const format = data.getUint16(subtable);
    if (isUnicode && format === 4) readSegments(data, subtable, characters);
    if (isUnicode && format === 12) readGroups(data, subtable, characters);
  }
  return characters;
}

function findTable(data: DataView, tag: string): number | undefined {
  for (let entry = 12; entry < 12 + 16 * data.getUint16(4); entry += 16) {
    const name = String.fromCharCode(...[0, 1, 2, 3].map(i => data.getUint8(entry + i)));
    if (name === tag) return data.getUint32(entry + 8);
  }
  return undefined;
}

/** Format 4: ranges of 16-bit characters. A range may have holes, where its glyph number is 0. */
function readSegments(data: DataView, at: number, characters: Set<number>): void {
  const doubleCount = data.getUint16(at + 6);
  const [ends, starts] = [at + 14, at + 16 + doubleCount];
  const [deltas, offsets] = [starts + doubleCount, starts + 2 * doubleCount];
  for (let i = 0; i < doubleCount; i += 2) {
    const start = data.getUint16(starts + i);
    const offset = data.getUint16(offsets + i);
    for (let character = start; character <= data.getUint16(ends + i) && character < 0xffff; character++) {
      const stored = offset === 0 ? character : data.getUint16(offsets + i + offset + 2 * (character - start));
      const glyph = stored === 0 ? 0 : (stored + data.getUint16(deltas + i)) % 0x10000;
      if (glyph !== 0) characters.add(character);
    }
  }
}

/** Format 12: ranges of characters of any size. */
function readGroups(data: DataView, at: number, characters: Set<number>): void {
  for (let i = 0; i < data.getUint32(at + 12); i++) {
    const group = at + 16 + 12 * i;
    const start = data.getUint32(group);
    const firstGlyph = data.getUint32(group + 8);
    for (let character = start; character <= data.getUint32(group + 4); character++) {
      const glyph = firstGlyph + character - start;
      if (glyph !== 0) characters.add(character);
    }
  }
}
