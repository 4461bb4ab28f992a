import { getGraphQLErrorField, getGraphQlNativeErrors } from '@korvane/query';
import { translate } from '@korvane/translations';
import { isString } from 'es-toolkit/predicate';

/**
 * Why the API refuses the text of a post, for example because it is too long. Undefined for other
 * errors.
 */
export const getRefusedTextReason = (error: unknown) => {
  const [reason] = [
    getGraphQLErrorField(getGraphQlNativeErrors(error), 'description_delta'),
  ].flat();
  if (!isString(reason)) return undefined;
  // The API explains some errors in a sentence, and others by a code such as "max_length_error".
  if (reason.includes(' ')) return reason;
  return reason.includes('length') ? translate('validations:max_characters') : undefined;
};
