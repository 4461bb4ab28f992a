import { TrAnalytics } from '../analytics';
import { PhonePinTanFormErrorCode, SkipFirstStep } from '../codes';
import { type SubmitPhonePin, usePhonePinForm } from '../forms/use-phone-pin-form';
import { useTanForm } from '../forms/use-tan-form';
import { stringifyPhoneNumber } from '../phone/numbers';
import { findCode, readErrorCode } from '../read-error-code';
import {
  type CodeAnswer,
  type TrConfirmation,
  type TrOperations,
  useLegacyTrOperations,
  useTrOperations,
} from './trade-republic-operations';
import { useStoredLogin } from './use-stored-login';

export const TR_TAN_LENGTH = 4;
export const TR_ALLOWED_COUNTRIES =
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE'.split(' ');
export const TR_PHONE_PIN_OPTIONS = { pinLength: 4, allowedCountries: TR_ALLOWED_COUNTRIES };
export const TR_PHONE_PIN_TAN_FORM_CODES_MAP = PhonePinTanFormErrorCode;

const { LOGIN_EXPIRED, NO_ERROR } = PhonePinTanFormErrorCode;
const NO_COUNTDOWN = -1;

/** `timeout` is the number of seconds until another code can be requested. */
export type CodeSent = { timeout: number };

type FirstStep = { onSuccess(result: CodeSent): void };
type SecondStep = {
  onSuccess(result: TrConfirmation): void;
  firstStepResult: CodeSent;
  onBackToFirstStep?(): void;
};

export const getPhonePinErrorCode = (error: unknown) =>
  readErrorCode(error, TR_PHONE_PIN_TAN_FORM_CODES_MAP);

const readCode = (answer: CodeAnswer) =>
  findCode(answer?.errorCode, TR_PHONE_PIN_TAN_FORM_CODES_MAP);
const readCountdown = (answer: CodeAnswer) => answer?.countdownInSeconds ?? NO_COUNTDOWN;

const usePhonePinLogin = ({ logIn }: TrOperations, { onSuccess }: FirstStep) => {
  const submit: SubmitPhonePin = ({ country, phone, pin, 'store-pin': save }) => {
    const number = stringifyPhoneNumber({ isoCode: country, numberText: phone });
    return logIn({ phone: number, pin, save }).then((answer) => {
      const code = readCode(answer) ?? NO_ERROR;
      if (code === NO_ERROR) onSuccess({ timeout: readCountdown(answer) });
      return code;
    }, getPhonePinErrorCode);
  };
  return usePhonePinForm(submit, TR_PHONE_PIN_OPTIONS, TrAnalytics);
};

const useCodeConfirmation = (
  { resendCode, confirm }: TrOperations,
  { onSuccess, onBackToFirstStep, firstStepResult: { timeout } }: SecondStep,
) => {
  /** An expired login has to start again, because no code is accepted any more. */
  const leaveExpired = (code: unknown) => {
    if (code === LOGIN_EXPIRED) onBackToFirstStep?.();
  };
  return useTanForm({
    requestTan: async () => {
      const sent = await resendCode().then(
        (answer) => ({ errorCode: readCode(answer), timeout: readCountdown(answer) }),
        (error) => ({ errorCode: getPhonePinErrorCode(error), timeout: NO_COUNTDOWN }),
      );
      leaveExpired(sent.errorCode);
      return sent;
    },
    submitForm: async (code) => {
      const answer = await confirm(code).catch((error) => ({
        errorCode: getPhonePinErrorCode(error),
        connection: null,
      }));
      // A refused code doesn't complete the flow.
      if (answer?.errorCode === NO_ERROR) onSuccess(answer);
      leaveExpired(answer?.errorCode);
      return answer?.errorCode;
    },
    length: TR_TAN_LENGTH,
    timeout,
    analytics: TrAnalytics,
  });
};

const useFirstStepSkip = (
  { attempt, logInByConnection }: TrOperations,
  { onSuccess }: FirstStep,
): SkipFirstStep =>
  useStoredLogin(attempt, () =>
    logInByConnection().then(
      (answer) => {
        // The broker sends no code when it refuses the stored credentials.
        const isRefused = (readCode(answer) ?? NO_ERROR) !== NO_ERROR;
        return isRefused
          ? [SkipFirstStep.FIRST_STEP]
          : [SkipFirstStep.SKIP, () => onSuccess({ timeout: readCountdown(answer) })];
      },
      () => [SkipFirstStep.FIRST_STEP],
    ),
  );

export const useTRPhonePinForm = (step: FirstStep) => usePhonePinLogin(useTrOperations(), step);
export const useTRTanForm = (step: SecondStep) => useCodeConfirmation(useTrOperations(), step);
export const useTRFirstStepSkip = (step: FirstStep) => useFirstStepSkip(useTrOperations(), step);

/* The same without a web form, for a signed-in user. */

type LegacyTarget = { dashboardUuid?: string; connectionId?: number };

export const useTRPhonePinFormLegacy = (step: FirstStep) =>
  usePhonePinLogin(useLegacyTrOperations(), step);

export const useTRTanFormLegacy = ({ props, ...step }: SecondStep & { props: LegacyTarget }) =>
  useCodeConfirmation(useLegacyTrOperations(props), step);

export const useTRFirstStepSkipLegacy = ({
  connectionId,
  ...step
}: FirstStep & { connectionId?: number }) =>
  useFirstStepSkip(useLegacyTrOperations({ connectionId }), step);
