/** What a page says below its picture. */
export interface Lesson {
  /**
   * Has to be given, but may be empty: LessonText then leaves the paragraph out, as on the
   * auto-switch page, where the cards stand above the list.
   */
  lead: string;
  /** Each begins with what the hand does, or what is met. */
  points: readonly (readonly [name: string, text: string])[];
  /**
   * Small, muted text under the list. Without it no paragraph is drawn.
   */
  note?: string;
}

/**
 * One step of the tour. OnboardingTour draws a page in one of two ways: with a body of its own
 * that is registered under the page's id, or with a picture and a lesson. A page of the second
 * kind needs both pictureAlt and lesson, although the type leaves them optional, because the tour
 * asserts that they are there and the compiler will not notice a gap. The theme page has neither;
 * the auto-switch page has a lesson but no pictureAlt, since its cards bring their own pictures.
 */
export interface TourPage {
  /**
   * Must be unique, and is used in several places: as the React key of the page and of its
   * progress dot, as the key of a special body, in goOn to tell which setting to save, and as the
   * picture's name. The page "spreadtray", for example, needs "spreadtray-light.webp" and
   * "spreadtray-dark.webp". Whoever renames an id has to rename these along with it.
   */
  id: string;
  /**
   * An empty title means that the page draws its own visible heading, as the introduction does.
   */
  title: string;
  /**
   * Stands under the title, or takes its place as the dialog's invisible name when the title is
   * empty, so it should not be empty as well.
   */
  subtitle: string;
  /**
   * May be left out only for a page with a body of its own. On any other page LessonText would go
   * through points that do not exist, and rendering would fail.
   */
  lesson?: Lesson;
  /** What the picture shows; its file has the page's id for a name. */
  pictureAlt?: string;
}

/**
 * The order here is the order of the tour. The dots and the count in the footer come from this
 * list, so a page that is added or removed changes them by itself: "theme" at index 0 reads "1 of
 * 13" and "vendor-specs" at index 12 reads "13 of 13". The first page gets a larger heading, a
 * Continue button and no Back; the last gets Get Started, which ends the tour. The list must not
 * be empty, because the tour reads its first page at once. Within a lesson the names of the points
 * must differ, as they are React keys.
 */
export const tourPages: readonly TourPage[] = [
  { id: 'theme', title: 'Welcome to Kestrolia', subtitle: 'Choose your preferred theme to get started' },
  { id: 'intro', title: '', subtitle: 'Drag and Drop Everything' },
  {
    id: 'single-image-drop',
    title: 'Single Image Drop',
    subtitle: 'Drag an image onto a placeholder',
    pictureAlt: 'A photo from the Photo Library hangs over a placed photo, which offers what can become of it',
    lesson: {
      lead: 'Drag a photo from the Photo Library onto any placeholder.',
      points: [
        ['Empty placeholder:', 'the photo is placed directly.'],
        ['Occupied placeholder:', 'choose Replace, Add to Spread, Add to Left Page or Add to Right Page.'],
      ],
    },
  },
  {
    id: 'single-image-swap',
    title: 'Swapping Images on Canvas',
    subtitle: 'Rearrange images between placeholders',
    pictureAlt: 'A photo is dragged by its top onto another one, and the two swap places',
    lesson: {
      lead: 'Move a photo to another placeholder without going back to the library.',
      points: [
        ['Grab the top quarter', 'of a photo and drop it on the top half of another placeholder: the two swap places.'],
        ['Grab the lower region', 'to pan the photo inside its own frame.'],
      ],
      note: 'Look for the grip icon near the top of a photo.',
    },
  },
  {
    id: 'marquee-select',
    title: 'Drag to Select',
    subtitle: 'Select multiple items quickly',
    pictureAlt: 'A rectangle is drawn over photos, which are selected',
    lesson: {
      lead: 'Press beside the photos and draw a rectangle over all that you want.',
      points: [
        ['Photo Library:', 'selects several photos.'],
        ['Canvas:', 'selects several placeholders.'],
        ['Spreads Timeline:', 'selects several spreads.'],
      ],
      note: 'Cmd/Ctrl+Click and Shift+Click add to a selection.',
    },
  },
  {
    id: 'multi-image-canvas',
    title: 'Multi-Image Drop to Canvas',
    subtitle: 'Place multiple images at once',
    pictureAlt: 'Several photos hang over a spread, which offers its left page, the spread and its right page',
    lesson: {
      lead: 'Select several photos and drop them on the canvas together.',
      points: [
        ['Blank spread:', 'you get a template that matches the aspect ratios of your photos.'],
        ['Occupied spread:', 'the photos go to the left page, the spread or the right page.'],
      ],
    },
  },
  {
    id: 'next-previous',
    title: 'Drop to Adjacent Spreads',
    subtitle: 'Move images to neighboring spreads',
    pictureAlt: 'A photo is dragged to the edge of the canvas, where the neighboring spread takes it',
    lesson: {
      lead: 'Drag a photo near the left or right edge of the canvas. The neighboring spread then offers its drop areas:',
      points: [
        ['Move to Page', 'puts it on the nearer page of that spread.'],
        ['Move to Spread', 'lays that spread out with it.'],
        ['Create Spread', 'gives it a new spread in between.'],
      ],
    },
  },
  {
    id: 'spreadtray',
    title: 'Drop to Spreads Timeline',
    subtitle: 'Jump images to any spread',
    pictureAlt: 'Photos hang over a spread of the Spreads Timeline',
    lesson: {
      lead: 'Drop photos from the library or the canvas on the Spreads Timeline.',
      points: [
        ['On a thumbnail:', 'they go to its left page, the spread or its right page.'],
        ['Between thumbnails:', 'they get new spreads there.'],
      ],
    },
  },
  {
    id: 'template-editor',
    title: 'Template Editor',
    subtitle: 'Create and customize layouts',
    pictureAlt: 'The Template Editor with a selected frame',
    lesson: {
      lead: 'Press E to change the layout of a spread by hand, and E again to return.',
      points: [
        ['Drag frames', 'to move them, and their edges and corners to resize them.'],
        ['Add, remove, copy and paste', 'frames as you need them.'],
        ['Save the layout', 'as a custom template to use it in other projects.'],
      ],
    },
  },
  {
    id: 'tray-collapse',
    title: 'Collapse and Swap Trays',
    subtitle: 'Maximize your canvas space',
    pictureAlt: 'The trays are closed and the canvas has all the room',
    lesson: {
      lead: 'Give the canvas as much room as you like.',
      points: [
        ["Drag a tray's edge", 'to resize or collapse it.'],
        ['Click the thin handle', 'to open it again.'],
        ['Swap Trays', 'exchanges the places of the Photo Library and the Spreads Timeline.'],
      ],
    },
  },
  {
    id: 'vudad-ororor',
    title: 'Vudad Ororor',
    subtitle: 'Let Kestrolia design your book',
    pictureAlt: 'Photos hang over the Vudad Ororor drop area at the end of the Spreads Timeline',
    lesson: {
      lead: 'Selected photos become new spreads, with templates chosen by their number and aspect ratios.',
      points: [
        ['Select photos', 'in the Photo Library, all of them if you like.'],
        ['Drop them', 'on the Vudad Ororor drop area at the end of the Spreads Timeline.'],
      ],
    },
  },
  {
    id: 'autoswitch-template',
    title: 'Auto-Switch Template on Remove',
    subtitle: 'Choose how your layouts respond when you remove an image',
    lesson: {
      lead: '',
      points: [
        ['ON:', 'the template adapts to the remaining photos.'],
        ['OFF:', 'the template stays, leaving an empty placeholder.'],
      ],
      note: 'You can change this anytime in Settings.',
    },
  },
  {
    id: 'vendor-specs',
    title: 'A Note on Vendor Specifications',
    subtitle: 'Always confirm vendor specs with your print vendor before designing',
    pictureAlt: 'The print vendor information in the settings',
    lesson: {
      lead: 'We keep the built-in vendor specifications as accurate as we can, but vendors may change theirs.',
      points: [
        ['Review them', 'under Settings > Print Vendor Info.'],
        ['Compare them', "with your vendor's latest requirements."],
      ],
    },
  },
];

/** On the page that introduces the program. */
export const features: readonly (readonly [name: string, text: string])[] = [
  ['Spread & Page Drops', 'Photos go to a page or the whole spread'],
  ['Vudad Ororor', 'Whole books from a selection of photos'],
  ['Marquee Selection', 'Draw a rectangle, select everything in it'],
  ['Template Editor', 'Your own layouts, kept for every project'],
  ['Direct Image Transforms', 'Pan, zoom and rotate right in the frame'],
  ['Auto-Switch Templates', 'Layouts that follow the number of photos'],
  ['Aspect-Aware Placement', 'Each photo finds the frame that suits it'],
  ['Flexible Export', 'Print-ready PDF or JPEG, pages or spreads'],
];
