import type { ConnectionFlow } from '@korvane/gql';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { Logger, Toast, useMountedRef, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { multiAccountsEnabled } from '../connections/multi-accounts';
import {
  CREATE_CONNECTION,
  UPDATE_USER_MULTI_ACCOUNT_FIELD,
} from '../connections/open-banking-documents';
import { askUntilReady } from './ask-until-ready';

const POLLING_INTERVAL_MS = 1500;

type OpenbankingForm = {
  /** The address of the bank's page, and the token with which its result is requested. */
  uri: string;
  token: string;
  redirectTo: string;
  abortRedirectTo: string;
  errorRedirectTo: string;
};

type Options = {
  flow: ConnectionFlow;
  redirectUrl: string;
  abortUrl: string;
  errorUrl: string;
  cb: (form: OpenbankingForm) => void;
};

/** Starts the connection to a bank. It continues on the bank's page. */
export const useOBConnectionCreation = ({ flow, redirectUrl, abortUrl, errorUrl, cb }: Options) => {
  const queryClient = useQueryClient();
  const isMounted = useMountedRef();
  const [processing, setProcessing] = useState(false);

  const open = async (bankId: number) => {
    await allowSeveralAccounts(queryClient);
    const form = await askUntilReady(() => requestForm(queryClient, bankId, redirectUrl, flow), {
      pause: POLLING_INTERVAL_MS,
      isWaiting: () => isMounted.current,
    });
    if (form) cb({ ...form, abortRedirectTo: abortUrl, errorRedirectTo: errorUrl });
  };
  const fail = (error: unknown) => {
    Logger.error(error);
    if (isMounted.current) Toast.error();
  };
  const start = (bankId: number) => withBusy(setProcessing, () => open(bankId).catch(fail));

  return { processing, start };
};

/** The same with a single request, which fails if the bank isn't ready yet. */
export const createOpenbankingConnection = async (...request: Parameters<typeof requestForm>) => {
  await allowSeveralAccounts(request[0]);
  return requestForm(...request);
};

const requestForm = async (
  queryClient: QueryClient,
  bank_id: number,
  redirect_url: string,
  flow: ConnectionFlow,
) => {
  const payload = { bank_id, redirect_url, flow };
  const { data } = await queryClient.mutate(CREATE_CONNECTION, { variables: { payload } });
  const { location, token } = data?.connection ?? {};
  if (!location || !token) throw new Error('The API returned no form of the bank.');
  return { uri: location, token, redirectTo: redirect_url };
};

const allowSeveralAccounts = async (queryClient: QueryClient) => {
  if (multiAccountsEnabled(queryClient)) return;
  const variables = { payload: { multi_accounts: true } };
  await queryClient.mutate(UPDATE_USER_MULTI_ACCOUNT_FIELD, { variables });
};
