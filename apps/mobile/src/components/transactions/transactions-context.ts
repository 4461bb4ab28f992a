import {
  defaultDashboard,
  type TransactionsPage,
  type TransactionsRequest,
} from '@korvane/portfolio';
import { createContext, useContext } from 'react';

export interface TransactionsContextValue extends TransactionsPage {
  /** Loads a page. Without a filter or a search, the current ones are kept. */
  get: (request: Omit<TransactionsRequest, 'uuid'>) => void;
  isSearchDisabled: boolean;
}

/** The transactions that the components below show. */
export const TransactionsContext = createContext<TransactionsContextValue>({
  ...defaultDashboard.transactions,
  loading: false,
  get() {},
  isSearchDisabled: false,
});

export const useTransactionsContext = () => useContext(TransactionsContext);
