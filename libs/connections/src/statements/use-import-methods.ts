import { useOneAtATime } from '@korvane/utils';
import { chunk, difference } from 'es-toolkit/array';
import { useRef } from 'react';
import type { ConvertedTransaction } from './conversion';
import type { CreateTransactions } from './use-create-transactions';
import { MAX_PER_REQUEST } from './use-import-transactions';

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
    let rest = [...duplicates];
    for (const some of chunk(transactions, MAX_PER_REQUEST)) {
      const uuid = await createTransactions(some);
      if (!uuid) break;
      target.current = uuid;
      rest = difference(rest, some);
    }
    await goOnWith(rest);
  };

  return {
    onIgnoreSingle: (index: number) =>
      alone(() => goOnWith(removeTransactionByIndex(index)(duplicates))),
    onIgnoreAll: () => alone(() => goOnWith([])),
    onImportSingle: (index: number) => alone(() => save(duplicates.slice(index, index + 1))),
    onImportAll: () => alone(() => save(duplicates)),
  };
};
