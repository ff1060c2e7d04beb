import { BookOpen, Ruler } from 'lucide-react';
import { useLayoutEffect, useRef, useState } from 'react';
import { bookSizeLabel } from '../../../lib/bookSizes/bookSize';
import { spreadsInside } from '../../../lib/spreads/coverAndInside';
import { currentSpreadNumber } from '../../../project/derived';
import { useProject, useProjectState } from '../../../project/useProject';
import { setUserSetting, useUserSetting } from '../../../settings/userSettings';
import { Tooltip } from '../../../ui/Tooltip';
import { fitTitle, titleGapPx } from './fitTitle';

const iconPx = 20;
/** To the groups of buttons on both sides. */
const marginPx = 12;

/** In the middle of the header: the book's size or the project's name, and which spread is on screen. It gives way to the buttons. */
export function HeaderTitle({ projectName }: { projectName: string }) {
  const element = useRef<HTMLDivElement>(null);
  const name = useName(projectName);
  const position = ` • ${usePosition()}`;
  const widths = useTextWidths(name, position);
  const available = useRoom(element);
  const fit = fitTitle({ available, icon: iconPx, ...widths });
  const display = useUserSetting('headerTitleDisplay');
  const isCustom = useProject(({ bookSize }) => bookSize.id.startsWith('custom-'));
  const hint = 'Click to toggle project / vendor name';
  return (
    <div
      ref={element}
      className={`absolute top-1/2 left-1/2 flex -translate-1/2 items-center text-[14px] whitespace-pre ${fit === 'none' ? 'invisible' : ''}`}
      style={{ gap: titleGapPx }}
    >
      <Tooltip text={fit === 'full' ? hint : `${name}${position}\n${hint}`} delay={0}>
        <button // lies over the whole title
          type="button"
          aria-label="Toggle project / vendor name"
          data-press-once
          className="peer focus-ring absolute -inset-1 cursor-pointer rounded-sm"
          onClick={() => setUserSetting('headerTitleDisplay', display === 'vendor' ? 'project' : 'vendor')}
        />
      </Tooltip>
      {isCustom ? (
        <span role="img" aria-label="Custom size" className="grid size-5 shrink-0 place-items-center rounded-sm bg-[#333] text-white ring-1 ring-white/15">
          <Ruler className="size-3.5" />
        </span>
      ) : (
        <BookOpen className="size-5 shrink-0 stroke-[1.5] text-muted transition-colors peer-hover:text-ink" />
      )}
      {fit !== 'icon' && fit !== 'none' && (
        <h1 className="truncate" style={{ maxWidth: available - iconPx - titleGapPx }}>
          {name}
          {fit === 'full' && <span className="text-muted">{position}</span>}
        </h1>
      )}
    </div>
  );
}

function useName(projectName: string): string {
  const units = useUserSetting('units');
  const display = useUserSetting('headerTitleDisplay');
  const bookSize = useProject(project => project.bookSize);
  if (display === 'project') return projectName;
  return bookSizeLabel(bookSize, units);
}

function usePosition(): string {
  const number = useProjectState(currentSpreadNumber);
  const count = useProject(project => spreadsInside(project).length);
  return number === 0 ? 'Cover' : `Spread ${number} of ${count}`;
}

function useTextWidths(name: string, position: string): { name: number; position: number } {
  const [, measureAgain] = useState(0);
  useLayoutEffect(() => {
    void document.fonts.ready.then(() => measureAgain(1));
  }, []);
  return { name: textWidthPx(name), position: textWidthPx(position) };
}

const measuring = document.createElement('canvas').getContext('2d');

function textWidthPx(text: string): number {
  if (!measuring) return 8 * text.length;
  measuring.font = `400 14px ${getComputedStyle(document.body).fontFamily}`;
  return Math.ceil(measuring.measureText(text).width) + 2;
}

/** The width that stays free around the middle of the header. */
function useRoom(title: React.RefObject<HTMLElement | null>): number {
  const [available, setAvailable] = useState(0);
  useLayoutEffect(() => {
    const header = title.current!.parentElement!;
    const groups = [...header.children].filter(child => child !== title.current);
    const observer = new ResizeObserver(() => {
      const { left, width } = header.getBoundingClientRect();
      const middle = left + width / 2;
      const sides = groups.map(group => {
        const box = group.getBoundingClientRect();
        return box.left < middle ? middle - box.right : box.left - middle;
      });
      setAvailable(Math.max(0, 2 * (Math.min(...sides) - marginPx)));
    });
    for (const observed of [header, ...groups]) observer.observe(observed);
    return () => observer.disconnect();
  }, [title]);
  return available;
}
