import { renewConnections, useMarkBannerSessionShown } from '@korvane/connections';
import type { ConnectionType } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboardOverview,
  select,
  useDashboardRefetch,
} from '@korvane/portfolio';
import { lookUp, type QueryClient, useQueryClient } from '@korvane/query';
import { Analytics, Logger, sleep, Toast } from '@korvane/utils';
import { retry } from 'es-toolkit/function';
import { useDispatch } from 'react-redux';
import {
  finishOnboarding,
  openPortfolioTab,
  PORTFOLIO_TAB,
} from '../../../navigation/open-portfolio-tab';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';

/*
 * These functions run after requests that can take minutes. Users who have left the screen by then
 * get the new lists, but stay where they are.
 */

/** Leaves time to render the tabs before one of them is selected. */
const CREATION_FLOW_FOCUS_DELAY = 100;

type Ending = {
  /** Translated already. */
  message?: string;
  isOnboarding?: boolean;
};

/** Returns a function that ends an import and opens the portfolio tab. */
const useBaseCompletion = ({ message, isOnboarding = false }: Ending = {}) => {
  const queryClient = useQueryClient();
  const { ifStillHere } = useNavigation();
  const { refetchAggregated } = useDashboardRefetch();
  const openPortfolios = ifStillHere(() =>
    isOnboarding ? finishOnboarding() : navigate(ROUTE.MAIN.stack, PORTFOLIO_TAB),
  );
  return (uuid: string) => {
    if (getDashboardOverview(queryClient, uuid).use_for_aggregation) {
      refetchAggregated().catch(Logger.error);
    }
    if (message) Toast.success({ text: message });
    Analytics.log(Analytics.EVENTS.BANK_CONNECTED);
    openPortfolios();
  };
};

/** Returns a function that selects a portfolio on the tab. */
const useSelectIfStillHere = () => {
  const dispatch = useDispatch();
  const { ifStillHere } = useNavigation();
  return ifStillHere((uuid: string | undefined) => {
    if (uuid) dispatch(select(uuid));
  });
};

/** Ends the import of a connection that has created a portfolio. */
export const useCreationFlowCompletion = (ending?: Ending) => {
  const queryClient = useQueryClient();
  const selectPortfolio = useSelectIfStillHere();
  const complete = useBaseCompletion(ending);
  return async () => {
    const dashboards = await renewLists(queryClient);
    const created =
      dashboards.findLast(({ connection }) => connection?.id && !connection.is_ready) ??
      dashboards.at(-1);
    await sleep(CREATION_FLOW_FOCUS_DELAY);
    selectPortfolio(created?.uuid);
    complete(created?.uuid ?? '');
  };
};

/** Ends the connection of an existing portfolio. */
export const useReattachingFlowCompletion = ({
  message,
  portfolioUUID,
}: Pick<Ending, 'message'> & { portfolioUUID?: string } = {}) => {
  const queryClient = useQueryClient();
  const selectPortfolio = useSelectIfStillHere();
  const complete = useBaseCompletion({ message });
  return async (uuid: string) => {
    selectPortfolio(portfolioUUID);
    await renewLists(queryClient);
    await sleep(0);
    complete(uuid);
  };
};

type Renewed = {
  connectionId?: number;
  connectionType: ConnectionType | undefined;
  portfolioUUID?: string;
};

/** Ends the renewal of a connection. */
export const useOnRenewCompleteFlow = ({
  connectionId,
  connectionType,
  portfolioUUID,
}: Renewed) => {
  const queryClient = useQueryClient();
  const { ifStillHere } = useNavigation();
  const selectPortfolio = useSelectIfStillHere();
  const markBannerShown = useMarkBannerSessionShown();
  return async () => {
    await renewPortfolios(queryClient);
    markBannerShown(connectionId, connectionType);
    selectPortfolio(portfolioUUID);
    ifStillHere(openPortfolioTab)();
  };
};

/** Refetches the lists, but waits only for that of the portfolios. */
const renewLists = async (queryClient: QueryClient) => {
  renewConnections(queryClient);
  const { data } = await renewPortfolios(queryClient);
  return data?.dashboards ?? [];
};

/**
 * Refetches the list of portfolios after a login. It is retried, because users who see an error
 * would connect the same account again.
 */
export const renewPortfolios = (queryClient: QueryClient) =>
  retry(() => queryClient.query(GET_DASHBOARDS, lookUp()), { delay: 1000, retries: 3 });
