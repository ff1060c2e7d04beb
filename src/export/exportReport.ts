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
  const coverProblem = typeof coverEnd === 'object' && `Error rendering cover: ${coverEnd.problem}`;
  if (endedBy) {
    const all = [...(cover ? [cover] : []), ...spreads].reduce((sum, { sheets }) => sum + sheets.length, 0);
    return { problem: `${name} Export Failed: ${endedBy} ${written + (hasCover ? cover!.sheets.length : 0)} of ${all} files had been written.` };
  }
  if (written === 0 && !hasCover) return { problem: reason ? `Failed to export ${failures.length} item(s). ${reason}` : `${coverProblem}` };

  const flaws = [
    reason && `Exported ${written} item(s) with ${failures.length} error(s). ${reason}`,
    coverProblem,
    missing.length > 0 && missingText(missing.toSorted((a, b) => a.number - b.number)),
    ...keptBeside.map(({ wanted, path }) => `Another program has "${nameInPath(wanted)}" open, so the new ${name} is called "${nameInPath(path)}".`),
  ].filter(Boolean);
  const files = `exported ${hasCover ? 'cover and ' : ''}${written} spread ${name}(s) to the selected folder.`;
  const result = isOneFile
    ? placesText(name, writtenPlaces(job, outcome), hasCover)
    : flaws.length === 0
      ? `Successfully ${files}`
      : !reason && `All else is there: ${files}`;
  return flaws.length === 0 ? { success: `${result}` } : { flaws: [...flaws, result].filter(Boolean).join('\n') };
}

/** Where the files or their folder lie: not where the user wanted them when another program held the old ones. */
export function writtenPlaces({ path, coverPath }: ExportJob, { keptBeside = [], cover }: ExportOutcome): { book?: string; cover?: string } {
  const placeOf = (chosen: string): string => keptBeside.find(({ wanted }) => wanted === chosen)?.path ?? chosen;
  return {
    ...(cover === 'written' && coverPath && { cover: placeOf(coverPath) }),
    ...(path && { book: placeOf(path) }),
  };
}

function placesText(name: string, { book, cover }: ReturnType<typeof writtenPlaces>, hasCover: boolean): string {
  const aside = !hasCover ? '' : cover ? ' (cover exported separately)' : ' (with cover included)';
  return [cover && `Cover ${name} exported to ${cover}.`, book && `Book ${name} exported to ${book}${aside}.`].filter(Boolean).join(' ');
}

const mostNames = 5;

function missingText(missing: ExportOutcome['missing']): string {
  const numbers = [...new Set(missing.map(({ number }) => number))];
  const inside = numbers.filter(number => number !== coverNumber);
  const spreads = inside.length > 1 ? `spreads ${inside.slice(0, -1).join(', ')} and ${inside.at(-1)}` : inside.map(number => `spread ${number}`).join('');
  const places = [numbers.includes(coverNumber) && 'the cover', spreads].filter(Boolean).join(' and on ');
  const names = [...new Set(missing.map(({ name }) => name))];
  const rest = names.length > mostNames ? ` and ${names.length - mostNames} more` : '';
  return `${missing.length === 1 ? "A photo or background couldn't be read and is" : `${missing.length} photos or backgrounds couldn't be read and are`} missing on ${places}: ${names.slice(0, mostNames).join(', ')}${rest}.`;
}
