import type { Currency } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { AGGREGATED, getDashboard } from '@korvane/portfolio';
import type { Nullish } from '@korvane/utils';
import { useStore } from 'react-redux';
import type { RootState } from '../../../../store';
import type { FormInstrument } from './types';

/** Gives a function that finds what is held of an instrument, best in the portfolio of the form. */
export const useFindPosition = (portfolioUUID: string | null) => {
  const { getState } = useStore<RootState>();
  return (symbol: string | undefined) =>
    [portfolioUUID ?? '', AGGREGATED]
      .flatMap((uuid) => getDashboard(getState(), uuid).positions)
      .find(({ isin }) => isin === symbol);
};

/** Gives a function that tells the currencies of an entry of an account: money is moved in its own. */
export const useAccountCurrencies = (portfolioUUID: string | null) => {
  const findPosition = useFindPosition(portfolioUUID);
  return (instrument: FormInstrument | Nullish) => {
    const account = is.cash(instrument?.category) ? findPosition(instrument?.symbol) : undefined;
    const currency = account?.original_currency as Currency | Nullish;
    return currency ? { price: currency, taxes: currency } : {};
  };
};
