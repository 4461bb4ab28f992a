import { ClientAuth } from '@korvane/auth';
import { makeVar, useReactiveVar } from '@korvane/query';

/** Ids of transactions whose deletion has started. Lists hide them, whatever the server returns. */
const goneTransactions = makeVar<readonly number[]>([]);
ClientAuth.on('logged-out', () => void goneTransactions([]));

export const hideTransaction = (id: number) => void goneTransactions([...goneTransactions(), id]);

export const showTransaction = (id: number) =>
  void goneTransactions(goneTransactions().filter((gone) => gone !== id));

export const useGoneTransactions = () => useReactiveVar(goneTransactions);
