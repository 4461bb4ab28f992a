/*
 * Shows the transactions with one instrument on a screen of its own. The route parameters carry
 * the instrument and its splits; a hook turns them into the context from which the list below
 * reads. The shown portfolio surrounds the list as a second context.
 */
import type { InstrumentDetails } from '@korvane/instruments';
import type { Position } from '@korvane/portfolio';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Transactions } from '../../../components/transactions/Transactions';
import { TransactionsContext } from '../../../components/transactions/transactions-context';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useInstrumentTransactions } from './use-instrument-transactions';
import { useShownPortfolio } from './use-shown-portfolio';

/**
 * Adds the parameters of this route to the shared interface, so that a push to it is checked
 * against `Props`.
 */
declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.INSTRUMENT.TRANSACTIONS]: Props;
  }
}

/**
 * The splits lie flat beside the fields of the instrument, as `PortfolioTab` pushes them; the
 * component separates the two again.
 */
type Props = InstrumentDetails & { splits: Position['splits'] };

const InstrumentPositionTransactions = ({ splits, ...instrument }: Props) => {
  // Also loads the list of portfolios, which the transactions need to find their own.
  const uuid = useShownPortfolio();
  const context = useInstrumentTransactions({ instrument, splits });
  return (
    <Page hasNavigation hasPadding>
      <PortfolioContextProviderMobile uuid={uuid}>
        <TransactionsContext value={context}>
          <Transactions overview={false} />
        </TransactionsContext>
      </PortfolioContextProviderMobile>
    </Page>
  );
};

/** Lists the user's transactions with one instrument in all portfolios. */
export const InstrumentPositionTransactionsScreen = makeScreen(InstrumentPositionTransactions, {
  safeAreaProps: { skip: true },
});
