/** Where the centres of text boxes snap, in percent of the spread's width. */
export const defaultSnapXCentersPercent: readonly number[] = [25, 50, 75];
export const defaultSnapPlaceholderCentersPercent: readonly number[] = [];

/** The look that the resize and rotate handles of a text box share. */
export const overlayHandleClass = 'pointer-events-auto rounded-full border border-blue-500 bg-white shadow-sm';
