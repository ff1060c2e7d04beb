import { useEffect, useEffectEvent, useState } from 'react';
import { awaitHandIn } from '../window/handIn';
import { watchKeys } from '../window/keys';

/**
 * For a field whose text counts when it is finished: `text` is there from the first letter until `take` gets it, or Escape takes it
 * back. Its `onBlur` is `handInTyped`; others who need the text before that call it too.
 */
export function useTyped(take: (text: string) => void) {
  const [text, setText] = useState<string>();
  const isTyped = text !== undefined;
  const handIn = useEffectEvent(() => {
    setText(undefined);
    if (text !== undefined) take(text);
  });
  useEffect(() => {
    if (!isTyped) return undefined;
    const stopWaiting = awaitHandIn(() => handIn());
    const stopWatching = watchKeys(({ type, key, isComposing }) => {
      if (type === 'keydown' && key === 'Escape' && !isComposing) setText(undefined); // before a panel around it closes
    });
    return () => {
      stopWaiting();
      stopWatching();
    };
  }, [isTyped]);
  return { text, type: setText, takeBack: () => setText(undefined) };
}
