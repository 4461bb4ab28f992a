import type { Account } from '../accounts/account.ts';
import { fail } from '../api/errors.ts';
import type { Services } from '../services.ts';
import type { Portfolio } from './portfolio.ts';
import { samplePortfolio } from './sample.ts';

/**
 * The portfolios in the owner's order. The sample is added while none of them has transactions or a
 * connection.
 */
export function listPortfolios(account: Account, services: Services): Portfolio[] {
  const { connections, portfolios } = services.store.state;
  const own = portfolios.filter(({ owner }) => owner === account.id);
  const isInUse = own.some(
    ({ transactions, uuid }) =>
      transactions.length > 0 || connections.some(({ portfolio }) => portfolio === uuid),
  );
  const { sample_place = own.length } = account;
  return isInUse ? own : own.toSpliced(sample_place, 0, samplePortfolio(account, services));
}

/** The portfolios that count for the aggregated one. */
export function listCounted(account: Account, services: Services): Portfolio[] {
  const portfolios = listPortfolios(account, services);
  const sample = portfolios.filter(({ is_sample }) => is_sample);
  return sample.length > 0
    ? sample
    : portfolios.filter(({ use_for_aggregation }) => use_for_aggregation);
}

type IsWanted = (portfolio: Portfolio) => boolean;

/** Ends the operation for portfolios of other members, as if they didn't exist. */
export function findOwn(isWanted: IsWanted, account: Account, services: Services): Portfolio {
  return (
    listPortfolios(account, services).find(isWanted) ?? fail(404, 'You have no such portfolio.')
  );
}

/** A portfolio that can be changed, which excludes the sample. */
export function findEditable(isWanted: IsWanted, account: Account, services: Services): Portfolio {
  const portfolio = findOwn(isWanted, account, services);
  return portfolio.is_sample ? fail(403, 'The sample portfolio stays as it is.') : portfolio;
}

export function findTransaction(id: number, account: Account, services: Services) {
  for (const portfolio of listPortfolios(account, services)) {
    const transaction = portfolio.transactions.find((other) => other.id === id);
    if (transaction) {
      return { portfolio, transaction };
    }
  }
  return undefined;
}
