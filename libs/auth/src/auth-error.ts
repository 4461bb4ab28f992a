import {
  getGraphQLErrorField,
  getGraphQlNativeErrorStatusCode,
  getGraphQlNativeErrors,
} from '@korvane/query';
import type { TextKey } from '@korvane/translations';

/** The ways of signing in: with e-mail and password, or through a provider. */
export const AuthStrategy = { LOCAL: 'local', SOCIAL: 'social' } as const;
export type AuthStrategy = (typeof AuthStrategy)[keyof typeof AuthStrategy];

type Failure = { strategy: AuthStrategy; error: unknown; localStrategyError: TextKey };

/** What to tell somebody who couldn't sign in. */
export const getAuthError = ({ strategy, error, localStrategyError }: Failure): TextKey => {
  if (strategy !== AuthStrategy.LOCAL) return 'shared:social_auth_error';
  if (getGraphQlNativeErrorStatusCode(error) !== 400) return 'validations:standard_error';
  return isUnconfirmed(error) ? 'shared:not_confirmed' : localStrategyError;
};

/** The password was right, but the link in the mail to this address was never opened. */
const isUnconfirmed = (error: unknown) =>
  [getGraphQLErrorField(getGraphQlNativeErrors(error), 'email')].flat().includes('not_confirmed');
