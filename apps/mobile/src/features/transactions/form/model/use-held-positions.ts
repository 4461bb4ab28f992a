import type { Currency } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { AGGREGATED, getDashboard } from '@korvane/portfolio';
import type { Nullish } from '@korvane/utils';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '../../../../store';
import type { FormInstrument } from './types';

/**
 * Returns a function that finds the position of an instrument, first in the form's portfolio, then
 * in the aggregated one.
 */
export const useFindPosition = (portfolioUUID: string | null) => {
  const { getState } = useStore<RootState>();
  return (symbol: string | undefined) =>
    [portfolioUUID ?? '', AGGREGATED]
      .flatMap((uuid) => getDashboard(getState(), uuid).positions)
      .find(({ isin }) => isin === symbol);
};

/** Whether all units of an instrument were sold, in the form's portfolio or in all together. */
export const useIsSold = (portfolioUUID: string | null, symbol: string | undefined) =>
  useSelector((state: RootState) => {
    const own = getDashboard(state, portfolioUUID ?? '');
    // Only the portfolio on the screen is reloaded after each change.
    const { sold } = own.loaded && !own.outdated ? own : getDashboard(state, AGGREGATED);
    // Some assets only have rents.
    return sold.total.some(({ isin, trades }) => isin === symbol && trades > 0);
  });

/**
 * Returns a function that gives the currencies for transactions of a cash account, which are always
 * in the account's own currency.
 */
export const useAccountCurrencies = (portfolioUUID: string | null) => {
  const findPosition = useFindPosition(portfolioUUID);
  return (instrument: FormInstrument | Nullish) => {
    const account = is.cash(instrument?.category) ? findPosition(instrument?.symbol) : undefined;
    const currency = account?.original_currency as Currency | Nullish;
    return currency ? { price: currency, taxes: currency } : {};
  };
};
