import {
  ConnectivityTracker,
  FINAPI_EXTERNAl_ERROR,
  getOBWebFormBannerLocales,
  useOpenbankingContext,
  useOpenbankingForm,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { Logger, Toast } from '@korvane/utils';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Alert } from '../../../components/Alert';
import { WebView } from '../../../components/web-view/WebView';
import { SmartlookSensitive } from '../../../controls/SmartlookSensitive';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { TEST_IDS } from '../../../test-ids';
import { withOpenbankingContext } from '../web-form/with-openbanking-context';
import { AccountSelection } from './AccountSelection';
import { OpenbankingLoader } from './OpenbankingLoader';

type Props = {
  /** The address of the bank's page, and the token to request its result with. */
  uri: string;
  token: string;
  /** The addresses to which the page redirects after success, cancellation or failure. */
  listenFor: string;
  listenForAbort: string;
  listenForError: string;
};

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.OPENBANKING_CONNECTION_FORM]: Props & {
      connection?: number;
      slug?: string | null;
    };
  }
}

/** Shows the page on which users sign in to their bank. */
const OpenbankingConnectionForm = ({ uri, token, ...ends }: Props) => {
  const { t } = useTranslation();
  const { flow, portfolioUUID, slug } = usePortfolioImportContext();
  const { goBack } = useOpenbankingContext();
  const form = useOpenbankingForm(token, flow, portfolioUUID);
  const { accounts, select, waitForUserSelection } = form.accountSelection;
  const isCreation = flow === ConnectionFlow.CREATE;
  useConnectivityCancelled(slug, FeatureType.OPENBANKING, !isCreation);

  useEffect(() => {
    if (uri && token) return;
    Logger.warn(`User came to the connection form without uri or token. flow: ${flow}`);
  }, [uri, token, flow]);

  const cancel = () => {
    if (isCreation) ConnectivityTracker.cancelled(slug, FeatureType.OPENBANKING);
    goBack();
  };
  const fail = () => {
    ConnectivityTracker.failedByFlow(flow, slug, FINAPI_EXTERNAl_ERROR, FeatureType.OPENBANKING);
    Toast.error({ text: t('portfolio_import:finapi_error_UNEXPECTED_ERROR') });
    goBack();
  };
  const endings = new Map([
    [ends.listenForError, fail],
    [ends.listenForAbort, cancel],
    [ends.listenFor, form.submit],
  ]);
  const follow = (address: string) => {
    const end = endings.get(address);
    end?.();
    return !end;
  };

  return (
    <View style={styles.page}>
      <Alert
        localeProps={{ i18nKey: getOBWebFormBannerLocales(slug, flow) }}
        style={styles.banner}
        testID={TEST_IDS.PORTFOLIO_IMPORT.OPENBANKING.WEB_FORM_BANNER}
        type="info"
      />
      <SmartlookSensitive flex>
        <WebView
          onNavigate={follow}
          opensApplications
          source={{ uri }}
          title={t('portfolio_import:import_via_api')}
        />
      </SmartlookSensitive>
      {form.processing && <OpenbankingLoader />}
      {waitForUserSelection && <AccountSelection accounts={accounts} onSelect={select} />}
    </View>
  );
};

export const OpenbankingConnectionFormScreen = makeScreen(
  withOpenbankingContext(OpenbankingConnectionForm),
  { isWebPage: true },
);

const styles = RStyleSheet.create({ page: { flex: 1 }, banner: { margin: 16 } });
