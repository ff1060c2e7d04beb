import { closeSync, fstatSync, mkdirSync, openSync, renameSync, writeSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { inspect } from 'node:util';
import type { Log } from '../context';
import { sanitizeError, sanitizeLogArgs } from './sanitize';

const largestFileBytes = 5 * 1024 * 1024;

type Level = 'error' | 'warn' | 'info';

interface LogNeeds {
  /** The user data folder. */
  folder: string;
  isPackaged: boolean;
  version: string;
}

export function logFilePath(userDataFolder: string): string {
  return join(userDataFolder, 'logs', 'main.log');
}

/**
 * The program's log. A packaged build writes warnings and errors alone, and takes the home folder, queries of addresses and
 * e-mail addresses out of every line by itself; a development build writes everything, to the console too.
 */
export function createLog({ folder, isPackaged, version }: LogNeeds): Log {
  const write = openLogFile(logFilePath(folder));
  write(''); // so that the file is there when the menu shows it

  function add(level: Level, values: readonly unknown[]): void {
    const shown = isPackaged ? sanitizeLogArgs(values) : values;
    const text = shown.map(value => (typeof value === 'string' ? value : inspect(value, { depth: 4 }))).join(' ');
    if (!isPackaged) console[level](text);
    if (!isPackaged || level !== 'info') write(`[${timeText(new Date())}] [${level}] ${text}\n`);
  }

  const log: Log = {
    info: (...values) => add('info', values),
    warn: (...values) => add('warn', values),
    error: (...values) => add('error', values),
  };
  log.info('='.repeat(60));
  log.info(`Kestrolia Designer starting - v${version}`);
  log.info(`Platform: ${process.platform}, Arch: ${process.arch}`);
  log.info(`Node: ${process.versions.node}, V8: ${process.versions.v8}`);
  log.info('='.repeat(60));
  return log;
}

/** What nothing else caught is written down, and the host goes on. */
export function logStrayErrors(log: Log, isPackaged: boolean): void {
  const shown = (cause: unknown): unknown => (isPackaged ? sanitizeError(cause) : cause); // a thrown record may hold anything
  // the terminal or program that read our output may end first: each line would fail, be reported in another line, and so on for ever
  for (const output of [process.stdout, process.stderr]) output.on('error', () => undefined);
  process.on('uncaughtException', error => log.error('Uncaught Exception:', shown(error)));
  process.on('unhandledRejection', reason => log.error('Unhandled Rejection:', shown(reason)));
}

/** Lines are on disk when the call returns. A full file becomes "main.old.log". A log that can't be written stops nobody. */
function openLogFile(path: string): (line: string) => void {
  let file: number | undefined;
  let size = 0;

  function open(): number {
    mkdirSync(dirname(path), { recursive: true });
    const opened = openSync(path, 'a');
    size = fstatSync(opened).size;
    return opened;
  }

  return line => {
    try {
      const bytes = Buffer.from(line);
      file ??= open();
      if (size > 0 && size + bytes.length > largestFileBytes) {
        closeSync(file);
        file = undefined;
        renameSync(path, path.replace(/\.log$/, '.old.log'));
        file = open();
      }
      size += writeSync(file, bytes);
    } catch {
      // there is no better place to report it
    }
  };
}

function timeText(time: Date): string {
  const two = (value: number): string => String(value).padStart(2, '0');
  const day = [time.getFullYear(), two(time.getMonth() + 1), two(time.getDate())].join('-');
  const clock = [time.getHours(), time.getMinutes(), time.getSeconds()].map(two).join(':');
  return `${day} ${clock}.${String(time.getMilliseconds()).padStart(3, '0')}`;
}
