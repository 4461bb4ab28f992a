import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { memoize } from 'es-toolkit';
import { create, type Font } from 'fontkit';
import app from '../../apps/mobile/app.json' with { type: 'json' };

interface FontSettings {
  android: { fonts: { fontFamily: string; fontDefinitions: { path: string }[] }[] };
}
const { resolve } = createRequire(import.meta.url);
const settings = app.expo.plugins.find(([name]) => name === 'expo-font')?.[1] as FontSettings;
/** The application's font files by the names in styles. */
export const FONT_FILES = new Map(
  settings.android.fonts.map(({ fontFamily, fontDefinitions: [font] }) => [
    fontFamily,
    resolve(font?.path ?? ''),
  ]),
);
/** Stands for the system's font. */
const OTHER = 'Inter-Regular';

/** The width of emoji, which are in a font of the system. */
const EMOJI_EM = 1.25;
const EMOJI = /\p{RGI_Emoji}/gv;

/** Measures texts with one of the application's fonts. All results are in em. */
const open = (name: string) => {
  const file = create(readFileSync(FONT_FILES.get(name) ?? '')) as Font;
  const widths = new Map<string, number>();
  const measure = (text: string) => {
    let width = widths.get(text);
    if (width === undefined) {
      width = file.layout(text).advanceWidth / file.unitsPerEm;
      widths.set(text, width);
    }
    return width;
  };
  return {
    ascent: file.ascent / file.unitsPerEm,
    descent: -file.descent / file.unitsPerEm,
    /** The space that Android adds above the first line and below the last one. */
    paddedAscent: file.bbox.maxY / file.unitsPerEm,
    paddedDescent: -file.bbox.minY / file.unitsPerEm,
    /** Adds up pairs of letters, because the distance between two depends on both. */
    measure(text: string) {
      const letters = text.replaceAll(EMOJI, '');
      let width = letters === text ? 0 : (text.match(EMOJI)?.length ?? 0) * EMOJI_EM;
      let last = '';
      for (const letter of letters) {
        width += last ? measure(last + letter) - measure(last) : measure(letter);
        last = letter;
      }
      return width;
    },
  };
};

const openOnce = memoize(open);
export const findFont = (family = OTHER) => openOnce(FONT_FILES.has(family) ? family : OTHER);
