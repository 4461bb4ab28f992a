/*
 * Draws a round badge with letters in place of an instrument's logo, and cleans texts for the font
 * of the pictures.
 */
import { lettersOf } from '../instruments/logos.ts';
import type { Instrument } from '../market/instrument.ts';
import { seedOf } from '../market/walk.ts';
import { line, row, type Shape } from './canvas.ts';

/** The drawn logo of an instrument. */
export function monogram(symbol: string, instrument: Instrument | undefined, size: number): Shape {
  // Derived from the symbol alone, so an instrument keeps its colour across pictures.
  const hue = seedOf(symbol) % 360;
  return row(
    {
      backgroundColor: `hsl(${hue}, 30%, 24%)`,
      borderRadius: size / 2,
      flexShrink: 0,
      height: size,
      justifyContent: 'center',
      width: size,
    },
    line(
      { color: `hsl(${hue}, 60%, 82%)`, fontSize: size * 0.38 },
      writable(instrument ? lettersOf(instrument) : symbol.slice(0, 2)),
    ),
  );
}

/** Removes characters that the font lacks, which would be drawn as boxes. */
export function writable(text: string): string {
  // The plus sign is listed by itself because Unicode counts it as a mathematical symbol, not as
  // punctuation. Spaces are merged afterwards, since a removed word leaves one on either side. The
  // result can be empty.
  return text
    .replace(/[^\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Greek}\p{N}\p{P}\p{Sc}\p{Zs}+]/gu, '')
    .replace(/\s+/g, ' ')
    .trim();
}
