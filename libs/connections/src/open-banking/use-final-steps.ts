import { ConnectionFlow } from '@korvane/gql';
import { GET_DASHBOARDS, GET_DASHBOARDS_META } from '@korvane/portfolio';
import { lookUp, useQueryClient } from '@korvane/query';
import { useMountedRef } from '@korvane/utils';
import { useState } from 'react';
import { BIND_DASHBOARD_TO_CONNECTION } from '../connections/open-banking-documents';
import { useConnectionSuccess } from '../context/openbanking-context';
import { useFlowFailure } from './use-flow-failure';
import type { ConnectionForm } from './use-form-validation';
import { type BankAccount, useOBAccountsSelection } from './use-ob-accounts-selection';

/** The last steps after a bank's consent page, one hook for each purpose of the connection. */

/** Creates new portfolios. The server adds them by itself. */
export const useCreationFlow = () => {
  const onFlowComplete = useConnectionSuccess();
  return { start: (_: ConnectionForm) => onFlowComplete() };
};

/** Updates existing portfolios. */
export const useUpdatingFlow = () => {
  const queryClient = useQueryClient();
  const onFlowComplete = useConnectionSuccess();
  return {
    async start() {
      await queryClient.query(GET_DASHBOARDS, lookUp());
      await onFlowComplete();
    },
  };
};

/** Connects one of the bank's accounts to an existing portfolio. */
export const useConnectionFlow = ({ uuid }: { uuid: string | undefined }) => {
  const queryClient = useQueryClient();
  const isMounted = useMountedRef();
  const fail = useFlowFailure();
  const onFlowComplete = useConnectionSuccess();
  const [form, setForm] = useState<ConnectionForm>();

  const bind = async ({ account_id, connection_id }: BankAccount) => {
    const { data } = await queryClient.query(GET_DASHBOARDS_META, { fetchPolicy: 'network-only' });
    const dashboard_id = data?.dashboards?.find((one) => one.uuid === uuid)?.id;
    if (!dashboard_id) throw new Error('Trying to bind connection to not existing dashboard');
    const payload = { account_id, connection_id, dashboard_id };
    await queryClient.mutate(BIND_DASHBOARD_TO_CONNECTION, { variables: { payload } });
    if (isMounted.current) await onFlowComplete();
  };
  const accountSelection = useOBAccountsSelection(form?.connection_id, (account) =>
    bind(account).catch((error: unknown) => {
      if (isMounted.current) fail(ConnectionFlow.REATTACH, error);
    }),
  );

  const start = (given: ConnectionForm) => {
    setForm(given);
    if (given.connection_id) return;
    fail(ConnectionFlow.REATTACH, new Error('Trying to bind dashboard to not existing connection'));
  };
  return { start, processing: Boolean(form), accountSelection };
};
