import { tryParseMessage } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { Analytics } from '@korvane/utils';
import { View } from 'react-native';
import { WebView } from '../../../components/web-view/WebView';
import { useNavigation } from '../../../navigation/use-navigation';
import { useAnimatedOverlay } from '../use-animated-overlay';
import { ABORT_URL, getCommonCookies, REDIRECT_URL } from './page-address';

type Props = {
  uri: string;
  /** The ID of the web form. */
  uuid: string;
  /** Called when the broker is connected. */
  onComplete: () => void;
};

/** Shows a broker's web form, and a loader until there is an address. */
export const ApiConnectionWebView = ({ uri, uuid, onComplete }: Props) => {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const { goBack } = useNavigation();
  const { overlay, setLoading } = useAnimatedOverlay(true);
  const uncover = () => setLoading(false);

  const follow = (address: string) => {
    if (address === ABORT_URL) goBack();
    else if (address === REDIRECT_URL) onComplete();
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

const styles = RStyleSheet.create({ page: { flex: 1 } });
