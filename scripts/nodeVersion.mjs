// Ends with one sentence where this Node is too old for the program's packages, before anything fails for want of a newer one.
import { readFileSync } from 'node:fs';

const { node: needed } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8')).engines;

if (!satisfies(process.versions.node, needed)) {
  console.error(
    `Kestrolia Designer needs Node.js ${needed.replace(/\^|>=|\.0\b/g, '').replace(' ||', ', or')} and later; this is ${process.versions.node}. Please install a newer one from nodejs.org.`,
  );
  process.exit(1);
}

/** For ranges such as "^20.19.0 || >=22.12.0". */
export function satisfies(version, range) {
  const [major, minor] = numbersOf(version);
  return range.split('||').some(part => {
    const [leastMajor, leastMinor] = numbersOf(part);
    return major === leastMajor ? minor >= leastMinor : major > leastMajor && part.includes('>=');
  });
}

function numbersOf(text) {
  return text.match(/\d+/g).map(Number);
}
