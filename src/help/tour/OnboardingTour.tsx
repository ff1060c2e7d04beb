/*
 * Shows the tour as a modal dialog that steps through tourPages by an index. Pages with choices or
 * a design of their own take their middle from a table by page id; the others get a picture and a
 * lesson. The theme and the auto-switch choice are held as local state and written to the user
 * settings when the user goes on, the theme also when the tour ends. Every way out leads through
 * finish, which ends the tour in tourState.
 */
import { clsx } from 'clsx';
import { ChevronRight, X } from 'lucide-react';
import { Dialog } from 'radix-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { onUserSettingChange, setUserSetting, userSetting } from '../../settings/userSettings';
import { Button } from '../../ui/Button';
import { useDialogFocus } from '../../ui/dialogFocus';
import { shortcutText } from '../../ui/shortcutText';
import { notify } from '../../window/notify';
import { type Choice, Choices } from './Choices';
import { Introduction } from './Introduction';
import { LessonText, TourPicture } from './Lesson';
import { type TourPage, tourPages } from './tourPages';
import { endTour, isTourReplay } from './tourState';

type Theme = 'light' | 'dark';

/** The ways of working, page by page. Nothing moves from page to page but what is in the middle. */
export function OnboardingTour() {
  // Read once, at the first render, because endTour resets the flag. The copy keeps the close
  // button, the Escape rule and the closing notice in agreement for the whole life of the dialog.
  const [isReplay] = useState(isTourReplay);
  const [index, setIndex] = useState(0);
  // The chosen card changes only this copy; goOn and finish store it.
  const [theme, setTheme] = useState<Theme>(() => userSetting('theme'));
  // Keeps the copy in step when the setting changes elsewhere. Without it, finish would write the
  // older theme back over the new one. What the subscription returns serves as the effect's
  // cleanup.
  useEffect(() => onUserSettingChange('theme', setTheme), []); // by its key, on any page
  // Stored only by going on from its page; leaving the tour there keeps the setting as it was.
  const [autoSwitch, setAutoSwitch] = useState(() => userSetting('autoSwitchTemplateOnRemove'));
  const dialogFocus = useDialogFocus();
  // The index stays within the list: Back is missing on the first page, and goOn ends the tour on
  // the last instead of counting up.
  const page = tourPages[index]!;
  const isLast = index === tourPages.length - 1;

  // Runs for the close button, for Escape in a replay and after the last page. The reminder of the
  // Help menu is only for a user who leaves a first tour early.
  function finish(): void {
    setUserSetting('theme', theme);
    endTour();
    if (!isReplay && !isLast) notify('info', 'The feature tour is in the Help menu whenever a project is open.', { durationMs: 5000 });
  }

  // Choices are saved by page id, not by position, so pages can change places without harm here.
  // Saving comes before the step, while "page" is still the one being left.
  function goOn(): void {
    if (page.id === 'theme') setUserSetting('theme', theme);
    if (page.id === 'autoswitch-template') setUserSetting('autoSwitchTemplateOnRemove', autoSwitch);
    if (isLast) finish();
    else setIndex(index + 1);
  }

  // A page whose id is missing here falls back to picture and lesson. All entries are created on
  // each render, also the auto-switch one on pages without a lesson; spreading undefined is
  // harmless, and an element that is not shown never runs its component.
  const bodies: Record<string, ReactNode> = {
    theme: (
      <>
        <Choices label="Theme" choices={themes} value={theme} onValueChange={value => setTheme(value as Theme)} />
        <p className="mt-6 text-sm text-muted">You can change this later in Settings ({shortcutText('CmdOrCtrl+T')})</p>
      </>
    ),
    intro: <Introduction />,
    'autoswitch-template': (
      <>
        <Choices
          hasTextBelow
          label="Auto-switch templates"
          choices={autoSwitches}
          value={autoSwitch ? 'on' : 'off'}
          onValueChange={value => setAutoSwitch(value === 'on')}
        />
        <LessonText {...page.lesson!} />
      </>
    ),
  };

  // "open" is constant, so the dialog does not close by itself: a request to close only calls
  // finish, and the tour goes when its parent stops rendering it. Clicks outside are ignored, and
  // Escape works only in a replay. The key on the scrolling part makes a new element for each
  // page, so each starts at its top.
  return (
    <Dialog.Root open onOpenChange={finish}>
      <Dialog.Portal>
        <Dialog.Overlay className="fixed inset-0 z-50 flex items-center justify-center bg-black/50 p-6 backdrop-blur-sm">
          <Dialog.Content
            aria-describedby={undefined}
            className="floating flex h-full max-h-175 w-full max-w-256 flex-col"
            onEscapeKeyDown={event => !isReplay && event.preventDefault()}
            onInteractOutside={event => event.preventDefault()}
            {...dialogFocus}
          >
            <header className="relative flex h-12 shrink-0 items-center justify-center">
              <ProgressDots index={index} />
              <Button
                variant="quiet"
                aria-label={isReplay ? 'Close feature tour' : 'Skip setup'}
                className="absolute! top-2.5 right-3 text-muted"
                onClick={finish}
              >
                {!isReplay && 'Skip'} <X />
              </Button>
            </header>
            <div key={page.id} className="flex min-h-0 flex-1 flex-col overflow-y-auto px-10 [scrollbar-width:none]">
              <div className="mx-auto flex w-full flex-1 flex-col items-center pt-4 pb-6">
                <Heading page={page} isFirst={index === 0} />
                {bodies[page.id] ?? (
                  <>
                    <div className="mt-5 aspect-video max-h-80 min-h-38 flex-1 overflow-hidden contain-size rounded-lg ring-1 ring-line">
                      <TourPicture name={page.id} alt={page.pictureAlt!} />
                    </div>
                    <LessonText {...page.lesson!} />
                  </>
                )}
              </div>
            </div>
            <footer className="grid h-16 shrink-0 grid-cols-3 items-center border-t border-line px-5">
              <span>
                {index > 0 && (
                  <Button size="lg" variant="quiet" onClick={() => setIndex(index - 1)}>
                    Back
                  </Button>
                )}
              </span>
              <span className="text-center text-muted tabular-nums">
                {index + 1} of {tourPages.length}
              </span>
              <Button size="lg" variant="primary" autoFocus className="min-w-28 justify-self-end" onClick={goOn}>
                {index === 0 ? 'Continue' : isLast ? 'Get Started' : 'Next'} {index > 0 && !isLast && <ChevronRight />}
              </Button>
            </footer>
          </Dialog.Content>
        </Dialog.Overlay>
      </Dialog.Portal>
    </Dialog.Root>
  );
}

/**
 * The values must be those of Theme, since the tour casts the chosen one without a check. The
 * pictures name their theme, so both looks show whichever is in use, and their alt is empty
 * because the card has a label.
 */
const themes: readonly Choice[] = [
  { value: 'light', title: 'Light Mode', text: 'Clean and bright interface', picture: <TourPicture name="editor" theme="light" alt="" /> },
  { value: 'dark', title: 'Dark Mode', text: 'Easy on the eyes', picture: <TourPicture name="editor" theme="dark" alt="" /> },
];

/**
 * The setting is a boolean: "on" becomes true and any other value false.
 */
const autoSwitches: readonly Choice[] = [
  {
    value: 'on',
    title: 'ON',
    tag: '(Recommended)',
    text: 'Template adjusts automatically to fit remaining images',
    picture: <TourPicture name="autoswitch-on" alt="" />,
  },
  { value: 'off', title: 'OFF', text: 'Template stays the same, leaving an empty placeholder', picture: <TourPicture name="autoswitch-off" alt="" /> },
];

/** The introduction has a heading of its own. */
function Heading({ page: { title, subtitle }, isFirst }: { page: TourPage; isFirst: boolean }) {
  // The dialog still needs a name for screen readers, so the subtitle becomes an invisible title.
  if (!title) return <Dialog.Title className="sr-only">{subtitle}</Dialog.Title>;
  return (
    <>
      <Dialog.Title className={isFirst ? 'text-[28px] leading-8 font-semibold tracking-tight' : 'text-2xl font-semibold'}>{title}</Dialog.Title>
      <p className="mt-1 text-[15px] text-muted">{subtitle}</p>
    </>
  );
}

function ProgressDots({ index: current }: { index: number }) {
  // Hidden from screen readers, as the footer gives the position in words. On the third of 13
  // pages, two dots are half tinted, the third is wide and ten are plain.
  return (
    <div aria-hidden className="flex gap-1.5">
      {tourPages.map(({ id }, index) => (
        <span
          key={id}
          className={clsx(
            'h-1.5 rounded-full transition-all duration-300',
            index === current ? 'w-6 bg-accent' : index < current ? 'w-1.5 bg-accent/45' : 'w-1.5 bg-line-strong',
          )}
        />
      ))}
    </div>
  );
}
