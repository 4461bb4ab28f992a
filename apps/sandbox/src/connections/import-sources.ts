import { readTableFile } from '../market/tables.ts';
import { BANKS } from './banks.ts';

type Category = 'BROKERS' | 'CUSTOM' | 'EXCHANGES' | 'WALLETS';

interface Period {
  count?: number;
  period: 'all' | 'day' | 'month';
}

interface Feature {
  __typename: string;
  type: string;
  bics?: { id: number; bic: string }[];
  is_supported?: boolean;
  location?: string;
  overview?: { access: { balance: boolean; transactions: Period }; updates: Period };
}

export interface Source {
  category: Category;
  features: Feature[];
  /** Countries where most of its customers live; none for what is used everywhere. */
  home: string[];
  name: string;
  slug: string;
}

const describe = (transactions: Period, updatesADay: number) => ({
  access: { balance: true, transactions },
  updates: { count: updatesADay, period: 'day' as const },
});

const WAYS: Record<string, Feature> = {
  API: { __typename: 'APIFeature', type: 'API', overview: describe({ period: 'all' }, 4) },
  CSV: { __typename: 'FileFeature', type: 'CSV' },
  FLANKS: { __typename: 'FlanksFeature', type: 'FLANKS' },
  MANUAL: { __typename: 'ManualFeature', type: 'MANUAL' },
  PDF: { __typename: 'FileFeature', type: 'PDF' },
  PLAID: {
    __typename: 'PlaidFeature',
    type: 'PLAID',
    overview: describe({ count: 24, period: 'month' }, 1),
  },
  WALLET: { __typename: 'WalletFeature', type: 'WALLET', overview: describe({ period: 'all' }, 4) },
};

/** Ways that work for each source of a category. */
const WAYS_OF_ALL: Record<Category, string[]> = {
  BROKERS: ['CSV', 'MANUAL'],
  CUSTOM: ['MANUAL', 'CSV', 'PDF'],
  EXCHANGES: ['CSV', 'MANUAL'],
  WALLETS: ['MANUAL'],
};

/** The source for a portfolio that is filled by hand. */
export const OWN_SOURCE: Source = {
  category: 'CUSTOM',
  features: waysOf('CUSTOM'),
  home: [],
  name: 'Manual Portfolio',
  slug: 'korvane',
};

/** All sources. Within each country, the best known come first. */
export const SOURCES: Source[] = readTableFile(new URL('import-options.csv', import.meta.url)).map(
  ({ slug = '', name = '', home = '', ways = '', ...row }) => {
    const category = row.category as Category;
    return {
      category,
      features: [...openBankingOf(slug), ...waysOf(category, split(ways))],
      home: split(home),
      name,
      slug,
    };
  },
);

function waysOf(category: Category, special: string[] = []): Feature[] {
  return [...special, ...WAYS_OF_ALL[category]].map((type) => {
    const way = WAYS[type];
    if (!way) {
      throw new Error(`Unknown way to import: ${type}.`);
    }
    return way;
  });
}

function openBankingOf(slug: string): Feature[] {
  const bank = BANKS.find((other) => other.slug === slug);
  if (!bank) {
    return [];
  }
  return [
    {
      __typename: 'OpenbankingFeature',
      type: 'OPENBANKING',
      bics: bank.branches,
      is_supported: true,
      location: 'DE',
      overview: describe({ count: 3, period: 'month' }, 4),
    },
  ];
}

function split(text: string): string[] {
  return text.match(/\S+/g) ?? [];
}
