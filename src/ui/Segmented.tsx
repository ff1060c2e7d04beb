import { clsx } from 'clsx';
import { RadioGroup } from 'radix-ui';
import type { FocusEvent, MouseEvent, ReactNode } from 'react';
import { giveFocusBack } from './giveFocusBack';
import { Tooltip } from './Tooltip';

export interface SegmentedOption<Value extends string> {
  value: Value;
  label: string;
  /** Shown in place of the label, which becomes the tooltip. */
  icon?: ReactNode;
  disabled?: boolean;
  /** A tooltip for an option that needs explaining, such as why it is disabled. */
  hint?: string;
}

export interface SegmentedProps<Value extends string> {
  value: Value;
  onValueChange: (value: Value) => void;
  options: readonly SegmentedOption<Value>[];
  /** What is being chosen, for screen readers. */
  label: string;
  /** Fills its row; what the words leave free is shared out between them. */
  isWide?: boolean;
  className?: string;
}

/** The ring moves within the row: it chooses as it goes. */
function cameByArrow({ currentTarget, relatedTarget }: FocusEvent<HTMLElement>): boolean {
  const row = currentTarget.closest('[role="radiogroup"]')!;
  return relatedTarget !== null && relatedTarget !== row && row.contains(relatedTarget) && currentTarget.matches(':focus-visible');
}

/** By the mouse, not by a key. */
function onClick({ detail, currentTarget }: MouseEvent<HTMLElement>): void {
  if (detail > 0) giveFocusBack(currentTarget.closest<HTMLElement>('[role="radiogroup"]')!);
}

/** A choice of two to five, all in sight. */
export function Segmented<Value extends string>({ value, onValueChange, options, label, isWide = false, className }: SegmentedProps<Value>) {
  return (
    <RadioGroup.Root
      value={value}
      onValueChange={next => onValueChange(next as Value)}
      aria-label={label}
      className={clsx('h-7 rounded-md bg-pressed p-0.5 dark:bg-field', isWide ? 'flex w-full text-sm' : 'inline-flex', className)}
    >
      {options.map(option => {
        const item = (
          <RadioGroup.Item
            key={option.value}
            value={option.value}
            disabled={option.disabled ?? false}
            aria-label={option.label}
            onClick={onClick}
            onFocus={event => {
              if (!cameByArrow(event)) return;
              event.preventDefault(); // the library chooses only while the key is still down
              onValueChange(option.value);
            }}
            className={clsx(
              isWide ? 'flex-auto px-0.5' : 'flex-1 px-2.5',
              'focus-ring roomy-target flex items-center justify-center rounded-sm whitespace-nowrap text-muted transition-colors enabled:hover:text-ink disabled:opacity-40 aria-checked:bg-control aria-checked:text-ink aria-checked:shadow-[0_0_0_0.5px_rgb(0_0_0/0.15),0_1px_2px_rgb(0_0_0/0.12)] [&_svg]:size-4',
            )}
          >
            {option.icon ?? option.label}
          </RadioGroup.Item>
        );
        const hint = option.hint ?? (option.icon ? option.label : undefined);
        if (!hint) return item;
        return (
          <Tooltip key={option.value} text={hint}>
            {/* a disabled button hears no pointer */}
            {option.disabled ? <span className={clsx('flex', isWide ? 'flex-auto' : 'flex-1')}>{item}</span> : item}
          </Tooltip>
        );
      })}
    </RadioGroup.Root>
  );
}
