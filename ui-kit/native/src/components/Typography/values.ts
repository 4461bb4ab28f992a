import { ColorVariant, Size } from '../../variants';

const { PRIMARY, SECONDARY, INVERTED, ERROR, LINK } = ColorVariant;

export const TYPOGRAPHY_SIZES = Object.values(Size);
export const TYPOGRAPHY_WEIGHTS = ['bold', 'regular'] as const;
export const TYPOGRAPHY_COLORS = [PRIMARY, SECONDARY, INVERTED, ERROR, LINK] as const;
export const TYPOGRAPHY_ALIGNS = ['center', 'justify', 'left', 'right'] as const;
export const TYPOGRAPHY_TRANSFORMS = ['capitalize', 'uppercase'] as const;
