import { nameInPath } from '../lib/fileName';
import { coverNumber } from '../lib/spreads/spreadNumber';
import { exportFormats } from './exportFormats';
import type { ExportJob, ExportOutcome } from './exportJob';

/** What the user is told at the end. `flaws`: the export is there, and what it lacks. `problem`: there is none, or it isn't whole. */
export type ExportReport = { success: string } | { flaws: string } | { problem: string };

export function reportOf(job: ExportJob, outcome: ExportOutcome): ExportReport {
  const { cover, spreads } = job;
  const { name, isOneFile } = exportFormats[job.format];
  const { written, failures, keptBeside = [], missing, cover: coverEnd, endedBy } = outcome;
  const [reason] = failures;
  const hasCover = coverEnd === 'written';
  const coverProblem = typeof coverEnd === 'object' ? `Error rendering cover: ${coverEnd.problem}` : undefined;
  if (endedBy) {
    const all = [...(cover ? [cover] : []), ...spreads].reduce((sum, { sheets }) => sum + sheets.length, 0);
    return { problem: `${name} Export Failed: ${endedBy} ${written + (hasCover ? cover!.sheets.length : 0)} of ${all} files had been written.` };
  }
  // the cover counts as one, also when it makes two files
  const [items, errors] = [written + (hasCover ? 1 : 0), failures.length + (coverProblem ? 1 : 0)];
  const result = isOneFile
    ? placesText(name, writtenPlaces(job, outcome), hasCover)
    : `exported ${hasCover ? 'cover and ' : ''}${written} spread ${name}(s) to the selected folder.`;
  const reasons = [coverProblem, reason].filter(Boolean).join(' ');
  if (isOneFile && reason) return { problem: [`${name} Export Failed: ${reason}`, coverProblem, result].filter(Boolean).join('\n') };
  if (items === 0) return { problem: isOneFile ? reasons : `Failed to export ${errors} item(s). ${reasons}` };

  const flaws = [
    isOneFile ? coverProblem : errors > 0 && `Exported ${items} item(s) with ${errors} error(s). ${reasons}`,
    missing.length > 0 && missingText(missing.toSorted((a, b) => a.number - b.number)),
    ...keptBeside.map(({ wanted, path }) => `Another program has "${nameInPath(wanted)}" open, so the new ${name} is called "${nameInPath(path)}".`),
  ].filter(Boolean);
  const rest = isOneFile ? result : errors === 0 && `${flaws.length === 0 ? 'Successfully' : 'All else is there:'} ${result}`;
  const leftOver = job.leftOver?.length ? leftOverText(job.leftOver) : undefined;
  if (flaws.length === 0 && !leftOver) return { success: `${rest}` };
  return { flaws: [...flaws, rest, leftOver].filter(Boolean).join('\n') };
}

/** Where the files or their folder lie: not where the user wanted them when another program held the old ones. */
export function writtenPlaces({ format, path, coverPath }: ExportJob, { keptBeside = [], cover, written }: ExportOutcome): { book?: string; cover?: string } {
  const placeOf = (chosen: string): string => keptBeside.find(({ wanted }) => wanted === chosen)?.path ?? chosen;
  return {
    ...(cover === 'written' && coverPath && { cover: placeOf(coverPath) }),
    ...(path && (written > 0 || !exportFormats[format].isOneFile) && { book: placeOf(path) }),
  };
}

function placesText(name: string, { book, cover }: ReturnType<typeof writtenPlaces>, hasCover: boolean): string {
  const aside = !hasCover ? '' : cover ? ' (cover exported separately)' : ' (with cover included)';
  return [cover && `Cover ${name} exported to ${cover}.`, book && `Book ${name} exported to ${book}${aside}.`].filter(Boolean).join(' ');
}

function leftOverText(names: readonly string[]): string {
  return `The folder also holds ${listed(names)} of an earlier export. Whoever prints all that lies there would print ${names.length === 1 ? 'it' : 'them'} too.`;
}

const mostNames = 5;

/** The first of many names. */
export function listed(names: readonly string[]): string {
  return `${names.slice(0, mostNames).join(', ')}${names.length > mostNames ? ` and ${names.length - mostNames} more` : ''}`;
}

function missingText(missing: ExportOutcome['missing']): string {
  const numbers = [...new Set(missing.map(({ number }) => number))];
  const inside = numbers.filter(number => number !== coverNumber);
  const spreads = inside.length > 1 ? `spreads ${inside.slice(0, -1).join(', ')} and ${inside.at(-1)}` : inside.map(number => `spread ${number}`).join('');
  const places = [numbers.includes(coverNumber) && 'the cover', spreads].filter(Boolean).join(' and on ');
  const names = [...new Set(missing.map(({ name }) => name))];
  return `${missing.length === 1 ? "A photo or background couldn't be read and is" : `${missing.length} photos or backgrounds couldn't be read and are`} missing on ${places}: ${listed(names)}.`;
}
