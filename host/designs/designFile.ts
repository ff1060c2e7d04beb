import { readFileSync } from 'node:fs';
import { errorCode } from '../../src/lib/errors';
import { isFiniteNumber, isRecord, type UnknownRecord } from '../../src/lib/records';
import { fail, type Result } from '../../src/types/results';
import type { Log } from '../context';
import { fileErrorText } from '../files/fileErrorText';
import { setAside } from '../files/setAside';
import { writeFileSafelySync } from '../files/writeFileSafely';

interface DesignFile {
  path: string;
  /** What the user calls its content: "layouts". */
  content: string;
  /** The file's lists, each with the version that a file needs to hold it. The highest is the newest version that we know. */
  lists: Record<string, number>;
}

type Reading = { state: 'missing' | 'damaged' } | { state: 'closed'; error: string } | { state: 'open'; file: UnknownRecord };

/**
 * A file with lists of records that the user keeps for all projects. Records are known by their `id`. Each change reads the
 * file and is on disk when the call returns, so that no two changes mix.
 */
export function openDesignFile({ path, content, lists }: DesignFile, log: Log) {
  const newestVersion = Math.max(...Object.values(lists));

  function parse(): unknown {
    try {
      return JSON.parse(readFileSync(path, 'utf8'));
    } catch (cause) {
      if (cause instanceof SyntaxError) return undefined;
      throw cause;
    }
  }

  function read(): Reading {
    let file: unknown;
    try {
      file = parse();
    } catch (cause) {
      if (errorCode(cause) === 'ENOENT') return { state: 'missing' };
      log.error('[Main Process] Not readable:', path, cause);
      return { state: 'closed', error: `Your saved ${content} can't be read. ${fileErrorText(cause)}` };
    }
    if (isRecord(file) && isFiniteNumber(file.version) && file.version > newestVersion) {
      return { state: 'closed', error: `Your saved ${content} come from a newer version of Kestrolia Designer. Please update the program to change them.` };
    }
    if (!isRecord(file)) return { state: 'damaged' };
    const hasLists = Object.keys(lists).every(list => file[list] === undefined || Array.isArray(file[list]));
    return hasLists ? { state: 'open', file } : { state: 'damaged' };
  }

  function listIn(reading: Reading, list: string): readonly unknown[] {
    return reading.state === 'open' ? ((reading.file[list] ?? []) as unknown[]) : [];
  }

  function write(reading: Reading, list: string, records: readonly unknown[]): Result {
    const version = lists[list] ?? newestVersion;
    try {
      if (reading.state === 'damaged') log.warn(`[Main Process] The saved ${content} were damaged and start anew. The old file is now`, setAside(path));
      const [firstList = list] = Object.keys(lists);
      const file = reading.state === 'open' ? reading.file : { version, [firstList]: [] };
      const needsVersion = records.length > 0 && !(isFiniteNumber(file.version) && file.version >= version);
      writeFileSafelySync(path, JSON.stringify({ ...file, ...(needsVersion && { version }), [list]: records }, null, 2));
      return { success: true };
    } catch (cause) {
      log.error('[Main Process] Not written:', path, cause);
      return fail(`Your ${content} couldn't be saved. ${fileErrorText(cause)}`);
    }
  }

  return {
    /** The file as it is, also one of a newer version; undefined when there is none that can be read. */
    load(): UnknownRecord | undefined {
      try {
        const file = parse();
        return isRecord(file) ? file : undefined;
      } catch {
        return undefined; // a change says what is wrong
      }
    },

    /** A record that is there already keeps its place and the time when it was created. */
    save<Design extends { id: string }>(list: string, design: Design): Result<{ design: Design }> {
      if (!isRecord(design) || typeof design.id !== 'string') return fail(`This can't be saved among your ${content}.`);
      const reading = read();
      if (reading.state === 'closed') return fail(reading.error);
      const records = listIn(reading, list);
      const index = records.findIndex(hasId(design.id));
      const earlier = records[index] as UnknownRecord | undefined;
      const now = new Date().toISOString();
      const stored = { ...design, createdAt: earlier?.createdAt ?? now, updatedAt: now };
      const written = write(reading, list, earlier ? records.with(index, stored) : [...records, stored]);
      return written.success ? { success: true, design: stored } : written;
    },

    remove(list: string, id: unknown): Result {
      const reading = read();
      if (reading.state === 'closed') return fail(reading.error);
      const records = listIn(reading, list);
      const remaining = records.filter(record => !hasId(id)(record));
      return remaining.length < records.length ? write(reading, list, remaining) : { success: true };
    },

    /** `notFound` and `noFile` say why nothing could be renamed. */
    rename<Design>(
      list: string,
      id: unknown,
      name: unknown,
      { notFound, noFile = notFound }: { notFound: string; noFile?: string },
    ): Result<{ design: Design }> {
      const reading = read();
      if (reading.state === 'closed') return fail(reading.error);
      const records = listIn(reading, list);
      const index = records.findIndex(hasId(id));
      if (index < 0 || typeof name !== 'string') return fail(reading.state === 'missing' ? noFile : notFound);
      const stored = { ...(records[index] as Design), name, updatedAt: new Date().toISOString() };
      const written = write(reading, list, records.with(index, stored));
      return written.success ? { success: true, design: stored } : written;
    },
  };
}

function hasId(id: unknown): (record: unknown) => boolean {
  return record => isRecord(record) && record.id === id;
}
