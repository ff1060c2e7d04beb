/** Width / height of the photo shapes that generated grids are made of. */
export const gridCellAspects = { LANDSCAPE_3_2: 1.5, SQUARE_1_1: 1, PORTRAIT_2_3: 2 / 3 } as const;

/** The largest slot of a photo's shape in a box. Sizes are fractions of a spread of the given width / height. */
export function fitAspectInBox(photoAspect: number, spreadAspect: number, maxWidth: number, maxHeight: number): { width: number; height: number } {
  const aspect = photoAspect / spreadAspect;
  const width = maxHeight * aspect;
  return width <= maxWidth ? { width, height: maxHeight } : { width: maxWidth, height: maxWidth / aspect };
}
