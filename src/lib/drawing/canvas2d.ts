/** A canvas of the page or one that is never shown. */
export type Canvas2D = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;
