import { useEffect } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { messageOf } from '../lib/errors';
import type { HostBridge } from '../types/bridge';
import { fail, type Result } from '../types/results';
import { hostBridge } from '../window/hostBridge';

interface CollectionRules<Content extends object> {
  /** How the log names the collection, and one thing in it. */
  name: string;
  thing: string;
  empty: Content;
  read(host: HostBridge): Promise<Content>;
}

/** What the user saved for all projects, in the order of saving. The host keeps it. */
export function createUserCollection<Content extends object>({ name, thing, empty, read }: CollectionRules<Content>) {
  const state = createStore<Content>(() => empty);
  const firstLoad = createStore(() => ({ isRunning: true }));
  let lastLoad = 0;

  async function load(): Promise<void> {
    const turn = ++lastLoad;
    const content = await read(hostBridge()).catch((cause: unknown) => console.error(`[${name}] Error loading ${thing}s:`, cause));
    if (content && turn === lastLoad) state.setState(content); // a later answer holds the later changes
    firstLoad.setState({ isRunning: false });
  }

  async function change(doing: string, call: (host: HostBridge) => Promise<Result>): Promise<Result> {
    try {
      const answer = await call(hostBridge());
      if (answer.success) await load();
      return answer;
    } catch (cause) {
      console.error(`[${name}] Error ${doing} ${thing}:`, cause);
      return fail(messageOf(cause));
    }
  }

  /** It is read again for whoever begins to show it. */
  function useContent(): Content {
    useEffect(() => void load(), []);
    return useStore(state);
  }

  /** Until then, an empty collection says nothing. */
  function useIsLoading(): boolean {
    return useStore(firstLoad, ({ isRunning }) => isRunning);
  }

  return { state, load, change, useContent, useIsLoading };
}
