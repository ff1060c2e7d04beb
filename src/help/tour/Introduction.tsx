/*
 * Draws the greeting page of the tour: logo, motto, welcome and the feature list from tourPages.
 * It has no props and no state, and its colours are fixed values that do not follow the theme. In
 * low windows the spacing shrinks at 660 px of height and below.
 */
import { LogoMark } from '../../ui/Logo';
import { features } from './tourPages';

/**
 * Each gradient is white for its first pixel and transparent after it. Repeated every 32 px by
 * backgroundSize, the two make horizontal and vertical lines.
 */
const grid = 'linear-gradient(rgb(255 255 255 / 0.045) 1px, transparent 1px), linear-gradient(90deg, rgb(255 255 255 / 0.045) 1px, transparent 1px)';

/** Says hello: dark in both themes. */
export function Introduction() {
  // The content is "relative" so that it is painted over the absolutely placed grid. The motto is
  // hidden from screen readers because the dialog's invisible title already says it.
  return (
    <div className="relative flex w-full flex-1 flex-col items-center justify-center overflow-hidden rounded-lg bg-linear-to-br from-[#22303f] to-[#11161c] px-8 py-6 text-center text-white [@media(max-height:660px)]:py-3">
      <div aria-hidden className="absolute inset-0" style={{ backgroundImage: grid, backgroundSize: '32px 32px' }} />
      <div className="relative flex flex-col items-center">
        <LogoMark className="size-12" />
        <h2 aria-hidden className="mt-3 text-[28px] leading-8 font-semibold tracking-tight">
          “Drag and Drop Everything”
        </h2>
        <p className="mt-3 text-[15px]">Hey Photographer! Thank you for giving Kestrolia a spin.</p>
        <p className="text-white/75">It's been a long road and labor of love built with exactly you in mind!</p>
        <ul className="mt-6 grid grid-cols-2 gap-x-10 gap-y-3 text-left [@media(max-height:660px)]:mt-4 [@media(max-height:660px)]:gap-y-2">
          {features.map(([name, text]) => (
            <li key={name}>
              <b className="block text-[14px] font-semibold">{name}</b>
              <span className="text-white/70">{text}</span>
            </li>
          ))}
        </ul>
        <p className="mt-6 text-white/75 [@media(max-height:660px)]:mt-4">
          Let's walk through the basics and you'll be designing like the pro you are in no time...
        </p>
      </div>
    </div>
  );
}
