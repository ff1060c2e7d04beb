const pieceLength = 250_000;

/**
 * The same text as `JSON.stringify(data, null, 2)`, made in pieces, so that a large book can be written
 * without a pause in everything else that the host does.
 */
export function* jsonInPieces(data: object): Generator<string> {
  const fields = Object.entries(data).filter(([, value]) => value !== undefined);
  if (Array.isArray(data) || fields.length === 0) return yield JSON.stringify(data, null, 2);
  let piece = '{';
  for (const [index, [key, value]] of fields.entries()) {
    piece += `${index === 0 ? '' : ','}\n  ${JSON.stringify(key)}: `;
    for (const part of valueInParts(value)) {
      piece += part;
      if (piece.length < pieceLength) continue;
      yield piece;
      piece = '';
    }
  }
  yield `${piece}\n}`;
}

function* valueInParts(value: unknown): Generator<string> {
  if (!Array.isArray(value) || value.length === 0) return yield indented(value, '  ');
  for (const [index, entry] of value.entries()) yield `${index === 0 ? '[' : ','}\n    ${indented(entry, '    ')}`;
  yield '\n  ]';
}

function indented(value: unknown, by: string): string {
  return (JSON.stringify(value, null, 2) ?? 'null').replaceAll('\n', `\n${by}`); // a text in JSON holds no line break of its own
}
