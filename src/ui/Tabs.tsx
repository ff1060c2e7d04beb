import { clsx } from 'clsx';
import { Tabs as Radix } from 'radix-ui';
import type { ReactNode } from 'react';

export interface Tab<Value extends string> {
  value: Value;
  label: ReactNode;
  content: ReactNode;
  disabled?: boolean;
}

export interface TabsProps<Value extends string> {
  value: Value;
  onValueChange: (value: Value) => void;
  tabs: readonly Tab<Value>[];
  className?: string;
}

/** Pages of which one shows. The row of tabs stays while the page below it scrolls. */
export function Tabs<Value extends string>({ value, onValueChange, tabs, className }: TabsProps<Value>) {
  return (
    <Radix.Root value={value} onValueChange={next => onValueChange(next as Value)} className={clsx('flex min-h-0 flex-col', className)}>
      <Radix.List className="flex shrink-0 gap-4 border-b border-line">
        {tabs.map(tab => (
          <Radix.Trigger
            key={tab.value}
            value={tab.value}
            disabled={tab.disabled ?? false}
            className="focus-ring -mb-px h-8 border-b-2 border-transparent whitespace-nowrap text-muted transition-colors enabled:hover:text-ink disabled:opacity-40 data-[state=active]:border-accent-text data-[state=active]:text-ink"
          >
            {tab.label}
          </Radix.Trigger>
        ))}
      </Radix.List>
      {tabs.map(tab => (
        <Radix.Content key={tab.value} value={tab.value} className="min-h-0 flex-1 overflow-y-auto py-3 outline-none">
          {tab.content}
        </Radix.Content>
      ))}
    </Radix.Root>
  );
}
