import type { VerifyChangedEmailInput } from '@korvane/gql';
import {
  getGraphQlNativeErrorStatusCode,
  lookUp,
  type QueryClient,
  useQueryClient,
} from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { updateUserActionCreator } from './auth-slice';
import { GET_USER_EMAIL } from './documents/account';
import { VERIFY_EMAIL } from './documents/credentials';
import { getUserSelector, type RootAuthState } from './user-selectors';

type Options = { onCompleted?(): void; onError?(): void };

/** Confirms a new address with the parameters of the link in the mail. */
export const useVerifyEmailChange = ({ onCompleted, onError }: Options) => {
  const { t } = useTranslation();
  const client = useQueryClient();
  const store = useStore<RootAuthState>();
  const [loading, setLoading] = useState(false);

  const verify = async (payload: VerifyChangedEmailInput) => {
    // The link may belong to another account than the signed-in one.
    const user = getUserSelector(store.getState());
    const isOwn = user?.id === payload.user_id;
    try {
      await client.mutate(VERIFY_EMAIL, {
        variables: { payload },
        context: { outlivesSession: true },
      });
    } catch (error) {
      // An earlier request may have confirmed the address, though its answer was lost.
      const isNewAddress = isOwn && !isSame(user?.email, payload.email);
      if (!isNewAddress || !(await hasAddress(client, payload.email))) {
        const isRefused = getGraphQlNativeErrorStatusCode(error) === 400;
        Toast.error(isRefused ? { text: t('users_deprecated:verify_user_head') } : undefined);
        onError?.();
        return;
      }
    }
    if (isOwn) store.dispatch(updateUserActionCreator({ email: payload.email }));
    Toast.success({ text: t('settings:email_changed') });
    onCompleted?.();
  };

  const verifyEmailChange = (payload: VerifyChangedEmailInput) =>
    withBusy(setLoading, () => verify(payload));
  return { verifyEmailChange, loading };
};

const isSame = (one: string | null | undefined, other: string) =>
  one?.toLowerCase() === other.toLowerCase();

const hasAddress = (client: QueryClient, email: string) =>
  client
    .query(GET_USER_EMAIL, lookUp())
    .then(({ data }) => isSame(data?.me?.email, email))
    .catch(() => false);
