/*
 * Supplies the picture and the text of a tour page. Vite collects the addresses of the pictures at
 * build time, and TourPicture looks one up by name and theme, so a new file in the folder needs no
 * import.
 */
import { useUserSetting } from '../../settings/userSettings';
import type { Lesson } from './tourPages';

/** Screens of the program itself, taken by `scripts/tour/takePictures.ts`: "pictures/<name>-<theme>.webp". */
const pictures = import.meta.glob<string>('./pictures/*.webp', { eager: true, import: 'default', query: '?url' });

interface TourPictureProps {
  name: string;
  alt: string;
  /** The one in use, if missing. */
  theme?: 'light' | 'dark';
}

export function TourPicture({ name, alt, theme }: TourPictureProps) {
  // Read even if a theme is given, since a hook must run on every render.
  const current = useUserSetting('theme');
  // "editor" with "dark" gives "./pictures/editor-dark.webp"; a name without a file leaves the
  // image without a source.
  return <img src={pictures[`./pictures/${name}-${theme ?? current}.webp`]} alt={alt} draggable={false} className="size-full bg-canvas object-cover" />;
}

export function LessonText({ lead, points, note }: Lesson) {
  return (
    <div className="mt-5 w-142 max-w-full text-[14px] leading-5">
      {lead && <p className="mb-2">{lead}</p>}
      <ul className="list-disc space-y-1 pl-5 marker:text-muted">
        {points.map(([name, text]) => (
          <li key={name}>
            <b className="font-semibold">{name}</b> {text}
          </li>
        ))}
      </ul>
      {note && <p className="mt-2 text-sm text-muted">{note}</p>}
    </div>
  );
}
