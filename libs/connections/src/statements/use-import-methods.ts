import { useOneAtATime } from '@korvane/utils';
import { useRef } from 'react';
import type { ConvertedTransaction } from './conversion';
import { isSaved } from './saved-lines';
import type { CreateTransactions } from './use-create-transactions';

type Transactions = readonly ConvertedTransaction[];

type Options = {
  createTransactions: CreateTransactions;
  finishImport: (uuid?: string) => Promise<unknown>;
  setDuplicatedTransactions: (transactions: ConvertedTransaction[]) => void;
  setImporting: (isImporting: boolean) => void;
};

export const removeTransactionByIndex = (index: number) => (transactions: Transactions) =>
  transactions.filter((_, other) => other !== index);

/** The user's choices for possible duplicates. The import ends after the last one. */
export const useImportMethods = (
  duplicates: Transactions,
  { createTransactions, finishImport, setDuplicatedTransactions, setImporting }: Options,
) => {
  const target = useRef<string>(undefined);
  const alone = useOneAtATime();

  const goOnWith = async (rest: ConvertedTransaction[]) => {
    setDuplicatedTransactions(rest);
    // The screen stays covered until it is left, because the files could be imported again
    // otherwise.
    setImporting(rest.length === 0);
    if (rest.length === 0) await finishImport(target.current);
  };

  /** Transactions that couldn't be saved stay in the list. */
  const save = async (transactions: Transactions) => {
    setImporting(true);
    const uuid = await createTransactions(transactions, { areKnown: true });
    target.current = uuid ?? target.current;
    await goOnWith(duplicates.filter((transaction) => !isSaved(transaction)));
  };

  return {
    onIgnoreSingle: (index: number) =>
      alone(() => goOnWith(removeTransactionByIndex(index)(duplicates))),
    onIgnoreAll: () => alone(() => goOnWith([])),
    onImportSingle: (index: number) => alone(() => save(duplicates.slice(index, index + 1))),
    onImportAll: () => alone(() => save(duplicates)),
  };
};
