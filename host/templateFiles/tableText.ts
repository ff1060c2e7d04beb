import { quoted } from '../../src/lib/templates/generateTemplateBlock';

const tokens = /\/\/.*|\/\*[^]*?\*\/|'(?:[^'\\\r\n]|\\[^])*'|"(?:[^"\\\r\n]|\\[^])*"|`(?:[^`\\]|\\[^])*`|-?\d+(?:\.\d+)?(?:e[+-]?\d+)?|[\w$]+|\s+|[^]/gi;
const isSpaceOrComment = /^(?:\s|\/[/*])/;

interface Token {
  text: string;
  at: number;
}

function readTokens(source: string): Token[] {
  return [...source.matchAll(tokens)].map(({ 0: text, index }) => ({ text, at: index })).filter(({ text }) => !isSpaceOrComment.test(text));
}

/** Where the record with this id begins and ends in a table, from brace to brace. Braces in texts and comments don't count. */
export function findRecord(source: string, id: string): { start: number; end: number } {
  const forms = [`"id":${JSON.stringify(id)}`, `id:${quoted(id)}`, `id:${JSON.stringify(id)}`];
  const found: { start: number; end: number; form: number }[] = [];
  const words = readTokens(source);
  let depth = 0;
  let record = { start: 0, end: 0, form: -1 };
  for (const [index, { text, at }] of words.entries()) {
    if (text === '{') {
      if (depth === 0) record = { start: at, end: 0, form: -1 };
      depth += 1;
    } else if (text === '}') {
      depth = Math.max(0, depth - 1);
      if (depth === 0) record.end = at + 1;
    } else if (depth === 1 && words[index + 1]?.text === ':') {
      // the record's own id; its photos have theirs one brace further in
      const form = forms.indexOf(`${text}:${words[index + 2]?.text}`);
      if (form >= 0) found.push(Object.assign(record, { form }));
    }
  }
  const best = forms.flatMap((_, form) => found.filter(candidate => candidate.form === form))[0];
  if (!best) throw new Error(source.includes(id) ? 'Could not find template start' : `Template with ID "${id}" not found in file`);
  if (best.end === 0) throw new Error('Could not find template end');
  return best;
}

/** The records of a table, read as plain values; nothing of it is run. */
export function readRecords(source: string): unknown[] {
  const list = source.slice(source.indexOf('= [') + 2, source.lastIndexOf(']') + 1);
  return JSON.parse(
    readTokens(list)
      .map(({ text }) => asJson(text))
      .join(''),
  ) as unknown[];
}

function asJson(token: string): string {
  if (/^[a-z_$]/i.test(token)) return JSON.stringify(token);
  if (!token.startsWith("'")) return token;
  const text = token.slice(1, -1).replace(/\\[^]|"/g, part => (part === "\\'" ? "'" : part === '"' ? '\\"' : part));
  return `"${text}"`;
}
