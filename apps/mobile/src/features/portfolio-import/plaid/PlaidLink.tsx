import { LOCAL_ORIGIN } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { StyleSheet } from 'react-native';
import { WebView } from '../../../components/web-view/WebView';
import { BottomSheet } from '../../../controls/BottomSheet/BottomSheet';
import { useBottomSheetHeight } from '../../../controls/BottomSheet/use-bottom-sheet-height';

type Props = {
  open: boolean;
  linkToken: string;
  /** Called with the token that connects the account, or without one if nothing was connected. */
  onEnd: (publicToken?: string) => void;
};

/** Scheme of the addresses by which the page sends events to the application. */
const SCHEME = 'plaidlink:';
const CONNECTED = 'connected';
const EXIT = 'exit';

/** The page with which the sandbox simulates Plaid, in a web view. */
export const PlaidLink = ({ open, linkToken, onEnd }: Props) => {
  const { t } = useTranslation();
  const follow = (address: string) => {
    const [scheme, event = ''] = address.split(/\/\/|\?/);
    if (scheme !== SCHEME) return true;
    if (event === CONNECTED) onEnd(new URL(address).searchParams.get('public_token') ?? undefined);
    if (event === EXIT) onEnd();
    return false;
  };
  const uri = `${LOCAL_ORIGIN}/connect/plaid?${new URLSearchParams({ token: linkToken })}`;
  return (
    <BottomSheet
      classes={{ content: styles.content }}
      enableContentPanningGesture={false}
      maxHeight={useBottomSheetHeight()}
      onClose={() => onEnd()}
      open={open}
      title={t('portfolio_import:import_via_plaid_title')}
    >
      <WebView
        onNavigate={follow}
        source={{ uri }}
        title={t('portfolio_import:import_via_plaid_title')}
      />
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { paddingHorizontal: 0, paddingBottom: 0 } });
