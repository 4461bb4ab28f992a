import { IS_WEB } from '@korvane/platform';

// Where a font file can't be fetched, a browser would take its serif face.
const TEXT_FALLBACK = IS_WEB ? ', system-ui, sans-serif' : '';
const MONO_FALLBACK = IS_WEB ? ', ui-monospace, monospace' : '';

/** The faces as styles name them; the application registers their files under these names. */
export const Font = {
  REGULAR: `Inter-Regular${TEXT_FALLBACK}`,
  BOLD: `Inter-Bold${TEXT_FALLBACK}`,
  ITALIC: `Inter-Italic${TEXT_FALLBACK}`,
  BOLD_ITALIC: `Inter-BoldItalic${TEXT_FALLBACK}`,
  MONO_REGULAR: `IBMPlexMono-Regular${MONO_FALLBACK}`,
};
