import { isSlugWebFormCompatible } from '@korvane/connections';
import { type ConnectionOverviewFragment, ConnectionType, type DashboardKind } from '@korvane/gql';
import { Analytics } from '@korvane/utils';
import type { StyleProp, ViewStyle } from 'react-native';
import { TEST_IDS } from '../../../test-ids';
import { HAS_PLAID } from '../../portfolio-import/plaid/plaid-link';
import { NotSupportedBanner } from './banners';
import { FlanksPrompt, OpenBankPrompt, PlaidPrompt, WebFormPrompt } from './prompts';

type Props = {
  connection: ConnectionOverviewFragment;
  dashboardUuid: string;
  kind: DashboardKind | null;
  /** The name of the portfolio, shown on the aggregated page. */
  portfolio?: string;
  supported: boolean;
  screen: string;
  style?: StyleProp<ViewStyle>;
};

const IDS = TEST_IDS.PORTFOLIO_SCREEN.CONNECT_PROMPT;
const { CONNECTIVITY_UPDATE_CLICKED, CONNECTIVITY_UPDATE_UNAVAILABLE_CLICKED } = Analytics.EVENTS;

/**
 * The prompt that renews each type of connection. Wallets and exchanges need none, and without Plaid's
 * package, a phone can't renew a connection through Plaid.
 */
const PROMPTS = {
  [ConnectionType.OPENBANKING]: { Prompt: OpenBankPrompt, testID: IDS.OPEN_BANKING },
  [ConnectionType.PLAID]: HAS_PLAID ? { Prompt: PlaidPrompt, testID: IDS.PLAID } : null,
  [ConnectionType.FLANKS]: { Prompt: FlanksPrompt, testID: IDS.FLANKS },
  [ConnectionType.BINANCE]: null,
  [ConnectionType.BITPANDA]: null,
  [ConnectionType.COINBASE]: null,
  [ConnectionType.SCALABLE_SCRAPER]: null,
  [ConnectionType.TRADE_REPUBLIC_SCRAPER]: null,
  [ConnectionType.WALLET]: null,
};

const WEB_FORM = { Prompt: WebFormPrompt, testID: IDS.WEB_FORM };

export const ConnectionPrompt = ({ supported, screen, ...prompt }: Props) => {
  const { slug, type } = prompt.connection;
  const payload = { source: slug ?? 'N/a', screen };
  if (!supported) {
    return (
      <NotSupportedBanner
        onPress={() => Analytics.log(CONNECTIVITY_UPDATE_UNAVAILABLE_CLICKED, payload)}
        portfolio={prompt.portfolio}
        style={prompt.style}
        testID={IDS.NOT_SUPPORTED}
      />
    );
  }
  // If the broker has a web form, it is used for any type of connection.
  const way = isSlugWebFormCompatible(slug) ? WEB_FORM : PROMPTS[type];
  return (
    way && (
      <way.Prompt
        {...prompt}
        report={() => Analytics.log(CONNECTIVITY_UPDATE_CLICKED, payload)}
        testID={way.testID}
      />
    )
  );
};
