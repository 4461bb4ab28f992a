import { TransactionType } from '@korvane/gql';
import { formatNumber, isNotNullish } from '@korvane/utils';

interface TransactionData {
  transaction_type: string;
  gains?: { relative?: number | null } | null;
  instrument?: { name: string; short_name: string } | null;
  security_name?: string | null;
  isin: string;
  price?: number | null;
  units?: number | null;
  price_currency?: string | null;
  locale: string;
}

/** The texts and figures of a transaction in a post. */
export const useActivityTransactionData = ({
  transaction_type: type,
  gains,
  instrument,
  security_name,
  isin,
  price,
  units,
  price_currency,
  locale,
}: TransactionData) => {
  const isKnown = typeof price === 'number' && typeof units === 'number';
  return {
    type,
    title: instrument?.short_name || instrument?.name || security_name || isin,
    amount: isKnown
      ? formatNumber(price * units, { currency: price_currency ?? undefined, locale })
      : undefined,
    withRelative: type === TransactionType.SELLING && isNotNullish(gains?.relative),
    relativeValue: (gains?.relative ?? 0) * 100,
  };
};
