import { useEffect } from 'react';
import { flushSync } from 'react-dom';
import { pasteText, textForWords } from '../../project/changes/texts';
import { isSurfaceCovered } from '../../project/questions';
import { isTyping } from '../../window/keyTargets';
import type { TextTools } from './textTools';

/** Words that are pasted on a text nobody has written yet take the place of its sample. */
export function usePastedWords(tools: TextTools): void {
  useEffect(() => {
    const { store } = tools;
    const listening = new AbortController();

    function onPaste(event: ClipboardEvent): void {
      const text = textForWords(store);
      if (!text || isTyping(event.target) || isSurfaceCovered(store.view.getState())) return;
      event.preventDefault();
      const { clipboardData } = event;
      if (!clipboardData?.getData('text/plain').trim()) return void pasteText(store);
      flushSync(() => tools.edit(text)); // its field, with the whole sample selected
      tools.typing?.paste(clipboardData);
    }

    /** Also in another program; the browser tells of that when the user comes back. */
    function onClipboard(): void {
      const { copiedText } = store.view.getState();
      if (copiedText) store.view.setState({ copiedText: { ...copiedText, isOlder: true } });
    }

    addEventListener('paste', onPaste, listening);
    navigator.clipboard?.addEventListener('clipboardchange', onClipboard, listening);
    return () => listening.abort();
  }, [tools]);
}
