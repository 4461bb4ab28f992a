import { makeVar, useReactiveVar } from '@korvane/query';

/** What is being deleted, or has been: no list shows it, whatever an older answer says. */
const goneTransactions = makeVar<readonly number[]>([]);

export const hideTransaction = (id: number) => void goneTransactions([...goneTransactions(), id]);

export const showTransaction = (id: number) =>
  void goneTransactions(goneTransactions().filter((gone) => gone !== id));

export const useGoneTransactions = () => useReactiveVar(goneTransactions);
