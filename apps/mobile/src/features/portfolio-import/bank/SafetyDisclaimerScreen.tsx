import {
  type ImportOverview,
  OPENBANKING_ABORT_URL,
  OPENBANKING_ERROR_URL,
  OPENBANKING_REDIRECT_URL,
  useOBConnectionCreation,
  usePortfolioImportContext,
} from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { View } from 'react-native';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { BrokerLogoContainer } from '../review/BrokerLogoContainer';
import { useExchangeForm } from '../review/use-exchange-form';
import { SafetyDisclaimer } from './SafetyDisclaimer';

type Props = {
  /** The ID of the bank; absent for exchanges and wallets. */
  id?: number;
  type: FeatureType;
  overview: Partial<ImportOverview>;
  name?: string | null;
};

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.SAFETY_DISCLAIMER]: Props & { slug?: string | null };
  }
}

const { OPENBANKING_CONNECTION_FORM, WALLET_CONNECTION_FORM } = ROUTE.PORTFOLIO_IMPORT;

/** Explains what a connection can read before the user connects anything. */
export const SafetyDisclaimerScreen = makeScreen(function SafetyDisclaimerPage({
  id,
  type,
  overview,
  name,
}: Props) {
  const { t } = useTranslation();
  const { slug } = usePortfolioImportContext();
  const { goOn, processing } = useNextStep({ id, type, name });
  useConnectivityCancelled(slug, FeatureType.API);
  return (
    <BrokerLogoContainer name={name} slug={slug}>
      <View style={styles.page}>
        <Typography.Headline headingLevel={1} size="large">
          {t('portfolio_import:import_via_api')}
        </Typography.Headline>
        <SafetyDisclaimer overview={overview} />
        <Button block loading={processing} onPress={goOn} size="hero" style={styles.button}>
          {t('shared:continue_flow')}
        </Button>
      </View>
    </BrokerLogoContainer>
  );
});

const useNextStep = ({ id, type, name }: Omit<Props, 'overview'>) => {
  const { flow, slug } = usePortfolioImportContext();
  const { ifStillHere, navigate } = useNavigation();
  const connectExchange = useExchangeForm(slug);
  const { processing, start } = useOBConnectionCreation({
    flow,
    redirectUrl: OPENBANKING_REDIRECT_URL,
    abortUrl: OPENBANKING_ABORT_URL,
    errorUrl: OPENBANKING_ERROR_URL,
    cb: ifStillHere(({ uri, token, redirectTo, abortRedirectTo, errorRedirectTo }) => {
      Analytics.log(Analytics.EVENTS.CONNECT_OB);
      navigate(OPENBANKING_CONNECTION_FORM, {
        uri,
        token,
        listenFor: redirectTo,
        listenForAbort: abortRedirectTo,
        listenForError: errorRedirectTo,
      });
    }),
  });

  const steps: Partial<Record<FeatureType, () => void>> = {
    [FeatureType.WALLET]: () => navigate(WALLET_CONNECTION_FORM, { slug, name }),
    [FeatureType.OPENBANKING]: () => id !== undefined && start(id),
    [FeatureType.API]: connectExchange,
  };
  return { goOn: () => steps[type]?.(), processing };
};

const styles = RStyleSheet.create({
  page: { flexGrow: 1, gap: 24, paddingHorizontal: 16, paddingTop: 24 },
  button: { marginTop: 'auto' },
});
