import { getGraphQlNativeErrorStatusCode } from '@korvane/query';
import { type TextKey, translate } from '@korvane/translations';

const FORBIDDEN = 403;
const NOT_FOUND = 404;

/**
 * The message for a change that can't succeed, because its post, comment or profile was deleted or
 * is closed to this member. Undefined for other errors, after which another try may help.
 */
export const getRefusalText = (error: unknown, forbidden: TextKey = 'not_found:message') => {
  const status = getGraphQlNativeErrorStatusCode(error);
  if (status === FORBIDDEN) return translate(forbidden);
  return status === NOT_FOUND ? translate('not_found:message') : undefined;
};
