import {
  ConnectivityTracker,
  OpenbankingContextProvider,
  useFlowFailure,
  usePortfolioImportContext,
} from '@korvane/connections';
import { ConnectionFlow, FeatureType } from '@korvane/gql';
import { getDisplayName } from '@korvane/utils';
import type { ComponentType, ReactNode } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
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

  const onFlowComplete = async () => {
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
