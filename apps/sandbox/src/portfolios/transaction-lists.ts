import { type Page, pageOf } from '../api/page.ts';
import type { Subject } from '../api/subject.ts';
import type { Services } from '../services.ts';
import { marketOf } from './assets.ts';
import { findOwn, findTransaction, listCounted, listPortfolios } from './own-portfolios.ts';
import type { Portfolio, Transaction } from './portfolio.ts';

interface Filter extends Page {
  isin?: string | null;
  isin__in?: (string | null)[] | null;
  transaction_type?: string | null;
  transaction_type__in?: (string | null)[] | null;
}

export const transactionLists: Subject = {
  signedIn: {
    getDashboardAggregatedTransactions(filter: Filter, context) {
      // As for the figures, the transactions of one instrument come from all portfolios.
      const list = filter.isin ? listPortfolios : listCounted;
      return listTransactions(list(context.account, context), filter, context);
    },
    getDashboardTransactions({ uuid, ...filter }: Filter & { uuid: string }, context) {
      const portfolio = findOwn((other) => other.uuid === uuid, context.account, context);
      return listTransactions([portfolio], filter, context);
    },
    getTransaction({ id }: { id: number }, context) {
      const found = findTransaction(id, context.account, context);
      return found && toAnswer(found.portfolio, found.transaction, context);
    },
    getTransactions: (page: Page, context) =>
      listTransactions(listPortfolios(context.account, context), page, context),
  },
};

export function toAnswer(portfolio: Portfolio, transaction: Transaction, services: Services) {
  const { costs, destination, isin, price, security_name, taxes, units } = transaction;
  const instrument = marketOf(portfolio.owner, services).find(isin);
  return {
    ...transaction,
    costs: Number(costs),
    dashboard: portfolio.id,
    destination: destination ? { __typename: 'BlockchainDestination', address: destination } : null,
    instrument,
    price: Number(price),
    security_name: security_name || instrument?.name,
    taxes: Number(taxes),
    units: Number(units),
  };
}

/** The newest first; of the same time, the one that was entered last. */
function listTransactions(portfolios: readonly Portfolio[], filter: Filter, services: Services) {
  const isins = listChosen(filter.isin, filter.isin__in);
  const types = listChosen(filter.transaction_type, filter.transaction_type__in);
  const found = portfolios
    .flatMap((portfolio) => portfolio.transactions.map((one) => [portfolio, one] as const))
    .filter(([, { isin }]) => !isins.length || isins.includes(isin))
    .filter(([, { transaction_type }]) => !types.length || types.includes(transaction_type))
    .reverse()
    .sort(([, one], [, other]) =>
      one.timestamp < other.timestamp ? 1 : -Number(one.timestamp > other.timestamp),
    );
  return {
    count: found.length,
    results: pageOf(found, filter).map(([portfolio, one]) => toAnswer(portfolio, one, services)),
  };
}

/** Empty without a choice. */
function listChosen(one?: string | null, several?: (string | null)[] | null): string[] {
  return [one, ...(several ?? [])].filter((text) => typeof text === 'string');
}
