import { useId, type ReactNode } from 'react';

/** One part of a long form: its name in the left column, its controls in the right one, a hairline above. */
export function FormRow({ label, note, children }: { label: string; note?: string; children: ReactNode }) {
  const id = useId();
  return (
    <section aria-labelledby={id} className="grid grid-cols-[120px_minmax(0,1fr)] gap-x-4 border-t border-line py-3.5 first:border-t-0 first:pt-1 last:pb-0">
      <h3 id={id} className="pt-1 font-semibold">
        {label}
        {note && <span className="block text-sm font-normal text-muted">{note}</span>}
      </h3>
      <div className="min-w-0">{children}</div>
    </section>
  );
}
