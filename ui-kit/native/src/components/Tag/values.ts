import { Size } from '../../variants';

export const TAG_COLORS = ['gray', 'green', 'violet'] as const;

export const NUMBERED_TAG_SIZE = ['default', 'tiny'] as const;

export const TYPOGRAPHY_SIZE_BY_NUMBERED_TAG_SIZE = {
  default: Size.SMALL,
  tiny: Size.TINY,
} as const;
