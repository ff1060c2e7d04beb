/*
 * Draws a radio group as picture cards in two columns. The caller owns the chosen value: a click
 * or an arrow key reports the new one through onValueChange, and the cards follow when it comes
 * back as a prop. The ring, the slight enlargement and the check mark hang on the aria-checked
 * attribute that Radix sets, so a card needs no state of its own.
 */
import { clsx } from 'clsx';
import { Check } from 'lucide-react';
import { RadioGroup } from 'radix-ui';
import type { ReactNode } from 'react';

export interface Choice {
  /**
   * Must be unique within the group, as it is both the React key and what is compared with the
   * chosen value.
   */
  value: string;
  title: string;
  /**
   * Seen beside the title, but not part of the card's accessible name, which is the title alone.
   */
  tag?: string;
  text: string;
  picture: ReactNode;
}

interface ChoicesProps {
  choices: readonly Choice[];
  value: string;
  onValueChange: (value: string) => void;
  label: string;
  /** More text follows: in a low window the pictures give way to it. */
  hasTextBelow?: boolean;
}

/** Two large cards, one of them chosen. */
export function Choices({ choices, value: chosen, onValueChange, label, hasTextBelow = false }: ChoicesProps) {
  // The width is bound to the window's height as well, which keeps the cards from growing too
  // tall: 700 px of height allow 770 px of width. At that height a picture may take 266 px, or 175
  // px with hasTextBelow.
  return (
    <RadioGroup.Root value={chosen} onValueChange={onValueChange} aria-label={label} className="mt-6 grid w-full max-w-[min(100%,110vh)] grid-cols-2 gap-6">
      {choices.map(({ value, title, tag, text, picture }) => (
        <RadioGroup.Item
          key={value}
          value={value}
          aria-label={title}
          className="group relative rounded-lg bg-panel text-left ring-1 ring-line transition-transform outline-none hover:ring-line-strong focus-visible:outline-2 focus-visible:outline-offset-4 focus-visible:outline-accent-text aria-checked:scale-[1.02] aria-checked:ring-2 aria-checked:ring-accent"
        >
          <span
            className={clsx(
              'block aspect-[16/10] max-h-[38vh] w-full overflow-hidden rounded-t-lg border-b border-line',
              hasTextBelow && '[@media(max-height:700px)]:max-h-[25vh]',
            )}
          >
            {picture}
          </span>
          <span className="block py-3 pr-12 pl-4">
            <span className="block text-[15px] font-semibold">
              {title} {tag && <span className="font-normal text-muted">{tag}</span>}
            </span>
            <span className="block text-muted">{text}</span>
          </span>
          <span className="absolute right-4 bottom-4 hidden size-6 items-center justify-center rounded-full bg-accent text-white group-aria-checked:flex">
            <Check className="size-4" />
          </span>
        </RadioGroup.Item>
      ))}
    </RadioGroup.Root>
  );
}
