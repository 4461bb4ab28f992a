import { TrAnalytics } from '../analytics';
import { PhonePinTanFormErrorCode, SkipFirstStep } from '../codes';
import { type SubmitPhonePin, usePhonePinForm } from '../forms/use-phone-pin-form';
import { useTanForm } from '../forms/use-tan-form';
import { stringifyPhoneNumber } from '../phone/numbers';
import { findCode, readErrorCode } from '../read-error-code';
import { useWebFormContext } from '../web-form-context';
import { type TrConfirmation, useTrOperations } from './trade-republic-operations';
import { useStoredLogin } from './use-stored-login';

export const TR_TAN_LENGTH = 4;
export const TR_ALLOWED_COUNTRIES =
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE'.split(' ');
export const TR_PHONE_PIN_OPTIONS = { pinLength: 4, allowedCountries: TR_ALLOWED_COUNTRIES };
export const TR_PHONE_PIN_TAN_FORM_CODES_MAP = PhonePinTanFormErrorCode;

const { LOGIN_EXPIRED, NO_ERROR } = PhonePinTanFormErrorCode;
const NO_COUNTDOWN = -1;

/** A code is on its way; after `countdownInSeconds` another one may be asked for. */
type CodeAnswer =
  { errorCode?: string | null; countdownInSeconds?: number | null } | null | undefined;

/** Seconds until another code may be asked for. */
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

export const useTRPhonePinForm = ({ onSuccess }: FirstStep) => {
  const { logIn } = useTrOperations();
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

export const useTRTanForm = ({
  onSuccess,
  onBackToFirstStep,
  firstStepResult: { timeout },
}: SecondStep) => {
  const { resendCode, confirm } = useTrOperations();
  /** No code helps a login that is over: it begins anew. */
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
      // A refused code has connected nothing, so the flow isn't over.
      if (answer?.errorCode === NO_ERROR) onSuccess(answer);
      leaveExpired(answer?.errorCode);
      return answer?.errorCode;
    },
    length: TR_TAN_LENGTH,
    timeout,
    analytics: TrAnalytics,
  });
};

export const useTRFirstStepSkip = ({ onSuccess }: FirstStep): SkipFirstStep => {
  const { uuid } = useWebFormContext();
  const { logInByConnection } = useTrOperations();
  return useStoredLogin(uuid, () =>
    logInByConnection().then(
      (answer) => {
        // No code comes for credentials that the broker no longer takes.
        const isRefused = (readCode(answer) ?? NO_ERROR) !== NO_ERROR;
        return isRefused
          ? [SkipFirstStep.FIRST_STEP]
          : [SkipFirstStep.SKIP, () => onSuccess({ timeout: readCountdown(answer) })];
      },
      () => [SkipFirstStep.FIRST_STEP],
    ),
  );
};
