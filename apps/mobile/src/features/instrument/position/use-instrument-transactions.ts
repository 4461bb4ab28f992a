import { getInstrumentName, type InstrumentDetails } from '@korvane/instruments';
import {
  AGGREGATED,
  DEFAULT_TRANSACTION_LIMIT,
  defaultDashboard,
  fetchTransactionsPage,
  handleTransactionsResponse,
  type Position,
  type TransactionsPage,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, useDynamicEffect } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TransactionsContextValue } from '../../../components/transactions/transactions-context';
import { GET_INSTRUMENT_TRANSACTIONS } from './instrument-transactions';

type Request = Parameters<TransactionsContextValue['get']>[0];

type Options = { instrument: InstrumentDetails; splits: Position['splits'] };

/** Returns the user's transactions with an instrument, page by page, together with its splits. */
export const useInstrumentTransactions = ({
  instrument,
  splits,
}: Options): TransactionsContextValue => {
  const client = useQueryClient();
  const { symbol } = instrument;
  const search = getInstrumentName(instrument, symbol);
  const [page, setPage] = useState<TransactionsPage>({
    ...defaultDashboard.transactions,
    limit: DEFAULT_TRANSACTION_LIMIT,
    loading: true,
    search,
  });
  const newest = useRef<object>(undefined);

  const load = async ({ limit, offset, ...wanted }: Request) => {
    const filter = wanted.filter || page.filter;
    const request = { filter, limit, offset, search };
    newest.current = request;
    setPage((known) => ({ ...known, loading: true, request }));
    try {
      const answer = await fetchTransactionsPage(client, GET_INSTRUMENT_TRANSACTIONS, {
        filter,
        isin: symbol,
        limit,
        offset,
      });
      if (newest.current !== request) return;
      const position = { instrument: { ...instrument, fundamentals: null }, isin: symbol, splits };
      const response = {
        list: [],
        count: 0,
        ...request,
        ...answer,
        isins: [symbol],
        uuid: AGGREGATED,
      };
      setPage(({ list }) =>
        handleTransactionsResponse(response, { positions: [position], transactions: list }),
      );
    } catch (error) {
      Logger.error(error);
      // Keeps the request, so that it can be repeated.
      if (newest.current === request) setPage((known) => ({ ...known, loading: false }));
    }
  };

  const get = (request: Request) => void load(request);

  const isFocused = useIsFocused();
  useDynamicEffect(() => {
    // Transactions may have been changed on other screens. All listed ones are refetched, so that
    // the list keeps its length.
    if (isFocused) get({ limit: page.offset + page.limit, offset: 0 });
  }, [isFocused]);

  return { ...page, limit: DEFAULT_TRANSACTION_LIMIT, get, isSearchDisabled: true };
};
