import {
  getGraphQLErrorField,
  getGraphQlNativeErrorMessage,
  getGraphQlNativeErrorStatusCode,
  getGraphQlNativeErrors,
} from '@korvane/query';
import { type TextKey, translate } from '@korvane/translations';

/** Local means e-mail address and password, social means a provider. */
export const AuthStrategy = { LOCAL: 'local', SOCIAL: 'social' } as const;
export type AuthStrategy = (typeof AuthStrategy)[keyof typeof AuthStrategy];

type Failure = { strategy: AuthStrategy; error: unknown; localStrategyError: TextKey };

/** The message for a failed sign-in. */
export const getAuthError = ({ strategy, error, localStrategyError }: Failure): TextKey => {
  if (strategy !== AuthStrategy.LOCAL) return 'shared:social_auth_error';
  if (getGraphQlNativeErrorStatusCode(error) !== 400) return 'validations:standard_error';
  return isUnconfirmed(error) ? 'shared:not_confirmed' : localStrategyError;
};

/**
 * Why the API doesn't let a member in who has proved who they are, for example because the account
 * was suspended. Undefined for other errors, after which another try may help.
 */
export const getRefusalReason = (error: unknown) =>
  getGraphQlNativeErrorStatusCode(error) === 403
    ? getGraphQlNativeErrorMessage(error) || translate('validations:standard_error')
    : undefined;

/** The password was right, but the user hasn't opened the link in the confirmation mail yet. */
export const isUnconfirmed = (error: unknown) =>
  [getGraphQLErrorField(getGraphQlNativeErrors(error), 'email')].flat().includes('not_confirmed');
