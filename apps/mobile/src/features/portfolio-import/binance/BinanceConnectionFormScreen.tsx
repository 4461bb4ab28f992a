import { useBinanceFlow, usePortfolioImportContext } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { TextInput } from '../../../controls/TextInput';
import { useEnterKey } from '../../../controls/use-enter-key';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import { TEST_IDS } from '../../../test-ids';
import { useCreationFlowCompletion } from '../completion/use-flow-completion';
import { BrokerLogoContainer } from '../review/BrokerLogoContainer';
import { ScanButton } from '../wallet/ScanButton';
import { BinanceInstructions } from './BinanceInstructions';
import { readKeys } from './read-keys';

const NAME = 'Binance';
const { API_KEY_INPUT, API_SECRET_INPUT, CONTINUE_BUTTON } = TEST_IDS.PORTFOLIO_IMPORT.BINANCE;

/** The API key has read access only. It is sent to the API once and not stored on the device. */
export const BinanceConnectionFormScreen = makeScreen(function BinanceConnectionForm() {
  const { t } = useTranslation();
  const { isOnboarding, slug } = usePortfolioImportContext();
  const onComplete = useCreationFlowCompletion({ isOnboarding });
  const { start, processing } = useBinanceFlow({ onComplete });
  const [keys, setKeys] = useState({ key: '', secret: '' });
  const [isHelpOpen, openHelp, closeHelp] = useBottomSheetControllers();
  useConnectivityCancelled(slug, FeatureType.API);

  const takeCode = (text: string) => {
    const read = readKeys(text);
    if (read) setKeys(read);
    else {
      Toast.error();
      Logger.debug('Failing during parse of QR code for binance.');
    }
    return Boolean(read);
  };
  const isComplete = Boolean(keys.key && keys.secret);
  const submit = () => {
    if (isComplete && !processing) {
      start({ api_key: keys.key.trim(), api_secret: keys.secret.trim() });
    }
  };
  const getEnterKey = useEnterKey(2, submit);
  const field = {
    autoCapitalize: 'none',
    autoComplete: 'off',
    autoCorrect: false,
    onChange: (text: string, name: string) => setKeys({ ...keys, [name]: text }),
    sensitive: true,
    spellCheck: false,
  } as const;
  return (
    <BrokerLogoContainer name={NAME} slug="binance">
      <View style={styles.form}>
        <Typography.Headline headingLevel={1} size="large">
          {t('portfolio_import:connection')}
        </Typography.Headline>
        <Bold
          boldProps={{ onPress: openHelp, role: 'button', underline: true }}
          i18nKey="portfolio_import:binance_instruction_overview"
          parentProps={{ color: 'secondary' }}
        />
        <TextInput
          {...field}
          {...getEnterKey(0)}
          label={t('portfolio_import:api_key')}
          name="key"
          placeholder={`${t('portfolio_import:api_key_placeholder')}...`}
          testID={API_KEY_INPUT}
          value={keys.key}
        >
          <ScanButton onRead={takeCode} />
        </TextInput>
        <TextInput
          {...field}
          {...getEnterKey(1)}
          label={t('portfolio_import:api_secret')}
          name="secret"
          placeholder={`${t('portfolio_import:api_secret_placeholder')}...`}
          testID={API_SECRET_INPUT}
          value={keys.secret}
        />
        <Button
          block
          disabled={!isComplete}
          loading={processing}
          onPress={submit}
          size="large"
          style={styles.button}
          testID={CONTINUE_BUTTON}
        >
          {t('shared:continue_with', { subject: NAME })}
        </Button>
      </View>
      <BottomSheet
        onClose={closeHelp}
        open={isHelpOpen}
        title={t('portfolio_import:api_key_instruction')}
      >
        <BinanceInstructions />
      </BottomSheet>
    </BrokerLogoContainer>
  );
});

const styles = RStyleSheet.create({
  form: { flex: 1, gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  button: { marginTop: 'auto' },
});
