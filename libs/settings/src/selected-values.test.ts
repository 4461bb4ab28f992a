import { gql, QueryClientCache } from '@korvane/query';
import { userLocationSelector } from './countries';
import { isGermanUser } from './country';
import { userLanguageSelector } from './language';
import { userCurrencySelector } from './selected-currency';

const WHO = gql`
  query {
    me {
      country {
        code
      }
      currency
      language
    }
  }
`;
const WHERE = gql`
  query {
    getLocale {
      country
      currency
    }
  }
`;

test.each([
  ['nothing', {}, 'EUR', 'en', 'DE', true],
  ['the location', { where: ['CH', 'CHF'] }, 'CHF', 'en', 'CH', false],
  [
    'the user and the location',
    { who: ['AT', 'USD', 'it'], where: ['CH', 'CHF'] },
    'USD',
    'it',
    'AT',
    false,
  ],
  [
    'a user without settings and the location',
    { who: ['', '', ''], where: ['CH', 'CHF'] },
    'CHF',
    'en',
    'CH',
    false,
  ],
  [
    'unsupported values',
    { who: ['ZZ', 'XYZ', 'es'], where: ['CH', 'CHF'] },
    'EUR',
    'en',
    'DE',
    false,
  ],
])(
  'selects the right values when the cache holds %s',
  (_, { who, where }: { who?: string[]; where?: string[] }, ...expected) => {
    const cache = new QueryClientCache();
    if (who) {
      const [code, currency, language] = who;
      cache.writeQuery({ query: WHO, data: { me: { country: { code }, currency, language } } });
    }
    if (where) {
      const [country, currency] = where;
      cache.writeQuery({ query: WHERE, data: { getLocale: { country, currency } } });
    }
    const selectors = [
      userCurrencySelector,
      userLanguageSelector,
      userLocationSelector,
      isGermanUser,
    ];
    expect(selectors.map((select) => select(cache))).toEqual(expected);
  },
);
