import { createContext, useContext, type ComponentProps, type ReactNode } from 'react';
import { Switch, type SwitchProps } from './Switch';

export interface SectionProps extends Omit<ComponentProps<'section'>, 'title'> {
  title: string;
  /** A help button beside the title. */
  help?: ReactNode;
  hint?: ReactNode;
  /** It belongs to the section above it, and has a smaller heading. */
  isPart?: boolean;
}

/** Of the headings in a section: none is skipped. */
const BlockLevel = createContext(3);

/** A part of a panel of settings, with a line above all but the first. */
export function Section({ title, help, hint, isPart = false, children, ...section }: SectionProps) {
  return (
    <section className="flex flex-col gap-5 border-line py-3 not-first:border-t" {...section}>
      <div>
        {isPart ? (
          <h3 className="flex items-center gap-1.5 font-semibold">
            {title}
            {help}
          </h3>
        ) : (
          <h2 className="flex items-center gap-1.5 text-lg font-semibold">
            {title}
            {help}
          </h2>
        )}
        {hint && <Hint>{hint}</Hint>}
      </div>
      <BlockLevel value={isPart ? 4 : 3}>{children}</BlockLevel>
    </section>
  );
}

export function Hint({ children }: { children: ReactNode }) {
  return <p className="text-sm text-muted">{children}</p>;
}

export interface BlockProps {
  title?: ReactNode;
  /** A help button beside the title. */
  help?: ReactNode;
  hint?: ReactNode;
  children: ReactNode;
}

/** What belongs together: 8 px within, 20 px to the next. The explanation follows the controls. */
export function Block({ title, help, hint, children }: BlockProps) {
  const level = useContext(BlockLevel);
  return (
    <div className="flex flex-col gap-2">
      {title && (
        <div role="heading" aria-level={level} className="flex min-h-4.5 items-center gap-1.5">
          {title}
          {help}
        </div>
      )}
      {children}
      {hint && <Hint>{hint}</Hint>}
    </div>
  );
}

/** What the switch brings with it stands below, behind a line. */
export function SwitchBlock({ children, label, ...options }: Omit<SwitchProps, 'children'> & { label: ReactNode; children?: ReactNode }) {
  return (
    <div className="flex flex-col gap-1">
      <Switch {...options}>{label}</Switch>
      {children && <div className="mt-1.5 flex flex-col gap-2 border-l-2 border-line pl-2.5">{children}</div>}
    </div>
  );
}
