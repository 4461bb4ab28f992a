import { DEFAULT_COUNTRY_LOCATION, useCountry } from '@korvane/settings';
import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import type { FormAnalytics } from '../analytics';
import { PhonePinTanFormErrorCode, type WebFormErrorCode } from '../codes';
import { isPhoneValid } from '../phone/numbers';
import { useCredentialsForm } from './use-credentials-form';

export const PhonePinField = {
  /** The country of the phone number. */
  COUNTRY: 'country',
  PHONE: 'phone',
  PIN: 'pin',
  /** Whether the server keeps the credentials for later updates. */
  STORE_PIN: 'store-pin',
} as const;

export type PhonePinValues = { country: string; phone: string; pin: string; 'store-pin': boolean };
export type SubmitPhonePin = (
  values: PhonePinValues,
) => Promise<PhonePinTanFormErrorCode | WebFormErrorCode>;

type Analytics = FormAnalytics & { continue(): void; phoneError(): void; pinError(): void };
type Options = { pinLength: number; allowedCountries?: readonly string[] };

const MESSAGES = new Map<string, TextKey>([
  [PhonePinTanFormErrorCode.AUTHENTICATION_ERROR, 'portfolio_import:import_via_api_auth_error'],
  [
    PhonePinTanFormErrorCode.TOO_MANY_LOGINS,
    'portfolio_import:import_via_api_auth_too_many_requests',
  ],
]);

export const usePhonePinForm = (
  submit: SubmitPhonePin,
  { pinLength, allowedCountries }: Options,
  analytics: Analytics,
) => {
  const { t } = useTranslation();
  const country = useCountry();
  const phoneError = t('portfolio_import:import_via_api_phone_error');
  const pinError = t('portfolio_import:import_via_api_pin_error');

  const form = useCredentialsForm({
    initialValues: {
      country: allowedCountries?.includes(country) ? country : DEFAULT_COUNTRY_LOCATION,
      phone: '',
      pin: '',
      'store-pin': false,
    } as PhonePinValues,
    rules: {
      phone: (phone, { country }) => (isPhoneValid(phone, country) ? undefined : phoneError),
      pin: (pin) =>
        pin.length === pinLength && Number.isInteger(Number(pin)) ? undefined : pinError,
    },
    async onSubmit(values, { setErrors }) {
      analytics.continue();
      const code = await submit(values);
      const message = MESSAGES.get(code);
      if (code === PhonePinTanFormErrorCode.INVALID_PHONE) {
        analytics.phoneError();
        setErrors({ phone: phoneError });
      } else if (code === PhonePinTanFormErrorCode.INVALID_PIN) {
        analytics.pinError();
        setErrors({ pin: pinError });
      } else if (message) {
        analytics.brokerError(code);
        Toast.error({ text: t(message) });
      }
      return code;
    },
  });
  return { ...form, allowedCountries, pinLength };
};
