import { IS_WEB } from '@korvane/platform';

/** The font files that the application registers, by family name. */
export const FONT_FAMILIES = {
  REGULAR: 'Inter-Regular',
  BOLD: 'Inter-Bold',
  ITALIC: 'Inter-Italic',
  BOLD_ITALIC: 'Inter-BoldItalic',
  MONO_REGULAR: 'IBMPlexMono-Regular',
} as const;

// Where a font file can't be fetched, a browser would take its serif face.
const TEXT_FALLBACK = IS_WEB ? ', system-ui, sans-serif' : '';
const MONO_FALLBACK = IS_WEB ? ', ui-monospace, monospace' : '';

/** The faces as styles name them. */
export const Font = {
  REGULAR: FONT_FAMILIES.REGULAR + TEXT_FALLBACK,
  BOLD: FONT_FAMILIES.BOLD + TEXT_FALLBACK,
  ITALIC: FONT_FAMILIES.ITALIC + TEXT_FALLBACK,
  BOLD_ITALIC: FONT_FAMILIES.BOLD_ITALIC + TEXT_FALLBACK,
  MONO_REGULAR: FONT_FAMILIES.MONO_REGULAR + MONO_FALLBACK,
};
