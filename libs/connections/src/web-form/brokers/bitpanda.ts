import type { LoginBitpandaMutation } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { BitpandaAnalytics } from '../analytics';
import { ApiKeyFormErrorCode, WebFormErrorCode } from '../codes';
import { LOGIN_BITPANDA } from '../documents/logins';
import { type SubmitApiKey, useApiKeyForm } from '../forms/use-api-key-form';
import { readErrorCode } from '../read-error-code';
import { useWebFormSubmit } from '../use-web-form-submit';
import { useWebFormContext } from '../web-form-context';

export const BITPANDA_API_KEY_FORM_CODES_MAP = { ...ApiKeyFormErrorCode, ...WebFormErrorCode };

export type BitpandaResult = { connection: LoginBitpandaMutation['loginBitpanda'] };

type Options = { onSuccess(result: BitpandaResult): void };

/** The form that connects an account with its API key. */
export const useBitpandaApiKeyForm = ({ onSuccess }: Options) => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();

  const submit: SubmitApiKey = ({ api_key }) =>
    queryClient.mutate(LOGIN_BITPANDA, { variables: { payload: { api_key, uuid } } }).then(
      ({ data }) => {
        onSuccess({ connection: data?.loginBitpanda ?? null });
        return ApiKeyFormErrorCode.NO_ERROR;
      },
      (error) => readErrorCode(error, BITPANDA_API_KEY_FORM_CODES_MAP),
    );
  return useApiKeyForm(useWebFormSubmit(submit), BitpandaAnalytics);
};
