import { useEffect, useEffectEvent, useState } from 'react';
import { awaitHandIn } from '../lib/handIn';

/**
 * For a field whose text counts when it is finished: `text` is there from the first letter until `take` gets it. Its `onBlur` is
 * `handInTyped`; others who need the text before that call it too.
 */
export function useTyped(take: (text: string) => void) {
  const [text, setText] = useState<string>();
  const isTyped = text !== undefined;
  const handIn = useEffectEvent(() => {
    setText(undefined);
    if (text !== undefined) take(text);
  });
  useEffect(() => (isTyped ? awaitHandIn(() => handIn()) : undefined), [isTyped]);
  return { text, type: setText, takeBack: () => setText(undefined) };
}
