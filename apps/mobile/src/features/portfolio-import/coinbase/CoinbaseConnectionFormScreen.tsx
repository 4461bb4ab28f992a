/*
 * Shows numbered instructions for connecting an exchange account, with a button that starts the
 * flow. `useCoinbaseFlow` gets two functions: one asks for consent and resolves to the tokens, the
 * other reloads the portfolios, selects the new one and opens the portfolio tab. The screen keeps
 * no state of its own, and only shows `processing` on the button.
 */
import { useCoinbaseFlow, usePortfolioImportContext } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import { useCreationFlowCompletion } from '../completion/use-flow-completion';
import { BrokerLogoContainer } from '../review/BrokerLogoContainer';
import { useCoinbaseAuthorization } from './use-coinbase-authorization';

const NAME = 'Coinbase';
/**
 * `text` is a translation key, resolved while rendering. `number` doubles as the React key, so it
 * must stay unique.
 */
const STEPS = [
  { number: '1.', text: 'portfolio_import:coinbase_instruction_1' },
  { number: '2.', text: 'portfolio_import:coinbase_instruction_2' },
  { number: '3.', text: 'portfolio_import:coinbase_instruction_3' },
] as const;

export const CoinbaseConnectionFormScreen = makeScreen(function CoinbaseConnectionForm() {
  const { t } = useTranslation();
  const { isOnboarding, slug } = usePortfolioImportContext();
  const { start, processing } = useCoinbaseFlow({
    authorize: useCoinbaseAuthorization(),
    onComplete: useCreationFlowCompletion({ isOnboarding }),
  });
  // This `slug` comes from the parameters of the stack and can be null, unlike the fixed one of
  // the logo.
  useConnectivityCancelled(slug, FeatureType.API);
  return (
    <BrokerLogoContainer name={NAME} slug="coinbase">
      <View style={styles.content}>
        <Typography.Headline headingLevel={1} size="large">
          {t('portfolio_import:follow_these_steps')}
        </Typography.Headline>
        {STEPS.map(({ number, text }) => (
          <View key={number} style={styles.step}>
            <Typography.Headline size="medium">{number}</Typography.Headline>
            <Typography style={styles.text}>{t(text)}</Typography>
          </View>
        ))}
        <Button block loading={processing} onPress={start} size="large" style={styles.button}>
          {t('shared:continue_with', { subject: NAME })}
        </Button>
      </View>
    </BrokerLogoContainer>
  );
});

/**
 * `content` fills the height, so the automatic margin of `button` pushes it to the bottom.
 */
const styles = RStyleSheet.create({
  content: { flex: 1, gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  step: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  text: { flex: 1 },
  button: { marginTop: 'auto' },
});
