import { useEffect, useState } from 'react';
import { externalEditorName, externalEditorsChangedEvent } from '../../lib/externalEditors';
import type { ExternalEditorSlots } from '../../types/files';
import type { MenuEntry } from '../../ui/Menu';
import { hostBridge } from '../../window/hostBridge';

const none: ExternalEditorSlots = [null, null, null];

/** The programs that photos can be sent to, as the settings have them now. */
export function useExternalEditors(): ExternalEditorSlots {
  const [editors, setEditors] = useState(none);
  useEffect(() => {
    const listening = new AbortController();
    const { signal } = listening;
    async function load(): Promise<void> {
      const stored: unknown = await hostBridge()
        .getExternalEditors()
        .catch(() => undefined); // the menus keep what they have
      if (Array.isArray(stored) && !signal.aborted) setEditors(none.map((_, slot) => (stored as ExternalEditorSlots)[slot] ?? null));
    }
    void load();
    addEventListener(externalEditorsChangedEvent, load, { signal });
    addEventListener('focus', load, { signal }); // they may have been changed in the program's other window
    return () => listening.abort();
  }, []);
  return editors;
}

/** "Edit in …", once for each program. Without a choice of the user's own, the first one is Photoshop. */
export function editorEntries(editors: ExternalEditorSlots, send: (slot: number) => void, count = 1): MenuEntry[] {
  return editors.map((path, slot) => {
    const label = `Edit in ${externalEditorName(path)}${count > 1 ? ` (${count})` : ''}`;
    return (path !== null || slot === 0) && { label, onSelect: () => send(slot) };
  });
}
