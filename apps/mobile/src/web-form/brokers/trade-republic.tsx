import {
  type CodeSent,
  createTwoStepsFlow,
  PhonePinField,
  type SecondStepProps,
  type StepProps,
  TrAnalytics,
  type TrConfirmation,
  useTRFirstStepSkip,
  useTRPhonePinForm,
  useTRTanForm,
} from '@korvane/connections/web-form';
import { useTranslation } from '@korvane/translations';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { PasswordInput } from '../../controls/PasswordInput';
import { hideToast } from '../../controls/Toast/init-toast';
import { BrokerWays } from '../parts/BrokerWays';
import { CodeFields, typeAll } from '../parts/CodeFields';
import { createLoginFlows } from '../parts/create-login-flows';
import { PhoneField } from '../parts/PhoneField';
import { ResendButton } from '../parts/ResendButton';
import { StepPage } from '../parts/StepPage';
import { StoreCredentials } from '../parts/StoreCredentials';
import { useFinishIfConnected, useSubmit } from '../parts/use-submit';

const { COUNTRY, PHONE, PIN, STORE_PIN } = PhonePinField;

const LoginStep = ({ onSuccess, onCancel, redirectUrl }: StepProps<CodeSent>) => {
  const { t } = useTranslation();
  const pinRef = useRef<TextInputInstance>(null);
  const form = useTRPhonePinForm({ onSuccess });
  const { errors, values, setFieldValue } = form;
  const submit = useSubmit(form, redirectUrl);
  return (
    <StepPage
      footer={
        <BrokerWays
          onPick={({ phone = '', pin = '' }) => {
            setFieldValue(COUNTRY, 'DE');
            setFieldValue(PHONE, phone);
            setFieldValue(PIN, pin);
          }}
          step="login"
        />
      }
      onCancel={onCancel}
      submit={{
        text: t('portfolio_import:import_via_api_next'),
        loading: form.isSubmitting,
        onPress: submit,
      }}
      text={t('portfolio_import:import_via_api_info')}
    >
      <PhoneField
        allowedCountries={form.allowedCountries}
        country={values.country}
        error={errors.phone}
        onChangeCountry={(country) => {
          setFieldValue(COUNTRY, country);
          // Validates the number again, because the rules depend on the country.
          setFieldValue(PHONE, values.phone);
        }}
        onNext={() => pinRef.current?.focus()}
        onTextChange={(text) => setFieldValue(PHONE, text)}
        value={values.phone}
      />
      <PasswordInput
        autoComplete="off"
        enterKeyHint="go"
        error={errors.pin}
        inputMode="numeric"
        label={t('portfolio_import:import_via_api_pin_field')}
        maxLength={form.pinLength}
        onChange={(text) => setFieldValue(PIN, text)}
        onSubmitEditing={submit}
        placeholder={t('portfolio_import:import_via_api_pin_placeholder')}
        ref={pinRef}
        value={values.pin}
      />
      <StoreCredentials
        kind="pin"
        onChange={(isStored) => setFieldValue(STORE_PIN, isStored)}
        value={values[STORE_PIN]}
      />
    </StepPage>
  );
};

const CodeStep = ({ onCancel, ...step }: SecondStepProps<CodeSent, TrConfirmation>) => {
  const { t } = useTranslation();
  const { fields, values, timeout, valid, loading, requestTan, ...form } = useTRTanForm(step);
  const finishIfConnected = useFinishIfConnected(step.redirectUrl);
  const submit = async () => {
    hideToast();
    await form.submit();
    await finishIfConnected();
  };
  return (
    <StepPage
      footer={<BrokerWays onPick={({ code }) => typeAll(fields, code)} step="code" />}
      onBack={step.onBackToFirstStep}
      onCancel={onCancel}
      submit={{
        text: t('portfolio_import:import_via_api_submit'),
        disabled: !valid,
        loading,
        onPress: submit,
      }}
      text={t('portfolio_import:import_via_api_confirmation_code_info')}
      title={t('portfolio_import:import_via_api_confirmation_code')}
    >
      <CodeFields
        fields={fields}
        onSubmit={valid && !loading ? submit : undefined}
        values={values}
      />
      <ResendButton count={timeout.count} key={timeout.key} onPress={requestTan} />
    </StepPage>
  );
};

export const TRADE_REPUBLIC = createLoginFlows({
  name: 'TradeRepublic',
  analytics: TrAnalytics,
  LoginStep,
  useFirstStepSkip: useTRFirstStepSkip,
  createFlow: (options) =>
    createTwoStepsFlow<CodeSent, TrConfirmation>({ ...options, SecondStep: CodeStep }),
});
