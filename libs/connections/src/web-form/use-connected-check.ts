import { WebformStatus } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { getWebFormStatus } from './get-web-form-status';
import { useWebFormContext } from './web-form-context';

/**
 * Returns a function that checks whether the broker is connected, because the answer to a login may
 * be lost. A second login would create another portfolio with the same account.
 */
export const useConnectedCheck = (broker: string) => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();
  return (): Promise<boolean> =>
    getWebFormStatus(queryClient, { uuid, broker }).then(
      (status) => status === WebformStatus.COMPLETED,
      () => false,
    );
};
