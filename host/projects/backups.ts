import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, stat } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { prepareLoadedProject } from '../../src/lib/projectFile/prepareLoadedProject';
import { isRecord } from '../../src/lib/records';
import type { NewerBackup } from '../../src/types/files';
import type { Host, OpenProject } from '../context';
import { jsonInPieces } from '../files/jsonInPieces';
import { writeFileSafely } from '../files/writeFileSafely';
import { projectView } from '../menu/projectView';
import { readProjectFile } from './readProjectFile';

const BACKUP_INTERVAL_MS = 5 * 60_000;
const MAX_BACKUPS = 20;
const BACKUP_FOLDER_NAME = 'autosave backups';
const pageAnswerMs = 5000;
/** A backup that was written so long after the time in its name is somebody's project now. */
const laterWorkMs = 10 * 60_000;

/** What most disks allow, without the time and the endings. */
const longestNameBytes = 255 - '.backup.2026-03-07T09-05-30.ks'.length;

type ProjectPlace = NonNullable<OpenProject['current']>;

export interface Backups {
  /** Starts the five minutes anew. The first backup is made when they are over. */
  startTimer(): void;
  /** The system ends the program: what the editor holds now is written. */
  keepWork(): Promise<void>;
  /** The program ends. */
  stop(): void;
  /** Writes one now and removes the oldest beyond twenty. */
  write(project: ProjectPlace, data: object): Promise<void>;
  /**
   * Call it when the page sends a state to save, and what it answers once that is in the project's file: backups of earlier
   * states, whenever they end, hold nothing that the file lacks. When a project is opened they hold what the user gave up.
   */
  supersede(): () => void;
  /** The last backup of this project file since then. */
  loadNewer(file: string): Promise<NewerBackup | null>;
  /** Work on this project that was cut off in an earlier run of the program, and isn't in its file. */
  findCutOff(file: string): Promise<CutOffWork | undefined>;
  /** The user goes on with it. */
  resume(work: CutOffWork): void;
}

interface Backup {
  path: string;
  project: ProjectPlace;
  savedAt: number;
}

type CutOffWork = Backup & NewerBackup;

/** Copies of the open project as it stands in the editor, saved or not, in a folder beside the project file. */
export function createBackups(host: Host): Backups {
  const { bridge, folders, log, openProject, preferences, windows } = host;
  let timer: NodeJS.Timeout | undefined;
  let newer: (Backup & { state: number }) | undefined;
  let isCutOff = false;
  /** States are counted as the page sends them: backups and saves may end in another order. */
  let lastState = 0;
  let savedState = 0;

  function setNewer(backup: typeof newer): void {
    if (!backup && !newer) return;
    const { [newer?.project.file ?? '']: _, ...unsavedWork } = preferences.get('unsavedWork');
    if (backup) unsavedWork[backup.project.file] = { path: backup.path, savedAt: backup.savedAt };
    preferences.set('unsavedWork', unsavedWork);
    newer = backup;
  }

  async function performBackup(): Promise<void> {
    try {
      const answer = openProject.current && (await askPageForProject());
      const project = openProject.current; // only now: another one may have been opened while the page answered
      if (project && answer) await write(project, answer.data, answer.state);
    } catch (cause) {
      log.info('[Backup] Failed:', cause);
    }
  }

  /** Nothing when no editor is open, and when the last backup holds all there is. */
  function askPageForProject(): Promise<{ data: object; state: number } | undefined> {
    const page = windows.getMainWindow();
    if (!page?.isOpen || projectView.current !== 'editor') return Promise.resolve(undefined);
    return new Promise(resolve => {
      const limit = setTimeout(() => finish(undefined), pageAnswerMs);
      const stopListening = bridge.listen('project-state-response', (from, data: unknown) => {
        if (from.kind === 'project') finish(isRecord(data) ? { data, state: ++lastState } : undefined);
      });
      function finish(answer: { data: object; state: number } | undefined): void {
        clearTimeout(limit);
        stopListening();
        resolve(answer);
      }
      page.send('request-project-state-for-backup');
    });
  }

  async function write(project: ProjectPlace, data: object, state = ++lastState): Promise<void> {
    const time = new Date();
    const name = `${nameStart(project.file)}${time.toISOString().slice(0, 19).replaceAll(':', '-')}.ks`;
    async function writeIn(parent: string): Promise<void> {
      const folder = join(parent, BACKUP_FOLDER_NAME);
      await mkdir(folder).catch(() => undefined); // it is there already, or the project's folder has gone, which must not begin anew
      const path = join(folder, name);
      await writeFileSafely(path, jsonInPieces(data));
      if (state > savedState) setNewer({ path, project, savedAt: time.getTime(), state });
      await rotateBackups(folder, project.file);
    }
    try {
      await writeIn(project.folder);
    } catch (cause) {
      log.info('[Backup] The project\'s own disk is full, write-protected or gone:', cause);
      await writeIn(folders.userData);
    }
  }

  async function rotateBackups(folder: string, projectFile: string): Promise<void> {
    for (const path of (await listBackups(folder, projectFile)).slice(MAX_BACKUPS)) {
      if (await isWorkedIn(path)) continue;
      await rm(path).catch((cause: unknown) => log.info('[Backup Rotation] Not deleted:', path, cause));
    }
  }

  return {
    startTimer() {
      clearInterval(timer);
      timer = setInterval(performBackup, BACKUP_INTERVAL_MS);
    },
    async keepWork() {
      isCutOff = projectView.current === 'editor';
      await performBackup();
    },
    stop() {
      clearInterval(timer);
      if (!isCutOff) setNewer(undefined); // the user was asked, and what isn't saved was given up
    },
    write,
    supersede() {
      const state = ++lastState;
      return () => {
        savedState = Math.max(savedState, state);
        if (newer && newer.state < state) setNewer(undefined);
      };
    },
    async loadNewer(file) {
      if (newer?.project.file !== file) return null;
      const { path, project, savedAt } = newer;
      const read = await readProjectFile(host, path, project.folder);
      return read.success ? { data: read.data, savedAt } : null;
    },
    async findCutOff(file) {
      const kept = preferences.get('unsavedWork')[file];
      if (!kept || newer?.project.file === file) return undefined; // opened anew in this run: what wasn't saved was given up
      const project = { folder: dirname(file), file };
      try {
        const [saved, text] = await Promise.all([file, kept.path].map(path => readFile(path, 'utf8')));
        if (saved === text || (await stat(file)).mtimeMs > kept.savedAt) return undefined;
      } catch {
        return undefined; // one of them has gone
      }
      const read = await readProjectFile(host, kept.path, project.folder);
      return read.success && prepareLoadedProject(read.data).success ? { ...kept, project, data: read.data } : undefined;
    },
    resume({ path, project, savedAt }) {
      setNewer({ path, project, savedAt, state: ++lastState });
    },
  };
}

/** This project's backups, newest first. Files whose name was changed by hand aren't among them and so are never deleted. */
async function listBackups(folder: string, projectFile: string): Promise<string[]> {
  const start = nameStart(projectFile);
  const names = await readdir(folder).catch(() => []);
  return names
    .filter(name => name.startsWith(start) && /^\d{4}-\d\d-\d\dT\d\d-\d\d-\d\d\.ks$/.test(name.slice(start.length)))
    .sort()
    .reverse()
    .map(name => join(folder, name));
}

/** Whoever goes back to a backup may open it and go on in it, and then it holds more than any other. */
async function isWorkedIn(backup: string): Promise<boolean> {
  const [, day, time = ''] = /(\d{4}-\d\d-\d\d)T(\d\d-\d\d-\d\d)\.ks$/.exec(backup) ?? [];
  const written = await stat(backup).then(({ mtimeMs }) => mtimeMs, () => 0);
  return written - Date.parse(`${day}T${time.replaceAll('-', ':')}Z`) > laterWorkMs;
}

/** The name of the project, as far as a file name has room for it and what is added. */
function nameStart(projectFile: string): string {
  const name = basename(projectFile).replace(/\.ks$/, '');
  const bytes = Buffer.from(name);
  if (bytes.length <= longestNameBytes) return `${name}.backup.`;
  const mark = createHash('sha256').update(name).digest('hex').slice(0, 8); // two long names may begin alike
  const start = bytes.subarray(0, longestNameBytes - mark.length - 1).toString('utf8').replace(/\uFFFD+$/, ''); // half a character
  return `${start}~${mark}.backup.`;
}
