import {
  ConnectivityTracker,
  lookForConnected,
  OpenbankingContextProvider,
  SLUG_TO_CONNECTION_TYPE,
  useFlowFailure,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { LONG_TIME_LIMIT, useQueryClient } from '@korvane/query';
import { getDisplayName } from '@korvane/utils';
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { services } from '../../../store/services';
import {
  useCreationFlowCompletion,
  useOnRenewCompleteFlow,
  useReattachingFlowCompletion,
} from '../completion/use-flow-completion';

/** Provides the pages of banks and brokers with functions that leave the flow or complete it. */
export const withOpenbankingContext = <Props extends object>(Page: ComponentType<Props>) => {
  const PageWithEndings = (props: Props) => (
    <Endings>
      <Page {...props} />
    </Endings>
  );
  PageWithEndings.displayName = getDisplayName(Page);
  return PageWithEndings;
};

const Endings = ({ children }: { children: ReactNode }) => {
  const { flow, slug } = usePortfolioImportContext();
  const { ifStillHere, syntheticGoBack } = useNavigation();
  const leave = ifStillHere(() => syntheticGoBack());
  const complete = useCompletion();
  const fail = useFlowFailure();
  const noteCompletion = useLookAfterLeaving();

  const onFlowComplete = async (made = flow) => {
    noteCompletion();
    if (made !== ConnectionFlow.RENEW) ConnectivityTracker.finished(slug, FeatureType.OPENBANKING);
    try {
      await complete(made);
      return true;
    } catch (error) {
      fail(made, error);
      // The page has no further step, so it is closed.
      leave();
      return false;
    }
  };
  return (
    <OpenbankingContextProvider value={{ goBack: leave, onFlowComplete }}>
      {children}
    </OpenbankingContextProvider>
  );
};

/** When to look for new connections. A slow broker may take minutes to accept the sign-in. */
export const CHECK_DELAYS_MS = [0, 5000, 15_000, 45_000, 90_000, LONG_TIME_LIMIT];

/**
 * If the user leaves the page right after its last step, the application isn't told about the new
 * connection, so it looks for one. Returns a function that marks the flow as completed.
 */
const useLookAfterLeaving = () => {
  const queryClient = useQueryClient();
  const isComplete = useRef(false);
  useEffect(() => {
    const look = () => {
      if (services.store.getState().auth.token) lookForConnected(queryClient);
    };
    return () => {
      if (!isComplete.current) for (const delay of CHECK_DELAYS_MS) setTimeout(look, delay);
    };
  }, [queryClient]);
  return () => {
    isComplete.current = true;
  };
};

const useCompletion = () => {
  const { connectionId, isOnboarding, portfolioUUID, slug } = usePortfolioImportContext();
  const create = useCreationFlowCompletion({ isOnboarding });
  const reattach = useReattachingFlowCompletion({ portfolioUUID });
  const renew = useOnRenewCompleteFlow({
    connectionId,
    connectionType: SLUG_TO_CONNECTION_TYPE[slug ?? ''],
    portfolioUUID,
  });
  return async (flow: ConnectionFlow) => {
    if (flow === ConnectionFlow.RENEW) await renew();
    else if (flow === ConnectionFlow.CREATE) await create();
    else if (flow === ConnectionFlow.REATTACH && portfolioUUID) await reattach(portfolioUUID);
  };
};
