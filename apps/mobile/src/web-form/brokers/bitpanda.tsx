import {
  ApiKeyField,
  BitpandaAnalytics,
  type BitpandaResult,
  createSingleStepFlow,
  type StepProps,
  useBitpandaApiKeyForm,
} from '@korvane/connections/web-form';
import { Trans, useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { LineBreaker } from '../../components/TransLink';
import { PasswordInput } from '../../controls/PasswordInput';
import { useOnFlowCancel, useOnFlowFinish } from '../page-context';
import { BrokerWays } from '../parts/BrokerWays';
import { HelpLink } from '../parts/HelpLink';
import { StepPage } from '../parts/StepPage';
import { useSubmit } from '../parts/use-submit';

const ApiKeyStep = ({ onSuccess, onCancel, redirectUrl }: StepProps<BitpandaResult>) => {
  const { t } = useTranslation();
  const form = useBitpandaApiKeyForm({ onSuccess });
  const submit = useSubmit(form, redirectUrl);
  const setKey = (key = '') => form.setFieldValue(ApiKeyField.API_KEY, key);
  return (
    <StepPage
      footer={<BrokerWays onPick={({ api_key }) => setKey(api_key)} step="login" />}
      onCancel={onCancel}
      submit={{
        text: t('portfolio_import:import_via_api_import'),
        disabled: form.submitDisabled,
        loading: form.isSubmitting,
        onPress: submit,
      }}
      text={
        <Typography align="center">
          <Trans
            components={{
              a: <HelpLink href={t('portfolio_import:bitpanda_connection_subtitle_help_link')} />,
              br: <LineBreaker />,
              strong: <Typography weight="bold" />,
            }}
            i18nKey="portfolio_import:bitpanda_connection_subtitle"
            t={t}
          />
        </Typography>
      }
      title={t('portfolio_import:bitpanda_connection_title')}
    >
      <PasswordInput
        autoComplete="off"
        enterKeyHint="go"
        label={t('portfolio_import:import_via_api_key_field')}
        onChange={setKey}
        onSubmitEditing={form.submitDisabled ? undefined : submit}
        placeholder={t('portfolio_import:import_via_api_key_placeholder')}
        value={form.values.api_key}
      />
    </StepPage>
  );
};

const Flow = createSingleStepFlow({
  name: 'Bitpanda',
  StepComponent: ApiKeyStep,
  useOnFlowFinish,
  useOnFlowCancel,
  analytics: BitpandaAnalytics,
});

/** All flows ask for the key, because the server doesn't store it. */
export const BITPANDA = {
  analytics: BitpandaAnalytics,
  CreateComponent: Flow,
  RenewComponent: Flow,
  ReattachComponent: Flow,
};
