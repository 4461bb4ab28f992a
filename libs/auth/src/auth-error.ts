import { getGraphQlNativeErrorStatusCode } from '@korvane/query';

/** The ways of signing in: with e-mail and password, or through a provider. */
export const AuthStrategy = { LOCAL: 'local', SOCIAL: 'social' } as const;
export type AuthStrategy = (typeof AuthStrategy)[keyof typeof AuthStrategy];

type Failure = { strategy: AuthStrategy; error: unknown; localStrategyError: string };

/** What to tell somebody who couldn't sign in, as a key of the texts. */
export const getAuthError = ({ strategy, error, localStrategyError }: Failure): string => {
  if (strategy !== AuthStrategy.LOCAL) return 'shared:social_auth_error';
  const isRefused = getGraphQlNativeErrorStatusCode(error) === 400;
  return isRefused ? localStrategyError : 'validations:standard_error';
};
