import { clsx } from 'clsx';
import { CircleAlert, CircleCheck, Info, TriangleAlert } from 'lucide-react';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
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
  const box = useRef<HTMLDivElement>(null);
  const isAside = useStepAside(box, notice);
  return (
    <div aria-live="polite" className={clsx('pointer-events-none fixed z-60 flex', isAside ? 'bottom-3 left-3' : 'inset-x-0 top-1.5 justify-center')}>
      {notice && (
        <div
          ref={box}
          key={notice.id}
          data-notice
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

/** Where the title of an open dialog lies beneath it, a notice goes on in the window's lower left corner. */
function useStepAside(box: RefObject<HTMLElement | null>, notice: object | undefined): boolean {
  const [steppedAside, setSteppedAside] = useState<object>();
  useLayoutEffect(() => {
    if (!notice) return;
    const look = (): void => {
      if (box.current && liesOnTitle(box.current)) setSteppedAside(notice);
    };
    look();
    const dialogs = new MutationObserver(look); // they open at the end of the page
    dialogs.observe(document.body, { childList: true });
    return () => dialogs.disconnect();
  }, [box, notice]);
  return notice !== undefined && notice === steppedAside;
}

function liesOnTitle(box: HTMLElement): boolean {
  const { left, right, bottom } = box.getBoundingClientRect();
  return [...document.querySelectorAll('[role$="dialog"] h2')].some(title => {
    const place = title.getBoundingClientRect();
    return place.top < bottom && place.left < right && place.right > left;
  });
}

function Icon({ kind }: { kind: keyof typeof icons }) {
  const Shown = icons[kind];
  return <Shown />;
}
