import type { VerifyChangedEmailInput } from '@korvane/gql';
import { getGraphQlNativeErrorStatusCode, useMutation } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useStore } from 'react-redux';
import { updateUserActionCreator } from './auth-slice';
import { VERIFY_EMAIL } from './documents/credentials';
import { getUserSelector, type RootAuthState } from './user-selectors';

type Options = { onCompleted?(): void; onError?(): void };

/** Confirms a new address with what the mailed link carried. */
export const useVerifyEmailChange = ({ onCompleted, onError }: Options) => {
  const { t } = useTranslation();
  const store = useStore<RootAuthState>();

  /** The link may have been for another account than the one that is signed in. */
  const showAddress = (payload?: VerifyChangedEmailInput) => {
    const user = getUserSelector(store.getState());
    if (payload && user?.id === String(payload.user_id)) {
      store.dispatch(updateUserActionCreator({ email: payload.email }));
    }
  };

  const [run, { loading }] = useMutation(VERIFY_EMAIL, {
    onCompleted(_, options) {
      showAddress(options?.variables?.payload);
      Toast.success({ text: t('settings:email_changed') });
      onCompleted?.();
    },
    onError(error) {
      const isRefused = getGraphQlNativeErrorStatusCode(error) === 400;
      Toast.error(isRefused ? { text: t('users_deprecated:verify_user_head') } : undefined);
      onError?.();
    },
  });

  const verifyEmailChange = (payload: VerifyChangedEmailInput) => run({ variables: { payload } });
  return { verifyEmailChange, loading };
};
