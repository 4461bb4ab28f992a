import { usePortfolioImportContext, useWalletsFlow } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { IS_IOS, IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { useId } from 'react';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { SearchableSelect } from '../../../controls/Select/SearchableSelect';
import { TextInput } from '../../../controls/TextInput';
import { useAnnounced } from '../../../controls/use-announced';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import type { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';
import { useCreationFlowCompletion } from '../completion/use-flow-completion';
import { BrokerLogoContainer } from '../review/BrokerLogoContainer';
import { ListItemOption } from './ListItemOption';
import { readWalletAddress } from './read-wallet-address';
import { ScanButton } from './ScanButton';

type Props = { slug?: string | null; name?: string | null };

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.WALLET_CONNECTION_FORM]: Props;
  }
}

const { CONNECTION_ADDRESS, CONNECT_BUTTON, PREVIEW_WALLET } = TEST_IDS.PORTFOLIO_IMPORT.WALLETS;

/** Connects a wallet by its public address. */
export const WalletsConnectionFormScreen = makeScreen(function WalletsConnectionForm({
  slug,
  name,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const faultId = useId();
  const { isOnboarding } = usePortfolioImportContext();
  const onComplete = useCreationFlowCompletion({ isOnboarding });
  const form = useWalletsFlow({ onComplete, slug });
  useConnectivityCancelled(slug, FeatureType.WALLET);
  const spokenErrors = form.errors.map(({ i18nKey }) => t(i18nKey).replace(/<.*?>/g, '')).join(' ');
  // iOS has no live regions, with which other systems announce errors.
  useAnnounced(IS_IOS ? spokenErrors : undefined);

  const enterByHand = () => openTransactionForm(null, { slug: slug ?? 'N/a', isOnboarding });
  return (
    <BrokerLogoContainer name={name} slug={slug}>
      <View style={styles.form}>
        <Typography.Headline headingLevel={1} size="large">
          {t('portfolio_import:public_address')}
        </Typography.Headline>
        <Typography color="secondary">
          {t('portfolio_import:wallet_instruction_overview')}
        </Typography>
        <TextInput
          aria-describedby={form.validations.address ? faultId : undefined}
          aria-invalid={form.validations.address}
          {...(!IS_WEB && spokenErrors && { accessibilityHint: spokenErrors })}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          classes={{ content: form.validations.address && styles.unknown }}
          label={t('portfolio_import:wallet_address')}
          name="address"
          onChange={form.setAddress}
          placeholder="0xEIJAsdf3..."
          sensitive
          spellCheck={false}
          testID={CONNECTION_ADDRESS}
          value={form.address}
        >
          <ScanButton
            onRead={(text) => {
              form.setAddress(readWalletAddress(text));
              return true;
            }}
          />
        </TextInput>
        {form.walletTypeShown && (
          <SearchableSelect
            helper={t('portfolio_import:blockchain')}
            label={t('portfolio_import:blockchain')}
            maxHeight="80%"
            name="walletType"
            onChange={form.setWalletType}
            OptionComponent={ListItemOption}
            options={form.options}
            required
            searchPlaceholder={`${t('shared:search')}...`}
            testID={PREVIEW_WALLET}
            value={form.walletType || undefined}
          />
        )}
        <View aria-live="polite" style={styles.messages}>
          {form.errors.map(({ i18nKey, isAddressError }) => (
            <Bold
              boldProps={{ color: 'error', onPress: enterByHand, role: 'link', underline: true }}
              components={{ strong: <Typography weight="bold" /> }}
              i18nKey={i18nKey}
              key={i18nKey}
              parentProps={{
                color: isAddressError ? 'error' : 'primary',
                id: isAddressError ? faultId : undefined,
              }}
            />
          ))}
        </View>
        <Button
          block
          disabled={form.submitDisabled && !form.processing}
          loading={form.processing}
          onPress={form.onSubmit}
          size="hero"
          style={styles.button}
          testID={CONNECT_BUTTON}
        >
          {t('portfolio_import:submit_connection')}
        </Button>
      </View>
    </BrokerLogoContainer>
  );
});

const useStyles = createDynamicStyles(({ palette }) => ({
  form: { flex: 1, gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  unknown: { borderColor: palette.errorText },
  messages: { gap: 16 },
  button: { marginTop: 'auto' },
}));
