import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import type { FormAnalytics } from '../analytics';
import { ApiKeyFormErrorCode, type WebFormErrorCode } from '../codes';
import { useCredentialsForm } from './use-credentials-form';

export const ApiKeyField = { API_KEY: 'api_key' } as const;

export type ApiKeyValues = { api_key: string };
export type SubmitApiKey = (
  values: ApiKeyValues,
) => Promise<ApiKeyFormErrorCode | WebFormErrorCode>;

const MESSAGES = new Map<string, TextKey>([
  [ApiKeyFormErrorCode.AUTHENTICATION_ERROR, 'portfolio_import:import_via_api_key_error'],
  [ApiKeyFormErrorCode.SCOPE_ERROR, 'portfolio_import:import_via_api_key_scope_error'],
]);

export const useApiKeyForm = (submit: SubmitApiKey, analytics: FormAnalytics) => {
  const { t } = useTranslation();
  const form = useCredentialsForm({
    initialValues: { api_key: '' },
    // There are no rules, because the broker checks the key.
    async onSubmit(values: ApiKeyValues) {
      const code = await submit(values);
      const message = MESSAGES.get(code);
      if (message) {
        analytics.brokerError(code);
        Toast.error({ text: t(message) });
      }
      return code;
    },
  });
  return { ...form, submitDisabled: form.values.api_key === '' };
};
