import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { WebFormErrorCode } from './codes';

const MESSAGES = new Map<string, TextKey>([
  [WebFormErrorCode.WEBFORM_ALREADY_USED, 'portfolio_import:webform_already_used'],
  [WebFormErrorCode.WEBFORM_NOT_FOUND, 'portfolio_import:webform_not_found'],
]);

/** Wraps a submit function, so that it shows an error when the web form can't be used any more. */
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
