import { tryParseMessage, useOpenbankingContext } from '@korvane/connections';
import { GET_DASHBOARDS } from '@korvane/portfolio';
import { lookUp, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { View } from 'react-native';
import { WebView } from '../../../components/web-view/WebView';
import { useNavigation } from '../../../navigation/use-navigation';
import { useAnimatedOverlay } from '../use-animated-overlay';
import { ABORT_URL, getCommonCookies, REDIRECT_URL } from './page-address';

type Props = {
  uri: string;
  /** The ID of the web form. */
  uuid: string;
};

/** Shows a broker's web form, and a loader until there is an address. */
export const ApiConnectionWebView = ({ uri, uuid }: Props) => {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { goBack } = useNavigation();
  const complete = useCompletion();
  const { overlay, setLoading } = useAnimatedOverlay(true);
  const uncover = () => setLoading(false);

  const follow = (address: string) => {
    if (address === ABORT_URL) goBack();
    else if (address === REDIRECT_URL) complete();
    else return true;
    return false;
  };
  return (
    <View style={styles.page}>
      {uri !== '' && (
        <WebView
          cookies={getCommonCookies({ dark: isDark, uuid })}
          cover={null}
          onError={uncover}
          onLoadEnd={uncover}
          onMessage={relay}
          onNavigate={follow}
          opensApplications
          source={{ uri }}
          title={t('portfolio_import:import_via_api')}
        />
      )}
      {overlay}
    </View>
  );
};

/** Forwards the page's analytics events. */
const relay = (text: string) => {
  const { event, attributes } = tryParseMessage(text)?.payload ?? {};
  if (event) Analytics.log(event, attributes);
};

/** Ends the import after the broker was connected, unless the user has left the screen. */
const useCompletion = () => {
  const queryClient = useQueryClient();
  const { ifStillHere } = useNavigation();
  const { goBack, onFlowComplete } = useOpenbankingContext();
  const goOn = ifStillHere(onFlowComplete);
  const fail = ifStillHere(() => {
    Toast.error();
    goBack();
  });
  return () =>
    queryClient.query(GET_DASHBOARDS, lookUp()).then(
      () => goOn(),
      (error) => {
        Logger.error(error);
        fail();
      },
    );
};

const styles = RStyleSheet.create({ page: { flex: 1 } });
