import { useQueryClient } from '@korvane/query';
import { includes, type Nullish, runAfterInteractions } from '@korvane/utils';
import { useEffect } from 'react';
import { RATING_UP } from '../documents/details';
import { CORRECT_INSTRUMENTS_TYPE_FOR_RATING_UP } from '../vocabulary/categories';

type Instrument = { symbol: string; category: string };

/** Counts a view of the instrument, once for each instrument that is shown. */
export const useRatingUp = (instrument: Instrument | Nullish) => {
  const client = useQueryClient();
  const symbol = instrument?.symbol;
  const isCounted = includes(CORRECT_INSTRUMENTS_TYPE_FOR_RATING_UP, instrument?.category);

  useEffect(() => {
    if (!isCounted) return;
    // Sent later and without error handling, because nothing depends on it. It isn't cancelled when
    // the page is left, because that view counts as well.
    runAfterInteractions(() => {
      client.mutate(RATING_UP, { variables: { symbol } }).catch(() => {});
    });
  }, [client, symbol, isCounted]);
};
