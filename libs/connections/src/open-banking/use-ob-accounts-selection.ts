import { ConnectionFlow, type GetOpenbankingBankAccountsQuery } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { useAbortableEffect } from '@korvane/utils';
import { useEffectEvent, useState } from 'react';
import { GET_OPENBANKING_BANK_ACCOUNTS } from '../connections/open-banking-documents';
import { useFlowFailure } from './use-flow-failure';

export type BankAccount = NonNullable<GetOpenbankingBankAccountsQuery['accounts']>[number];

/** Selects the account of a connection. If it has several, the user selects one. */
export const useOBAccountsSelection = (
  connectionId: number | null | undefined,
  onSelect: (account: BankAccount) => void,
) => {
  const queryClient = useQueryClient();
  const fail = useFlowFailure();
  const [accounts, setAccounts] = useState<BankAccount[]>([]);
  const [waitForUserSelection, setWaitForUserSelection] = useState(false);

  const read = useEffectEvent((found: BankAccount[]) => {
    const [first] = found;
    if (!first) {
      const text = 'There are no bank accounts received from the connectionId = ';
      return fail(ConnectionFlow.REATTACH, text + connectionId);
    }
    if (found.length === 1) return onSelect(first);
    setAccounts(found);
    setWaitForUserSelection(true);
  });
  const handleError = useEffectEvent((error: unknown) => fail(ConnectionFlow.REATTACH, error));

  useAbortableEffect(
    (signal) => {
      if (!connectionId) return;
      queryClient
        .query(GET_OPENBANKING_BANK_ACCOUNTS, { fetchPolicy: 'network-only' })
        .then(({ data }) => {
          const all = data?.accounts ?? [];
          if (!signal.aborted)
            read(all.filter((account) => account.connection_id === connectionId));
        })
        .catch((error) => signal.aborted || handleError(error));
    },
    [connectionId, queryClient],
  );

  const select = (account: BankAccount) => {
    setWaitForUserSelection(false);
    onSelect(account);
  };
  return { accounts, waitForUserSelection, select };
};
