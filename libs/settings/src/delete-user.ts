import { useTranslation } from '@korvane/translations';
import { Analytics } from '@korvane/utils';
import { DELETE_USER } from './documents/account';
import { type MessageOptions, useMessage } from './use-message';

/** Deletes the account of whoever is signed in; signing out is left to `onSuccess`. */
export const useDeleteUser = (outcome: MessageOptions = {}) => {
  const { t } = useTranslation('users_deprecated');
  const { send, sending } = useMessage(DELETE_USER, {
    ...outcome,
    onDone: () => Analytics.log(Analytics.EVENTS.DELETE_USER),
  });
  return {
    deleting: sending,
    async deleteUser(reason: string, options?: object) {
      const successText = t('users_deprecated:deleteAccountSuccess');
      await send({ payload: { reason }, successText, options });
    },
  };
};
