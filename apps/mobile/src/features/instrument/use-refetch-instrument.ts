import { GET_INSTRUMENT_DETAILS_QUERY, GET_TIMESERIES_QUERY } from '@korvane/instruments';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';

/** Asks anew for what is shown of this instrument, and of no other. */
export const useRefetchInstrument = (symbol: string) => {
  const client = useQueryClient();
  return () => {
    client
      .refetchQueries([GET_INSTRUMENT_DETAILS_QUERY, GET_TIMESERIES_QUERY], {
        onQueryUpdated: ({ variables }) => [variables?.symbol, variables?.isin].includes(symbol),
      })
      .catch((error) => Logger.error(error));
  };
};
