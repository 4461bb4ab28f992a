import type { Subject } from '../api/subject.ts';
import { fold } from '../fold.ts';
import { OWN_SOURCE, SOURCES, type Source } from './import-sources.ts';

interface Question {
  category?: string | null;
  limit?: number | null;
  location?: string | null;
  page?: number | null;
  search?: string | null;
  type?: string | null;
}

/** The number of popular sources from the user's own country. */
const LOCAL = 3;
const KNOWN_EVERYWHERE = ['coinbase', 'metamask', 'interactive-brokers', 'etoro', 'trading-212'];
const MOST_POPULAR = 5;

/** The ways that can be used for an existing portfolio. */
const CONNECTING_WAYS = ['API', 'OPENBANKING'];

/** The sources of portfolios and the ways to import them. */
export const importOptions: Subject = {
  open: {
    getPortfolioImportOption: ({ slug, type }: Question & { slug: string }) =>
      [OWN_SOURCE, ...sourcesFor(type)].find((source) => source.slug === slug) ?? null,
    getPortfolioImportOptions({ limit, page, ...question }: Question) {
      const sources = find(question);
      const size = Math.max(0, limit ?? sources.length);
      const start = size * (Math.max(1, page ?? 1) - 1);
      return sources.slice(start, start + size);
    },
  },
};

function find({ category, location, search, type }: Question): Source[] {
  const isHere = ({ home }: Source) => home.includes(location?.toUpperCase() ?? '');
  const all = sourcesFor(type);
  const sources = [...all.filter(isHere), ...all.filter((source) => !isHere(source))];
  if (category === 'POPULAR') {
    const known = KNOWN_EVERYWHERE.flatMap(
      (slug) => sources.find((other) => other.slug === slug) ?? [],
    );
    const popular = new Set([...all.filter(isHere).slice(0, LOCAL), ...known]);
    return [...popular].slice(0, MOST_POPULAR).concat(OWN_SOURCE);
  }
  return sources
    .filter((source) => !category || source.category === category)
    .flatMap((source) => ({ source, place: placeIn(source.name, search ?? '') }))
    .filter(({ place }) => place >= 0)
    .sort((one, other) => one.place - other.place)
    .map(({ source }) => source);
}

function sourcesFor(type: string | null | undefined): Source[] {
  if (type !== 'CONNECT') {
    return SOURCES;
  }
  return SOURCES.filter(({ category }) => category === 'BROKERS')
    .map((source) => ({
      ...source,
      features: source.features.filter((feature) => CONNECTING_WAYS.includes(feature.type)),
    }))
    .filter(({ features }) => features.length > 0);
}

/**
 * How well the name matches: 0 at its beginning, 1 at the beginning of another word, 2 elsewhere,
 * and -1 if it doesn't contain the text.
 */
function placeIn(name: string, search: string): number {
  const [text, wanted] = [plain(name), plain(search)];
  const wordStart = ` ${text}`.indexOf(` ${wanted}`);
  if (wordStart >= 0) {
    return Math.min(wordStart, 1);
  }
  return text.replaceAll(' ', '').includes(wanted.replaceAll(' ', '')) ? 2 : -1;
}

/** Removes accents, punctuation and capital letters, which users rarely type. */
function plain(text: string): string {
  return fold(text)
    .replace(/[^\p{L}\d]+/gu, ' ')
    .trim();
}
