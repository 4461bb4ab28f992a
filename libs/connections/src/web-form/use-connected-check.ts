import { WebformStatus } from '@korvane/gql';
import { lookUp, useQueryClient } from '@korvane/query';
import { SLUG_TO_CONNECTION_TYPE } from '../sources/web-form';
import { GET_ADAPTER_WEB_FORM } from './documents/web-forms';
import { useWebFormContext } from './web-form-context';

/**
 * Returns a function that checks whether the broker is connected, because the answer to a login may
 * be lost. A second login would create another portfolio with the same account.
 */
export const useConnectedCheck = (broker: string) => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();
  return async (): Promise<boolean> => {
    const connectionType = SLUG_TO_CONNECTION_TYPE[broker];
    if (!connectionType) return false;
    const variables = { uuid, connectionType };
    const options = { ...lookUp(), fetchPolicy: 'no-cache', variables } as const;
    return queryClient.query(GET_ADAPTER_WEB_FORM, options).then(
      ({ data }) => data?.getAdapterWebform?.status === WebformStatus.COMPLETED,
      () => false,
    );
  };
};
