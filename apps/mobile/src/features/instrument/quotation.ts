import { Currency } from '@korvane/gql';
import { fundamentalsIs, type InstrumentDetails } from '@korvane/instruments';
import { formatNumber, formatPercent, type NumberFormatOptions } from '@korvane/utils';
import { useCurrency } from '../../store/selectors/settings';

/** In what an instrument's prices are asked for, and how they are written. */
export type Quotation = {
  asked: string;
  /** The currency of its amounts; an index has none. */
  currency: string;
  isPercent: boolean;
  /** The price before the first quote, where it is known. */
  lastValue: number;
};

/** In which currency its prices are asked for, where that isn't the currency of the member. */
export const getOwnCurrency = (fundamentals: InstrumentDetails['fundamentals'] | undefined) =>
  fundamentalsIs.bond(fundamentals) ? fundamentals.base_currency || undefined : undefined;

/** A bond is quoted in per cent of its nominal value, which is the price of 100 in its currency. */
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

export const formatPrice = (
  price: number,
  { currency, isPercent }: Quotation,
  options: Pick<NumberFormatOptions, 'locale'>,
) =>
  isPercent
    ? formatPercent(price / 100, { ...options, minimumFractionDigits: 2 })
    : formatNumber(price, { ...options, currency });
