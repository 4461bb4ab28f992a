import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { WebFormErrorCode } from './codes';

const MESSAGES = new Map<string, TextKey>([
  [WebFormErrorCode.WEBFORM_ALREADY_USED, 'portfolio_import:webform_already_used'],
  [WebFormErrorCode.WEBFORM_NOT_FOUND, 'portfolio_import:webform_not_found'],
]);

/** A submit function that also tells when the attempt itself is of no use any more. */
export const useWebFormSubmit = <Values, Code extends string>(
  submit: (values: Values) => Promise<Code>,
) => {
  const { t } = useTranslation();
  return async (values: Values): Promise<Code> => {
    const code = await submit(values);
    const message = MESSAGES.get(code);
    if (message) Toast.error({ text: t(message) });
    return code;
  };
};
