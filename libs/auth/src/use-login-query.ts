import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { AuthStrategy, getAuthError, getRefusalReason, isUnconfirmed } from './auth-error';
import { GET_TOKEN } from './documents/sign-in';
import type { GetTokenQueryVariables } from './generated';

interface Options {
  /** Opens the session with the new token. `loading` stays true until its promise settles. */
  onLogin(session: { token: string }): Promise<unknown>;
  /** Replaces the default error message and the error report. */
  onError?(error: unknown): void;
  /** Called after the message if the address must be confirmed first. */
  onUnconfirmed?(email: string): void;
  headers?: Record<string, string>;
}

/** Exchanges e-mail address and password for a token. */
export const useLoginQuery = ({ onLogin, onError, onUnconfirmed, headers }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const [loading, setLoading] = useState(false);

  const showError = (error: unknown) => {
    const localStrategyError = 'validations:invalid_login';
    const strategy = AuthStrategy.LOCAL;
    const text =
      getRefusalReason(error) ?? t(getAuthError({ strategy, error, localStrategyError }));
    Toast.error({ text });
    Logger.error(error);
  };

  const login = async (variables: GetTokenQueryVariables) => {
    setLoading(true);
    try {
      const { data } = await queryClient.query(GET_TOKEN, {
        variables,
        // Another member may sign in first. That session must not be replaced.
        context: { headers, outlivesSession: true },
      });
      if (!data?.getToken) throw new Error('The sign-in was answered without a token.');
      await onLogin(data.getToken);
      Analytics.log(Analytics.EVENTS.LOGIN, { method: AuthStrategy.LOCAL });
    } catch (error) {
      (onError ?? showError)(error);
      if (isUnconfirmed(error)) onUnconfirmed?.(variables.payload.email);
    }
    setLoading(false);
  };

  return [login, { loading, setLoading }] as const;
};
