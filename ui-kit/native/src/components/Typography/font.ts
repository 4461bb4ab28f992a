import { IS_WEB } from '@korvane/platform';

// If a font can't be loaded, browsers would use their serif font.
const TEXT_FALLBACK = IS_WEB ? ', system-ui, sans-serif' : '';
const MONO_FALLBACK = IS_WEB ? ', ui-monospace, monospace' : '';

/** The names of the fonts in styles. The application registers the font files under these names. */
export const Font = {
  REGULAR: `Inter-Regular${TEXT_FALLBACK}`,
  BOLD: `Inter-Bold${TEXT_FALLBACK}`,
  ITALIC: `Inter-Italic${TEXT_FALLBACK}`,
  BOLD_ITALIC: `Inter-BoldItalic${TEXT_FALLBACK}`,
  MONO_REGULAR: `IBMPlexMono-Regular${MONO_FALLBACK}`,
};
