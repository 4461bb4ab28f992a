import { TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { GET_PRICE_AT } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { dayjs, useAbortableEffect, useDynamicEffect, usePrevious } from '@korvane/utils';
import { useRef } from 'react';
import { isDayMoment } from './day-moment';
import { toPriceText } from './decimals';
import type { SetValue, TransactionFormOptions, TransactionFormValues } from './types';

type Options = Pick<TransactionFormOptions, 'defaultCategory' | 'transaction'>;

/**
 * Proposes what the instrument cost at the time of a new entry, until the person types a price. To
 * be told of that, it answers with a function.
 */
export const usePriceEffect = (
  { type, timestamp, instrument, price, currencies }: TransactionFormValues,
  setValue: SetValue,
  { defaultCategory, transaction }: Options,
) => {
  const getPrice = usePrice();
  // A new entry begins with a price only if one was typed before the last session ended.
  const isTyped = useRef(!transaction && Boolean(price));
  /** What the price shown was proposed for. */
  const proposed = useRef('');
  const symbol = instrument?.symbol;
  const formerSymbol = usePrevious(symbol);
  const currency = currencies.price;
  const isDividend = type === TransactionType.DIVIDEND;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a price that changes asks nothing.
  useAbortableEffect(
    (signal) => {
      if (transaction || is.bond(defaultCategory) || (isTyped.current && price)) return;
      isTyped.current = false;
      const subject = symbol && !isDividend ? `${symbol} ${currency}` : '';
      // The price that was proposed belongs to something else by now, or would be wrong for a dividend.
      if (proposed.current && (isDividend || (subject && subject !== proposed.current))) {
        proposed.current = '';
        setValue('price', '');
      }
      if (!symbol || !subject) return;
      getPrice({ symbol, currency, timestamp }).then((text) => {
        if (signal.aborted || isTyped.current || text === null) return;
        proposed.current = subject;
        setValue('price', text);
      });
    },
    [type, timestamp, currency, symbol],
  );

  // A price typed for one instrument is none for the next.
  useDynamicEffect(() => {
    if (formerSymbol && isTyped.current && price) setValue('price', null);
  }, [symbol]);

  return () => {
    isTyped.current = true;
  };
};

interface Question {
  symbol: string;
  currency: string;
  /** In milliseconds. */
  timestamp: number;
}

/** Gives a function that answers with a price as a text, or with null if there is none. */
const usePrice = () => {
  const queryClient = useQueryClient();
  return async ({ symbol, currency, timestamp }: Question) => {
    const time = getPriceTime(timestamp).format('YYYY-MM-DDTHH:mm:ss.SSSZ');
    try {
      const { data } = await queryClient.query(GET_PRICE_AT, {
        variables: { symbol, currency, timestamp: time },
      });
      const price = data?.quote?.value;
      return price ? toPriceText(price) : null;
    } catch {
      // The person types it.
      return null;
    }
  };
};

/** The last price of a day counts where no time was chosen, or else the newest one. */
const getPriceTime = (timestamp: number) => {
  const time = dayjs(timestamp);
  return isDayMoment(timestamp) ? dayjs(Math.min(time.endOf('day').valueOf(), Date.now())) : time;
};
