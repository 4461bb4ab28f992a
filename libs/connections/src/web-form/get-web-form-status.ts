import { lookUp, type QueryClient } from '@korvane/query';
import { SLUG_TO_CONNECTION_TYPE } from '../sources/web-form';
import { GET_ADAPTER_WEB_FORM } from './documents/web-forms';

type WebForm = { uuid: string; broker: string };

/** Asks the server how an attempt to connect a broker stands. Undefined if it has expired. */
export const getWebFormStatus = async (queryClient: QueryClient, { uuid, broker }: WebForm) => {
  const connectionType = SLUG_TO_CONNECTION_TYPE[broker];
  if (!connectionType) return undefined;
  const variables = { uuid, connectionType };
  const options = { ...lookUp(), fetchPolicy: 'no-cache', variables } as const;
  const { data } = await queryClient.query(GET_ADAPTER_WEB_FORM, options);
  return data?.getAdapterWebform?.status;
};
