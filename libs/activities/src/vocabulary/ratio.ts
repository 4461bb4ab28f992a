/** The formats of pictures. */
export const Ratio = {
  SQUARE: 'square',
  WIDESCREEN: 'widescreen',
  PORTRAIT: 'portrait',
} as const;
export type Ratio = (typeof Ratio)[keyof typeof Ratio];

/** Width divided by height. */
export const RATIO_VALUE: Readonly<Record<Ratio, number>> = {
  [Ratio.PORTRAIT]: 0.8,
  [Ratio.WIDESCREEN]: 16 / 9,
  [Ratio.SQUARE]: 1,
};

export const getRatio = ({ width, height }: { width: number; height: number }): Ratio => {
  if (width === height) return Ratio.SQUARE;
  return width > height ? Ratio.WIDESCREEN : Ratio.PORTRAIT;
};
