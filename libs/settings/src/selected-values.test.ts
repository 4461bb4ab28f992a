import { gql, QueryClientCache } from '@korvane/query';
import { userLocationSelector } from './countries';
import { isGermanUser } from './country';
import { userLanguageSelector } from './language';
import { userCurrencySelector } from './selected-currency';

const USER = gql`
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
const LOCATION = gql`
  query {
    getLocale {
      country
      currency
    }
  }
`;

test.each([
  ['nothing', {}, 'EUR', 'en', 'DE', true],
  ['the location', { location: ['CH', 'CHF'] }, 'CHF', 'en', 'CH', false],
  [
    'the user and the location',
    { user: ['AT', 'USD', 'it'], location: ['CH', 'CHF'] },
    'USD',
    'it',
    'AT',
    false,
  ],
  [
    'a user without settings and the location',
    { user: ['', '', ''], location: ['CH', 'CHF'] },
    'CHF',
    'en',
    'CH',
    false,
  ],
  [
    'unsupported values',
    { user: ['ZZ', 'XYZ', 'es'], location: ['CH', 'CHF'] },
    'EUR',
    'en',
    'DE',
    false,
  ],
])(
  'selects the right values when the cache holds %s',
  (_, { user, location }: { user?: string[]; location?: string[] }, ...expected) => {
    const cache = new QueryClientCache();
    if (user) {
      const [code, currency, language] = user;
      cache.writeQuery({ query: USER, data: { me: { country: { code }, currency, language } } });
    }
    if (location) {
      const [country, currency] = location;
      cache.writeQuery({ query: LOCATION, data: { getLocale: { country, currency } } });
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
