import type { Instrument } from '../market/instrument.ts';

/** Common names of companies that differ from the official name and the ticker. */
const NICKNAMES: Record<string, string[]> = {
  DE0007664039: ['VW'],
  US02079K3059: ['Google'],
  US30303M1027: ['Facebook', 'Instagram', 'WhatsApp'],
};

/** Kinds of matches, the best first. Equal matches stay in the given order. */
const MATCHES: ((instrument: Searched, text: string) => boolean)[] = [
  ({ codes }, text) => codes.includes(text),
  ({ name }, text) => `${name} `.startsWith(`${text} `),
  ({ name }, text) => name.startsWith(text),
  ({ codes }, text) => codes.some((code) => code.startsWith(text)),
  ({ name }, text) => `${name} `.includes(` ${text} `),
  ({ name }, text) => name.includes(` ${text}`),
  ({ name }, text) => text.split(' ').every((word) => name.includes(word)),
  ({ name }, text) => join(name).startsWith(join(text)),
  ({ name }, text) => join(name).includes(join(text)),
];

interface Searched {
  codes: string[];
  name: string;
}

/** Finds instruments by name, nickname, ticker or ISIN. */
export function searchInstruments(instruments: readonly Instrument[], text: string): Instrument[] {
  const wanted = simplify(text);
  // An empty text finds everything, and one with only punctuation finds nothing.
  if (text.trim() && !wanted) {
    return [];
  }
  return instruments
    .map((instrument) => {
      const { name, short_name, symbol, ticker } = instrument;
      const searched = {
        codes: [symbol, ticker, ...(NICKNAMES[symbol] ?? [])].filter(Boolean).map(simplify),
        name: simplify(`${short_name} ${name}`),
      };
      return { instrument, rank: MATCHES.findIndex((matches) => matches(searched, wanted)) };
    })
    .filter(({ rank }) => rank >= 0)
    .sort((one, other) => one.rank - other.rank)
    .map(({ instrument }) => instrument);
}

/** So that "nestle" finds Nestlé, "loreal" L'Oréal, "sp500" the S&P 500 and "coca cola" Coca-Cola. */
function simplify(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’.&]/g, '')
    .replace(/[\s-]+/g, ' ')
    .trim()
    .toLowerCase();
}

function join(text: string): string {
  return text.replaceAll(' ', '');
}
