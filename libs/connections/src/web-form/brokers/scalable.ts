import type { LoginScalableMutation, Validate2FaScalableMutation } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { ScalableAnalytics } from '../analytics';
import { EmailPassword2FaFormErrorCode, SkipFirstStep, WebFormErrorCode } from '../codes';
import { LOGIN_SCALABLE, LOGIN_SCALABLE_BY_CONNECTION } from '../documents/logins';
import { type SubmitEmailPassword, useEmailPasswordForm } from '../forms/use-email-password-form';
import { readErrorCode } from '../read-error-code';
import { useWebFormSubmit } from '../use-web-form-submit';
import { useWebFormContext } from '../web-form-context';
import { useStoredLogin } from './use-stored-login';

/** Seconds in which the login can be confirmed in the broker's application. */
export const SECOND_FACTOR_TIMEOUT = 60;

export const SCALABLE_EMAIL_PASSWORD_2FA_FORM_CODES_MAP = {
  ...EmailPassword2FaFormErrorCode,
  ...WebFormErrorCode,
};

const { NO_ERROR, TWO_FA_VALIDATION } = EmailPassword2FaFormErrorCode;

export type ScalableConnection =
  | LoginScalableMutation['loginScalable']
  | NonNullable<Validate2FaScalableMutation['validate2FAScalable']>['connection'];

export type SecondFactor = { timeout: number };

/** The connection, or a request to confirm the login. */
export type ScalableFirstStepResult =
  { type: 'success'; payload: ScalableConnection } | { type: '2fa'; payload: SecondFactor };

type Options = { onSuccess(result: ScalableFirstStepResult): void };

export const getEmailPasswordErrorCode = (error: unknown) =>
  readErrorCode(error, SCALABLE_EMAIL_PASSWORD_2FA_FORM_CODES_MAP);

const askForSecondFactor = (onSuccess: Options['onSuccess']) => {
  ScalableAnalytics.secondFactorRequested();
  onSuccess({ type: '2fa', payload: { timeout: SECOND_FACTOR_TIMEOUT } });
};

export const useScalableEmailPasswordForm = ({ onSuccess }: Options) => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();

  const submit: SubmitEmailPassword = ({ email, password, 'store-pin': save }) => {
    const variables = { payload: { email, password, save, uuid } };
    return queryClient.mutate(LOGIN_SCALABLE, { variables }).then(
      ({ data }) => {
        onSuccess({ type: 'success', payload: data?.loginScalable ?? null });
        return NO_ERROR;
      },
      (error) => {
        const code = getEmailPasswordErrorCode(error);
        if (code !== TWO_FA_VALIDATION) return code;
        askForSecondFactor(onSuccess);
        return NO_ERROR;
      },
    );
  };
  return useEmailPasswordForm(useWebFormSubmit(submit), ScalableAnalytics);
};

/**
 * Signs in with the credentials that the server has stored. The form is shown only if that fails.
 */
export const useScalableFirstStepSkip = ({ onSuccess }: Options): SkipFirstStep => {
  const queryClient = useQueryClient();
  const { uuid } = useWebFormContext();

  return useStoredLogin(uuid, () =>
    queryClient.mutate(LOGIN_SCALABLE_BY_CONNECTION, { variables: { payload: { uuid } } }).then(
      ({ data }) => {
        const payload = data?.loginByConnectionScalable ?? null;
        return [SkipFirstStep.LOADING, () => onSuccess({ type: 'success', payload })];
      },
      (error) =>
        getEmailPasswordErrorCode(error) === TWO_FA_VALIDATION
          ? [SkipFirstStep.SKIP, () => askForSecondFactor(onSuccess)]
          : [SkipFirstStep.FIRST_STEP],
    ),
  );
};
