/** The limits by which layouts are judged. Crops are shares of a photo (0..1), lengths fractions of the spread. */
export interface FitTuning {
  /** A template that crops no photo by more keeps its first place. */
  bestKeepWorstCrop: number;
  /** Templates that crop more than these are listed last or not at all. */
  bestMaxWorstCrop: number;
  bestMaxMeanCrop: number;
  /** By how much less the best template must crop to replace the current one. */
  bestMinImprovement: number;
  /** Photos cropped by this much count as squeezed; this share of all photos makes the template unsuitable. */
  squeezeCrop: number;
  squeezeShare: number;
  /** The score from which a generated layout may come before templates. */
  genMinCoverage: number;
  /** What photos across the fold and fixed page halves cost a generated layout. */
  foldPenalty: number;
  pageSplitPenalty: number;
  perfectMaxCrop: number;
  /** Smaller margins are closed by enlarging the layout, if that crops no photo by more than `edgeSnapMaxCrop`. */
  edgeSnapY: number;
  edgeSnapX: number;
  edgeSnapMaxCrop: number;
}

export const defaultFitTuning: FitTuning = {
  bestKeepWorstCrop: 0.2,
  bestMaxWorstCrop: 0.6,
  bestMaxMeanCrop: 0.25,
  bestMinImprovement: 0.03,
  squeezeCrop: 0.2,
  squeezeShare: 0.6,
  genMinCoverage: 0.5,
  foldPenalty: 1,
  pageSplitPenalty: 0.2,
  perfectMaxCrop: 0.03,
  edgeSnapY: 0.035,
  edgeSnapX: 0.0175,
  edgeSnapMaxCrop: 0.08,
};
