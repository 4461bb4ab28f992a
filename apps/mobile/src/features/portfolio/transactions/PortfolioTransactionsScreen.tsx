import { useCachedDashboard, usePortfolioContext } from '@korvane/portfolio';
import { useDynamicEffect } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { PortfolioContextProviderMobile } from '../../../components/PortfolioContextProviderMobile';
import { Transactions } from '../../../components/transactions/Transactions';
import { TransactionsContext } from '../../../components/transactions/transactions-context';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { useCurrentFigures } from '../use-current-figures';
import { usePortfolioTransactionsContextValue } from './use-portfolio-transactions';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.MAIN.DASHBOARD.TRANSACTIONS]: Props;
  }
}

type Props = { uuid: string; autofocus?: boolean };

/** Shows all transactions of a portfolio. */
export const PortfolioTransactionsScreen = makeScreen(
  function PortfolioTransactionsScreen({ uuid, autofocus }: Props) {
    useCurrentFigures(uuid);
    return (
      <Page hasNavigation hasPadding>
        <PortfolioContextProviderMobile shared={false} uuid={uuid}>
          <PortfolioTransactions autofocus={autofocus} />
        </PortfolioContextProviderMobile>
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);

const PortfolioTransactions = ({ autofocus }: Pick<Props, 'autofocus'>) => {
  const { uuid } = usePortfolioContext();
  const { dispatch, getState } = useNavigation();
  const isKnown = useCachedDashboard(uuid) !== undefined;
  // Deleting the last transaction also deletes the portfolio. Closes only this screen, because
  // another one may be open above it.
  useDynamicEffect(() => {
    if (!isKnown) dispatch({ ...StackActions.pop(), target: getState().key });
  }, [isKnown]);
  return (
    <TransactionsContext value={usePortfolioTransactionsContextValue(uuid)}>
      <Transactions autofocus={autofocus} overview={false} />
    </TransactionsContext>
  );
};
