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

/** One's own currency, or that of where one is. */
const select = (data: { location?: Owner; me?: Owner } | null): Currency => {
  const currency = data?.me?.currency || data?.location?.currency;
  return isCurrencySupported(currency) ? currency : DEFAULT_CURRENCY;
};

/** The currency in which amounts are shown, as the last answers left it in the cache. */
export const userCurrencySelector = createStaticSelector(GET_USER_CURRENCY, select);
export const useUserCurrencySelector = () => select(useCacheSelector(GET_USER_CURRENCY));
