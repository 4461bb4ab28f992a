import {
  createOptionalTwoStepsFlow,
  EmailPasswordField,
  ScalableAnalytics,
  type ScalableConnection,
  type ScalableFirstStepResult,
  type SecondFactor,
  type SecondStepProps,
  type StepProps,
  useScalable2FaConfirmation,
  useScalableEmailPasswordForm,
  useScalableFirstStepSkip,
} from '@korvane/connections/web-form';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { EmailInput } from '../../components/EmailInput';
import { Loader } from '../../controls/Loader';
import { PasswordInput } from '../../controls/PasswordInput';
import { BrokerWays } from '../parts/BrokerWays';
import { createLoginFlows } from '../parts/create-login-flows';
import { StepPage } from '../parts/StepPage';
import { StoreCredentials } from '../parts/StoreCredentials';
import { useSubmit } from '../parts/use-submit';

const { EMAIL, PASSWORD, STORE_PIN } = EmailPasswordField;

const LoginStep = ({ onSuccess, onCancel, redirectUrl }: StepProps<ScalableFirstStepResult>) => {
  const { t } = useTranslation();
  const passwordRef = useRef<TextInputInstance>(null);
  const form = useScalableEmailPasswordForm({ onSuccess });
  const { errors, values, setFieldValue } = form;
  const submit = useSubmit(form, redirectUrl);
  return (
    <StepPage
      footer={
        <BrokerWays
          onPick={({ email = '', password = '' }) => {
            setFieldValue(EMAIL, email);
            setFieldValue(PASSWORD, password);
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
      <EmailInput
        autoComplete="off"
        error={errors.email}
        label={t('portfolio_import:import_via_api_email_field')}
        name={EMAIL}
        onChange={(text) => setFieldValue(EMAIL, text)}
        onNext={() => passwordRef.current?.focus()}
        placeholder={t('portfolio_import:import_via_api_email_placeholder')}
        value={values.email}
      />
      <PasswordInput
        autoComplete="off"
        enterKeyHint="go"
        error={errors.password}
        label={t('portfolio_import:import_via_api_password_field')}
        onChange={(text) => setFieldValue(PASSWORD, text)}
        onSubmitEditing={submit}
        placeholder={t('portfolio_import:import_via_api_password_placeholder')}
        ref={passwordRef}
        value={values.password}
      />
      <StoreCredentials
        kind="password"
        onChange={(isStored) => setFieldValue(STORE_PIN, isStored)}
        value={values[STORE_PIN]}
      />
    </StepPage>
  );
};

const ConfirmationStep = ({
  onCancel,
  ...step
}: SecondStepProps<SecondFactor, ScalableConnection>) => {
  const { t } = useTranslation();
  const { timeout, counter } = useScalable2FaConfirmation(step);
  return (
    <StepPage
      onBack={step.onBackToFirstStep}
      onCancel={onCancel}
      text={t('portfolio_import:import_via_api_scalable_info')}
      title={t('portfolio_import:2fa_confirmation')}
    >
      <View style={styles.waiting}>
        <Loader />
        <Typography.Numeric color="secondary" role="timer" size="medium">
          {formatSeconds(Math.max(0, timeout - counter))}
        </Typography.Numeric>
      </View>
    </StepPage>
  );
};

/** "0:59" */
const formatSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

export const SCALABLE = createLoginFlows({
  name: 'Scalable',
  analytics: ScalableAnalytics,
  LoginStep,
  useFirstStepSkip: useScalableFirstStepSkip,
  createFlow: (options) =>
    createOptionalTwoStepsFlow<SecondFactor, ScalableConnection>({
      ...options,
      SecondStep: ConfirmationStep,
    }),
});

const styles = RStyleSheet.create({
  waiting: { alignItems: 'center', gap: 16, marginVertical: 32 },
});
