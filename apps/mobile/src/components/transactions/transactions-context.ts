import {
  defaultDashboard,
  type TransactionsPage,
  type TransactionsRequest,
} from '@korvane/portfolio';
import { createContext, useContext } from 'react';

export interface TransactionsContextValue extends TransactionsPage {
  /** Loads a page; without a filter or a search, those of the page before hold. */
  get: (request: Omit<TransactionsRequest, 'uuid'>) => void;
  isSearchDisabled: boolean;
}

/** The list that is shown below, wherever it comes from. */
export const TransactionsContext = createContext<TransactionsContextValue>({
  ...defaultDashboard.transactions,
  loading: false,
  get() {},
  isSearchDisabled: false,
});

export const useTransactionsContext = () => useContext(TransactionsContext);
