/*
 * Defines the screen on which an import begins, together with its route parameters. The flow
 * decides what it shows: the picker for a new portfolio, which is the default, or the choice of a
 * bank for an existing one.
 */
import { ConnectionFlow } from '@korvane/gql';
import { px2dp } from '@korvane/ui-kit';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { OpenBankReattach } from '../bank/OpenBankReattach';
import { PortfolioImport } from './PortfolioImport';
import { SearchHeader } from './SearchHeader';

/**
 * Declaration merging adds this route to the shared RouteParams. The entry has to match the Props
 * below.
 */
declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.BROKER_SELECTION]: { flow?: ConnectionFlow; portfolioUUID?: string };
  }
}

type Props = { flow?: ConnectionFlow; portfolioUUID?: string };

/** Lets the user choose the source of a new portfolio, or the bank for an existing one. */
export const PortfolioImportSelectionScreen = makeScreen(function PortfolioImportSelection({
  flow = ConnectionFlow.CREATE,
  portfolioUUID,
}: Props) {
  return (
    <Page hasNavigation style={{ marginTop: px2dp(10) }}>
      <FlowFactory flow={flow} portfolioUUID={portfolioUUID} />
    </Page>
  );
});

const FlowFactory = ({ flow, portfolioUUID }: Props) => {
  // Only this flow uses portfolioUUID. A flow other than these two leaves the page empty.
  if (flow === ConnectionFlow.REATTACH) return <OpenBankReattach portfolioUUID={portfolioUUID} />;
  if (flow === ConnectionFlow.CREATE) return <PortfolioImport header={<SearchHeader />} />;
  return null;
};
