/** How far the settings of a book reach. Gap, border and corners in points, bleed and safety margin in inches. */
export const bookLimits = { imageGap: 72, imageBorderSize: 15, imageCornerRadius: 72, projectBleed: 0.3, projectSafetyMargin: 0.75 } as const;

/** Of a client proof, its cover among them. */
export const mostProofPages = 200;
