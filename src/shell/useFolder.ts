import { useEffect, useRef, useState } from 'react';
import type { FolderListing } from '../types/desktop';
import type { Result } from '../types/results';
import { hostBridge } from '../window/hostBridge';
import { asHostWrites, isSameName, isWholePath, joinPath, splitPath } from './paths';

/** What a typed path leads to: a folder, or a name (taken or still free) in a folder. */
export type Found = { listing: FolderListing; name?: string };

interface Start {
  listing: FolderListing;
  name: string;
  /** The folder that was meant is gone. */
  isElsewhere: boolean;
}

/** The folder that a picker shows, and the way there and back. */
export function useFolder() {
  const [visited, setVisited] = useState<{ paths: string[]; at: number }>({ paths: [], at: -1 });
  const [listing, setListing] = useState<FolderListing>();
  const [error, setError] = useState<string>();
  const [isStarting, setStarting] = useState(true);
  const [isLoading, setLoading] = useState(false);
  const hasShown = useRef(false);
  const lastRequest = useRef(0);
  useEffect(() => () => void lastRequest.current++, []); // nobody waits for an answer any more

  /** Answers undefined when the folder can't be read, or when the user has gone elsewhere meanwhile. */
  async function read<Answer>(load: () => Promise<Result<{ found: Answer }>>): Promise<Answer | undefined> {
    const request = ++lastRequest.current;
    setLoading(true);
    const answer = await load();
    if (request !== lastRequest.current) return undefined;
    setLoading(false);
    setError(answer.success ? undefined : answer.error);
    return answer.success ? answer.found : undefined;
  }

  /** Whoever waits for an answer gets none, and stays here. */
  function stopLoading() {
    lastRequest.current++;
    setLoading(false);
  }

  function show(next: FolderListing, step?: number) {
    hasShown.current = true;
    setListing(next);
    setVisited(({ paths, at }) => {
      if (step !== undefined) return { paths, at: at + step };
      if (paths[at] === next.path) return { paths, at };
      return { paths: [...paths.slice(0, at + 1), next.path], at: at + 1 };
    });
  }

  /** Answers whether the folder could be opened; if not, the old one stays. */
  async function open(path: string, step?: number): Promise<boolean> {
    const next = await read(async () => {
      const answer = await hostBridge().listFolder(path);
      return answer.success ? { success: true, found: answer.listing } : answer;
    });
    if (next) show(next, step);
    return next !== undefined;
  }

  /**
   * Begins in the folder that the path names, or in the nearest one above it that is there. Answers the name left over.
   * A name without a folder is for `lastFolder`; before there is one, for a place such as "Pictures" or the home folder.
   * On a slow drive the user may type a path meanwhile: one that leads nowhere changes nothing here.
   */
  async function start(path = '', lastFolder: string | null = null, firstPlace?: string): Promise<Start | undefined> {
    const answer = await findStart(path, lastFolder, firstPlace);
    setStarting(false);
    if (hasShown.current) return undefined;
    if (!answer.success) return void setError(answer.error);
    show(answer.found.listing);
    return answer.found;
  }

  async function findStart(path: string, lastFolder: string | null, firstPlace?: string): Promise<Result<{ found: Start }>> {
    const hasFolder = isWholePath(path);
    let folder = hasFolder ? path : (lastFolder ?? '');
    const meant = hasFolder ? [path, splitPath(path).folder] : [folder];
    let name = hasFolder ? '' : path;
    while (folder) {
      const answer = await hostBridge().listFolder(folder);
      if (answer.success) return { success: true, found: { listing: answer.listing, name, isElsewhere: !meant.includes(folder) } };
      const above = splitPath(folder);
      if (hasFolder) name ||= above.name;
      folder = above.folder === folder ? '' : above.folder;
    }
    const home = await hostBridge().listFolder(null);
    if (!home.success) return home;
    const place = home.listing.places.find(({ name: placeName }) => placeName === firstPlace);
    const first = place && (await hostBridge().listFolder(place.path));
    return { success: true, found: { listing: first?.success ? first.listing : home.listing, name, isElsewhere: meant.some(Boolean) } };
  }

  /** Finds what the user has typed: a whole path, one from the home folder ("~"), or one from here. */
  function find(typed: string): Promise<Found | undefined> {
    return read<Found>(async () => {
      const path = asHostWrites(await wholePath(typed.trim()));
      const folder = await hostBridge().listFolder(path);
      if (folder.success) return { success: true, found: { listing: folder.listing } };
      const above = splitPath(path);
      const around = await hostBridge().listFolder(above.folder);
      if (!around.success) return around;
      const isThere = around.listing.entries.some(({ name, isFolder }) => isFolder && isSameName(name, above.name));
      return isThere ? folder : { success: true, found: { listing: around.listing, name: above.name } }; // a folder that gives no answer is no free name
    });
  }

  async function wholePath(typed: string): Promise<string> {
    if (isWholePath(typed)) return typed;
    const around = listing ?? (await listHome()); // on a slow drive the user may type before the first list comes
    const home = around?.places.find(({ name }) => name === 'Home')?.path;
    if (home && /^~($|[/\\])/.test(typed)) return typed.length > 2 ? joinPath(home, typed.slice(2)) : home;
    return around ? joinPath(around.path, typed) : typed;
  }

  return {
    listing,
    error,
    isLoading: isLoading || (isStarting && !listing),
    stopLoading,
    setError,
    open,
    show,
    start,
    find,
    goBack: visited.at > 0 ? () => open(visited.paths[visited.at - 1] ?? '', -1) : undefined,
    goForward: visited.at < visited.paths.length - 1 ? () => open(visited.paths[visited.at + 1] ?? '', 1) : undefined,
    goUp: listing?.parent ? () => open(listing.parent ?? '') : undefined,
  };
}

async function listHome(): Promise<FolderListing | undefined> {
  const home = await hostBridge().listFolder(null);
  return home.success ? home.listing : undefined;
}
