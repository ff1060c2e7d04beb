import { clsx } from 'clsx';
import { ChevronLeft, ChevronRight, Pause, Play, X } from 'lucide-react';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { useProject, useProjectStore } from '../project/useProject';
import type { Spread } from '../types/spreads';
import { Tooltip } from '../ui/Tooltip';
import { answerKeys, type KeyTable } from '../window/keys';
import { Slide, untilDrawable } from './Slide';

interface Show {
  close: () => void;
  step: (by: 1 | -1, isHeld: boolean) => void;
  pause: () => void;
  isForEditor: SlideshowProps['isForEditor'];
}

const anywhere = { worksWhileTyping: true } as const; // the focus stays where it was in the editor

/** Most keys do nothing: their work couldn't be seen. */
export const slideshowKeys = {
  close: { keys: 'Escape', ...anywhere, run: ({ close }) => close() },
  previous: { keys: 'ArrowLeft', repeats: true, ...anywhere, run: ({ step }, { repeat }) => step(-1, repeat) },
  next: { keys: 'ArrowRight', repeats: true, ...anywhere, run: ({ step }, { repeat }) => step(1, repeat) },
  pause: { keys: 'Space', ...anywhere, run: ({ pause }) => pause() },
  others: { keys: 'Any', repeats: true, ...anywhere, run: ({ isForEditor }, press) => !isForEditor(press) },
} satisfies KeyTable<Show>;

interface SlideshowProps {
  onClose: () => void;
  /** Keys that go on working behind the show. */
  isForEditor: (event: KeyboardEvent) => boolean;
}

/** A spread is seen for so long. */
const seenMs = 5000;
/** Between two spreads the window is black. */
const blackMs = 200;

/** It fades in meanwhile. */
const leastSeenMs = 400;

/** The library's own window may take spreads away during the show: then the last one takes their place. */
const spreadAt = (spreads: readonly Spread[], index: number): Spread => spreads[Math.min(index, spreads.length - 1)]!;

/** The whole window belongs to the book: black in both themes, and the controls stand in the margin, not on the pictures. */
export function Slideshow({ onClose, isForEditor }: SlideshowProps) {
  const store = useProjectStore();
  const spreads = useProject(project => project.spreads);
  const count = spreads.length;
  const [turn, setTurn] = useState(() => ({
    number: 0,
    index: Math.max(
      0,
      spreads.findIndex(({ id }) => id === store.currentSpreadId),
    ),
  }));
  const [seenTurn, setSeenTurn] = useState(-1);
  const [isPlaying, setPlaying] = useState(true);
  const current = useRef<HTMLDivElement>(null);
  const seenSince = useRef(0);
  const isSeen = seenTurn === turn.number;
  const isResting = useRestingPointer();

  useEffect(() => {
    let isWanted = true;
    const black = new Promise(resolve => setTimeout(resolve, turn.number === 0 ? 0 : blackMs));
    void Promise.all([untilDrawable(current.current!, spreadAt(store.project.spreads, turn.index)), black]).then(() => {
      if (!isWanted) return;
      seenSince.current = performance.now();
      setSeenTurn(turn.number);
    });
    return () => {
      isWanted = false;
    };
  }, [store, turn]);

  const step = useCallback(
    (by: 1 | -1) => {
      if (count > 1) setTurn(({ number, index }) => ({ number: number + 1, index: (Math.min(index, count - 1) + by + count) % count }));
    },
    [count],
  );
  useEffect(() => {
    if (!isSeen || !isPlaying) return undefined;
    const timer = setTimeout(() => step(1), seenMs);
    return () => clearTimeout(timer);
  }, [isSeen, isPlaying, step]);

  const pause = useCallback(() => setPlaying(wasPlaying => !wasPlaying), []);
  /** While the key is held, each spread is seen before the next one comes. */
  const stepByKey = useCallback(
    (by: 1 | -1, isHeld: boolean) => {
      if (!isHeld || (isSeen && performance.now() - seenSince.current > leastSeenMs)) step(by);
    },
    [isSeen, step],
  );
  useEffect(() => answerKeys('slideshow', slideshowKeys, { close: onClose, step: stepByKey, pause, isForEditor }), [onClose, stepByKey, pause, isForEditor]);

  // its neighbours wait behind the spread that is shown, with their pictures loaded
  const shown = spreadAt(spreads, turn.index);
  const index = spreads.indexOf(shown);
  const mounted = new Set([shown, spreads[(index + 1) % count]!, spreads[(index - 1 + count) % count]!]);
  const playLabel = isPlaying ? 'Pause (Space)' : 'Play (Space)';
  return (
    <section aria-label="Slideshow" className={clsx('group fixed inset-0 z-50 bg-black text-white select-none', isResting && 'is-resting cursor-none')}>
      {[...mounted].map(spread => (
        <Slide key={spread.id} spread={spread} isSeen={isSeen && spread === shown} ref={spread === shown ? current : null} />
      ))}
      <Control label="Close (Esc)" onClick={onClose} className="top-4 right-4">
        <X />
      </Control>
      {count > 1 && (
        <>
          <Control label="Previous (←)" onClick={() => step(-1)} className="top-1/2 left-[max(4px,2.5vw-20px)] -translate-y-1/2">
            <ChevronLeft />
          </Control>
          <Control label="Next (→)" onClick={() => step(1)} className="top-1/2 right-[max(4px,2.5vw-20px)] -translate-y-1/2">
            <ChevronRight />
          </Control>
          <Control
            label={playLabel}
            onClick={pause}
            className="bottom-[max(0px,2.5vh-20px)] left-1/2 max-h-[5vh] max-w-[5vh] -translate-x-1/2 [&_svg]:fill-current [&_svg]:stroke-1"
          >
            {isPlaying ? <Pause /> : <Play />}
          </Control>
        </>
      )}
      <p className="absolute right-6.5 bottom-[max(0px,2.5vh-20px)] flex h-10 max-h-[5vh] items-center text-base text-white/75 tabular-nums transition-opacity duration-300 group-[.is-resting]:opacity-75">
        {index + 1} / {count}
      </p>
    </section>
  );
}

function Control({ label, onClick, className, children }: { label: string; onClick: () => void; className: string; children: ReactNode }) {
  return (
    <Tooltip text={label}>
      <button
        type="button"
        aria-label={label}
        onMouseDown={event => event.preventDefault()} // the keyboard's focus stays in the editor
        onClick={onClick}
        className={clsx(
          'absolute flex size-10 cursor-[inherit] items-center justify-center rounded-full text-white/85 transition duration-300 outline-none hover:bg-white/15 hover:text-white [&_svg]:size-5',
          'group-[.is-resting]:opacity-60',
          className,
        )}
      >
        {children}
      </button>
    </Tooltip>
  );
}

const restMs = 2000;

/** The pointer hasn't moved for a while. */
function useRestingPointer(): boolean {
  const [isResting, setResting] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function wake(): void {
      setResting(false);
      clearTimeout(timer);
      timer = setTimeout(() => setResting(true), restMs);
    }
    wake();
    addEventListener('pointermove', wake);
    return () => {
      removeEventListener('pointermove', wake);
      clearTimeout(timer);
    };
  }, []);
  return isResting;
}
