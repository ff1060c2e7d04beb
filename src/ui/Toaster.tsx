import { clsx } from 'clsx';
import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';
import { useStore } from 'zustand';
import { closeNotice, shownNotice } from './noticeTurns';
import { Spinner } from './Spinner';

const icons = { success: CircleCheck, info: Info, warning: TriangleAlert, error: CircleAlert, loading: Spinner };

/** Over a slideshow nobody wants to read that the project was saved; only what went wrong is told. */
const notInShow = 'in-[body:has([aria-label=Slideshow])]:invisible';

/**
 * One a window, over the middle of its header: there a notice covers a title, never a tool or the work.
 * The pointer reaches what lies beneath, except through what can be clicked.
 */
export function Toaster() {
  const notice = useStore(shownNotice, state => state.notice);
  return (
    <div aria-live="polite" data-notices className="pointer-events-none fixed inset-x-0 top-1.5 z-60 flex justify-center">
      {notice && (
        <div
          key={notice.id}
          className={clsx(
            'flex min-h-11 justify-center min-[1200px]:min-w-75 max-w-[clamp(340px,100vw-640px,560px)] animate-appear items-center gap-2.5 rounded-lg bg-tip px-3.5 py-1.5 text-tip-ink shadow-(--floating-shadow) [&>svg]:size-4 [&>svg]:shrink-0',
            notice.kind !== 'error' && notice.kind !== 'warning' && notInShow,
          )}
        >
          <Icon kind={notice.kind} />
          <div className="min-w-0 break-words">
            {notice.onClick ? (
              <button type="button" className="pointer-events-auto text-left underline-offset-2 hover:underline" onClick={notice.onClick}>
                {notice.text}
              </button>
            ) : (
              notice.text
            )}
            {notice.detail && <p className="text-sm opacity-75">{notice.detail}</p>}
          </div>
          {notice.action && (
            <button
              type="button"
              className="pointer-events-auto h-6 shrink-0 rounded-sm bg-tip-ink px-2 text-sm font-medium text-tip"
              onClick={() => {
                notice.action!.run();
                closeNotice();
              }}
            >
              {notice.action.label}
            </button>
          )}
        </div>
      )}
    </div>
  );
}

function Icon({ kind }: { kind: keyof typeof icons }) {
  const Shown = icons[kind];
  return <Shown />;
}
