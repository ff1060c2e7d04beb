import { RadioGroup } from 'radix-ui';
import type { ReactNode } from 'react';

interface RadioOption<Value extends string> {
  value: Value;
  label: ReactNode;
  /** One line below the label. */
  note?: ReactNode;
  /** Fields that belong to this choice; they stand beside its label. */
  fields?: ReactNode;
  disabled?: boolean;
}

export interface RadioListProps<Value extends string> {
  value: Value;
  onValueChange: (value: Value) => void;
  options: readonly RadioOption<Value>[];
  /** What is being chosen, for screen readers. */
  label: string;
}

/** A choice whose options need a sentence; short ones are a `Segmented`. */
export function RadioList<Value extends string>({ value, onValueChange, options, label }: RadioListProps<Value>) {
  return (
    <RadioGroup.Root value={value} onValueChange={next => onValueChange(next as Value)} aria-label={label} className="flex flex-col">
      {options.map(option => (
        <div key={option.value} className="flex min-h-7 items-start gap-3">
          <label className="flex gap-2 py-1 has-disabled:opacity-40">
            <RadioGroup.Item
              value={option.value}
              disabled={option.disabled ?? false}
              className="focus-ring mt-0.5 grid size-3.5 shrink-0 place-items-center rounded-full border border-edge bg-field data-[state=checked]:border-accent data-[state=checked]:bg-accent"
            >
              <RadioGroup.Indicator className="size-1.5 rounded-full bg-accent-ink" />
            </RadioGroup.Item>
            <span>
              {option.label}
              {option.note && <span className="block text-sm text-muted">{option.note}</span>}
            </span>
          </label>
          {option.fields}
        </div>
      ))}
    </RadioGroup.Root>
  );
}
