import { useQueryClient } from '@korvane/query';
import { includes, type Nullish, runAfterInteractions } from '@korvane/utils';
import { useEffect } from 'react';
import { RATING_UP } from '../documents/details';
import { CORRECT_INSTRUMENTS_TYPE_FOR_RATING_UP } from '../vocabulary/categories';

type Instrument = { symbol: string; category: string };

/** Counts that somebody looks at the instrument, once for each that is shown. */
export const useRatingUp = (instrument: Instrument | Nullish) => {
  const client = useQueryClient();
  const symbol = instrument?.symbol;
  const isCounted = includes(CORRECT_INSTRUMENTS_TYPE_FOR_RATING_UP, instrument?.category);

  useEffect(() => {
    if (!isCounted) return;
    // Nobody waits for it, and nobody misses it. Whoever leaves at once has been here all the same.
    runAfterInteractions(() => {
      client.mutate(RATING_UP, { variables: { symbol } }).catch(() => {});
    });
  }, [client, symbol, isCounted]);
};
