import { Currency } from '@korvane/gql';
import { fundamentalsIs, type InstrumentDetails } from '@korvane/instruments';
import { formatNumber, formatPercent, type NumberFormatOptions } from '@korvane/utils';
import { useCurrency } from '../../store/selectors/settings';

/** How the prices of an instrument are requested and formatted. */
export type Quotation = {
  asked: string;
  /** The currency of the amounts; an index has none. */
  currency: string;
  isPercent: boolean;
  /** The price until the first live price arrives, if it is known. */
  lastValue: number;
};

/** Returns the currency of a bond's prices; undefined if they are in the user's currency. */
export const getOwnCurrency = (fundamentals: InstrumentDetails['fundamentals'] | undefined) =>
  fundamentalsIs.bond(fundamentals) ? fundamentals.base_currency || undefined : undefined;

/**
 * Bonds are quoted in percent of their nominal value, which equals the price of 100 in their
 * currency.
 */
export const useQuotation = (instrument: InstrumentDetails): Quotation => {
  const { currency, fundamentals, lastValue } = instrument;
  const asked = useCurrency();
  const value = lastValue?.value ?? 0;
  const base = getOwnCurrency(fundamentals);
  return base
    ? {
        asked: base,
        currency: Currency.NOT_AVAILABLE,
        isPercent: true,
        lastValue: currency === base ? value : 0,
      }
    : { asked, currency, isPercent: false, lastValue: value };
};

export const formatQuotedPrice = (
  price: number,
  { currency, isPercent }: Quotation,
  options: Pick<NumberFormatOptions, 'locale'>,
) =>
  isPercent
    ? formatPercent(price / 100, { ...options, minimumFractionDigits: 2 })
    : formatNumber(price, { ...options, currency });
