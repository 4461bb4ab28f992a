import { useDashboardConnection, useIsConnectionSyncing } from '@korvane/portfolio';
import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import { PortfolioContent, type PortfolioProps } from './PortfolioContent';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { usePortfolioRefetch } from './use-portfolio-refetch';
import { PortfolioState, usePortfolioState } from './use-portfolio-state';

const SyncingPortfolio = makeLazyComponent(
  async () => (await import('../connection/SyncingPortfolio')).SyncingPortfolio,
);

/** The page of one portfolio or of the aggregated one. It catches the errors of its contents. */
export const Portfolio = ({
  uuid,
  active = true,
  subscribe,
  shared = false,
  header = null,
  SkeletonComponent = PortfolioSkeleton,
}: PortfolioProps) => {
  const state = usePortfolioState(uuid);
  const { forceRefetch } = usePortfolioRefetch(uuid, state);
  const connection = useDashboardConnection(uuid);
  const isSyncing = useIsConnectionSyncing(connection, uuid);
  // After the first import, a failed request is shown as an error.
  const isFailed = state === PortfolioState.ERROR && connection?.is_ready;
  return (
    <ErrorBoundary extraParams={{ uuid }} onReload={forceRefetch} screen_name="Portfolio">
      {connection && isSyncing && !isFailed ? (
        <SyncingPortfolio connection={connection} uuid={uuid} />
      ) : (
        <PortfolioContent
          active={active}
          header={header}
          portfolioState={state}
          refetch={forceRefetch}
          SkeletonComponent={SkeletonComponent}
          shared={shared}
          subscribe={subscribe}
          uuid={uuid}
        />
      )}
    </ErrorBoundary>
  );
};
