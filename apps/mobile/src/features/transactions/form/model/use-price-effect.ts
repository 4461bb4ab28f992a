import { TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { GET_PRICE_AT } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useAbortableEffect, useDynamicEffect, usePrevious } from '@korvane/utils';
import { useRef } from 'react';
import { getEffectiveTime } from './day-moment';
import { toPriceText } from './decimals';
import { LOOK_UP } from './short-waits';
import type { SetValue, TransactionFormOptions, TransactionFormValues } from './types';

export type PriceOptions = Pick<TransactionFormOptions, 'defaultCategory' | 'transaction'> & {
  /** Changes when the form is cleared for the next transaction, which needs a price again. */
  entry: number;
};

/**
 * Suggests the price of the instrument at the time of a new transaction, until the user types one.
 */
export const usePriceEffect = (
  { type, timestamp, instrument, price, currencies }: TransactionFormValues,
  setValue: SetValue,
  { defaultCategory, entry, transaction }: PriceOptions,
) => {
  const getPrice = usePrice();
  // The initial price of a new transaction comes from a draft, so the user has typed it.
  const isTyped = useRef(!transaction && Boolean(price));
  /** The symbol, currency and date of the suggested price. */
  const proposed = useRef({ subject: '', timestamp: 0 });
  const symbol = instrument?.symbol;
  const formerSymbol = usePrevious(symbol);
  const currency = currencies.price;
  const isDividend = type === TransactionType.DIVIDEND;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new price needs no new suggestion.
  useAbortableEffect(
    (signal) => {
      if (transaction || is.bond(defaultCategory) || (isTyped.current && price)) return;
      isTyped.current = false;
      const subject = symbol && !isDividend ? `${symbol} ${currency}` : '';
      // The suggested price is outdated if the instrument or currency has changed, and never fits a
      // dividend.
      const former = proposed.current.subject;
      if (former && (isDividend || (subject && subject !== former))) {
        proposed.current = { subject: '', timestamp };
        setValue('price', '');
      }
      if (!symbol || !subject) return;
      getPrice({ symbol, currency, timestamp }).then((text) => {
        if (signal.aborted || isTyped.current || text === null) return;
        proposed.current = { subject, timestamp };
        setValue('price', text);
      });
    },
    [type, timestamp, currency, symbol, entry],
  );

  // Clears a typed price when the instrument changes.
  useDynamicEffect(() => {
    if (formerSymbol && isTyped.current && price) setValue('price', null);
  }, [symbol]);

  const isProposed = () => Boolean(proposed.current.subject) && !isTyped.current;
  return {
    isProposed,
    /** To call when the user types a price. */
    keepPrice() {
      isTyped.current = true;
    },
    /** For saving: replaces a suggested price if that of the new date hasn't arrived yet. */
    async withLatestPrice(values: TransactionFormValues) {
      const { currencies, instrument, timestamp } = values;
      if (!instrument || !isProposed() || timestamp === proposed.current.timestamp) return values;
      const question = { symbol: instrument.symbol, currency: currencies.price, timestamp };
      return { ...values, price: (await getPrice(question, LOOK_UP)) ?? values.price };
    },
  };
};

interface Question {
  symbol: string;
  currency: string;
  /** In milliseconds. */
  timestamp: number;
}

/** Returns a function that resolves to a price as text, or to null if there is none. */
const usePrice = () => {
  const queryClient = useQueryClient();
  return async ({ symbol, currency, timestamp }: Question, options?: typeof LOOK_UP) => {
    const time = getEffectiveTime(timestamp).format('YYYY-MM-DDTHH:mm:ss.SSSZ');
    try {
      const { data } = await queryClient.query(GET_PRICE_AT, {
        ...options,
        variables: { symbol, currency, timestamp: time },
      });
      const price = data?.quote?.value;
      return price ? toPriceText(price) : null;
    } catch {
      // Without a suggestion, the user types the price.
      return null;
    }
  };
};
