import { Currency } from '@korvane/gql';
import { createStaticSelector, useCacheSelector } from '@korvane/query';
import { createEnumTypeguard } from '@korvane/utils';
import { graphql } from './generated';

export const GET_USER_CURRENCY = graphql(`
  query {
    location: getLocale {
      currency
    }
    me {
      currency
    }
  }
`);

export const DEFAULT_CURRENCY = Currency.EUR;
export const isCurrencySupported = createEnumTypeguard(Currency);

type Owner = { currency?: string | null } | null;

/** The user's chosen currency, or else that of the country of the connection. */
const select = (data: { location?: Owner; me?: Owner } | null): Currency => {
  const currency = data?.me?.currency || data?.location?.currency;
  return isCurrencySupported(currency) ? currency : DEFAULT_CURRENCY;
};

/** The user's currency from the cache. */
export const userCurrencySelector = createStaticSelector(GET_USER_CURRENCY, select);
export const useUserCurrencySelector = () => select(useCacheSelector(GET_USER_CURRENCY));
