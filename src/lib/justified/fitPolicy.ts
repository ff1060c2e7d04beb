/**
 * How layouts are chosen for photos. "off": built-in templates by shape. "best": whatever crops least.
 * "perfect": only what keeps every photo's shape; no setting offers it.
 */
export type LayoutFitPolicy = 'off' | 'best' | 'perfect';

export const fitPolicyTexts: Readonly<Record<Exclude<LayoutFitPolicy, 'perfect'>, { label: string; description: string }>> = {
  best: {
    label: 'Best fit',
    description:
      "Templates that best fit your images' aspect ratios, best matches first. Dropped images select one of the top matches. Justified layouts are sized to each image's aspect ratio.",
  },
  off: {
    label: 'Full library',
    description:
      "Every template. Justified layouts for this spread's images appear after the templates for its image count. Dropped images go into a matching template; justified layouts are only used when you select one.",
  },
};
