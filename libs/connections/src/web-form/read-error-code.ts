import { getGraphQLErrorField, getGraphQlNativeErrors } from '@korvane/query';

const REFUSED = 'AUTHENTICATION_ERROR';

/** The form's error code for a failed login. Unknown errors count as refused credentials. */
export const readErrorCode = <Code extends string>(
  error: unknown,
  codes: Record<Code | typeof REFUSED, Code>,
): Code => {
  const code = getGraphQLErrorField(getGraphQlNativeErrors(error), 'errorCode');
  return findCode(code, codes) ?? codes[REFUSED];
};

export const findCode = <Code extends string>(
  code: unknown,
  codes: Record<Code, Code>,
): Code | undefined => Object.values<Code>(codes).find((known) => known === code);
