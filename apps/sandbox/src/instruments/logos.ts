import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendDrawing } from '../http/router.ts';
import type { Instrument } from '../market/instrument.ts';
import type { Market } from '../market/market.ts';
import { seedOf } from '../market/walk.ts';

/** The saturation and lightness of the background and the letters, by folder. */
const TONES = {
  '': ['55% 90%', '50% 34%'],
  'dark/': ['30% 24%', '60% 82%'],
};

/** The address of a logo; undefined for custom instruments. */
export function logoAddress(
  origin: string,
  { facts, symbol }: Instrument,
  folder: keyof typeof TONES,
): string | undefined {
  return facts && `${origin}/logos/${folder}${symbol}.svg`;
}

/** Draws a logo with initials for each instrument, because the real ones belong to their owners. */
export function createLogoHandler(market: Market) {
  return (_: IncomingMessage, response: ServerResponse, path: string) => {
    const [, folder = '', symbol = ''] = path.match(/^\/logos\/(dark\/)?(\w+)\.svg$/) ?? [];
    const instrument = market.find(symbol);
    const tones = TONES[folder as keyof typeof TONES];
    sendDrawing(response, path, instrument && drawMonogram(instrument, tones));
  };
}

function drawMonogram(instrument: Instrument, [back = '', front = '']: string[]): string {
  const hue = seedOf(instrument.symbol) % 360;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">
  <rect width="96" height="96" fill="hsl(${hue} ${back})"/>
  <text x="48" y="61" fill="hsl(${hue} ${front})" font-family="Inter, system-ui, sans-serif"
    font-size="38" font-weight="600" text-anchor="middle">${lettersOf(instrument)}</text>
</svg>`;
}

/** The words of a name that are used for its initials; for most categories, the first two. */
const TELLING_WORDS: Record<string, [start: number, end?: number]> = {
  bond: [0, 1],
  etf: [-2],
  mutual_fund: [-2],
};

export function lettersOf({ category, short_name }: Instrument): string {
  const words = short_name.replace(/[^\p{L}\d ]/gu, '').match(/\S+/g) ?? [];
  const [one = '', other = one.slice(1)] = words.slice(...(TELLING_WORDS[category] ?? [0]));
  return one.slice(0, 1) + other.slice(0, 1);
}
