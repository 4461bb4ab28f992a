import {
  getGraphQlNativeErrorStatusCode,
  lookUp,
  type QueryClient,
  TIED_TO_TOKEN,
  useQueryClient,
} from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { DELETE_USER } from './documents/account';
import { type MessageOptions, useMessage } from './use-message';
import { GET_USER_SETTINGS } from './user-settings';

/** Deletes the signed-in user's account. `onSuccess` has to sign the user out. */
export const useDeleteUser = (outcome: MessageOptions = {}) => {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { send, sending } = useMessage(DELETE_USER, {
    ...outcome,
    checkIsReceived: () => isAccountGone(client),
    onDone: () => Analytics.log(Analytics.EVENTS.DELETE_USER),
  });
  return {
    deleting: sending,
    async deleteUser(reason: string, options?: object) {
      const successText = t('users_deprecated:deleteAccountSuccess');
      // Other requests may be refused first, which ends the session.
      const context = { outlivesSession: true };
      await send({ payload: { reason }, successText, options: { context, ...options } });
    },
  };
};

/**
 * Deleting an account ends its sessions. `TIED_TO_TOKEN` prevents a message that the session has
 * ended.
 */
const isAccountGone = (client: QueryClient) =>
  client
    .query(GET_USER_SETTINGS, { context: { ...lookUp().context, ...TIED_TO_TOKEN } })
    .then(({ data }) => !data?.me)
    .catch((error) => getGraphQlNativeErrorStatusCode(error) === 401);
