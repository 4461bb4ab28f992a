import type { Size } from '../../variants';

export const FontSizeDefault = { HERO: 22, LARGE: 15, MEDIUM: 13, SMALL: 10, TINY: 8 } as const;

/** Headlines and numbers. */
const FontSizeHeadline = { HERO: 32, LARGE: 22, MEDIUM: 15, SMALL: 13, TINY: 10 } as const;

const LineHeight = { LARGE: 1.5, MEDIUM: 1.35, SMALL: 1.25, TINY: 1 } as const;

type Metrics = Record<Size, { fontSize: number; lineHeight: number }>;

const getSize = (fontSize: number, factor: number) => ({
  fontSize,
  lineHeight: fontSize * factor,
});

export const DEFAULT_TYPOGRAPHY_SIZES: Metrics = {
  hero: getSize(FontSizeDefault.HERO, LineHeight.LARGE),
  large: getSize(FontSizeDefault.LARGE, LineHeight.LARGE),
  medium: getSize(FontSizeDefault.MEDIUM, LineHeight.LARGE),
  small: getSize(FontSizeDefault.SMALL, LineHeight.LARGE),
  tiny: getSize(FontSizeDefault.TINY, LineHeight.LARGE),
};

export const HEADLINE_TYPOGRAPHY_SIZES: Metrics = {
  hero: getSize(FontSizeHeadline.HERO, LineHeight.MEDIUM),
  large: getSize(FontSizeHeadline.LARGE, LineHeight.MEDIUM),
  medium: getSize(FontSizeHeadline.MEDIUM, LineHeight.MEDIUM),
  small: getSize(FontSizeHeadline.SMALL, LineHeight.SMALL),
  tiny: getSize(FontSizeHeadline.TINY, LineHeight.SMALL),
};

export const NUMERIC_TYPOGRAPHY_SIZES: Metrics = {
  hero: getSize(FontSizeHeadline.HERO, LineHeight.TINY),
  large: getSize(FontSizeHeadline.LARGE, LineHeight.TINY),
  medium: getSize(FontSizeHeadline.MEDIUM, LineHeight.TINY),
  small: getSize(FontSizeHeadline.SMALL, LineHeight.TINY),
  tiny: getSize(FontSizeHeadline.TINY, LineHeight.TINY),
};
