import {
  ConnectivityTracker,
  lookForConnected,
  OpenbankingContextProvider,
  useFlowFailure,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { getDisplayName } from '@korvane/utils';
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { services } from '../../../store/services';
import {
  useCreationFlowCompletion,
  useOnRenewCompleteFlow,
  useReattachingFlowCompletion,
} from '../completion/use-flow-completion';

/** Tells a page of a bank or a broker how to leave, and what follows when all is done. */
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
  const { syntheticGoBack } = useNavigation();
  const complete = useCompletion();
  const fail = useFlowFailure();
  const noteCompletion = useLookAfterLeaving();

  const onFlowComplete = async () => {
    noteCompletion();
    if (flow !== ConnectionFlow.RENEW) ConnectivityTracker.finished(slug, FeatureType.OPENBANKING);
    try {
      await complete();
    } catch (error) {
      fail(flow, error);
      // The page has nothing left to show.
      syntheticGoBack();
    }
  };
  return (
    <OpenbankingContextProvider value={{ goBack: () => syntheticGoBack(), onFlowComplete }}>
      {children}
    </OpenbankingContextProvider>
  );
};

/** At once, and when even a slow broker has let somebody in. */
const LOOKS = [0, 5000];

/**
 * Whoever leaves the page right after its last step has a connection of which nobody here has heard.
 * Gives what says that it has come to its end.
 */
const useLookAfterLeaving = () => {
  const queryClient = useQueryClient();
  const isComplete = useRef(false);
  useEffect(() => {
    const look = () => {
      if (services.store.getState().auth.token) lookForConnected(queryClient);
    };
    return () => {
      if (!isComplete.current) for (const time of LOOKS) setTimeout(look, time);
    };
  }, [queryClient]);
  return () => {
    isComplete.current = true;
  };
};

const useCompletion = () => {
  const { connectionId, flow, isOnboarding, portfolioUUID } = usePortfolioImportContext();
  const create = useCreationFlowCompletion({ isOnboarding });
  const reattach = useReattachingFlowCompletion({ portfolioUUID });
  const renew = useOnRenewCompleteFlow({ connectionId, portfolioUUID });
  return async () => {
    if (flow === ConnectionFlow.RENEW) await renew();
    else if (flow === ConnectionFlow.CREATE) await create();
    else if (flow === ConnectionFlow.REATTACH && portfolioUUID) await reattach(portfolioUUID);
  };
};
