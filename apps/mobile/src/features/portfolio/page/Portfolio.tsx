import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { PortfolioContent, type PortfolioProps } from './PortfolioContent';
import { PortfolioSkeleton } from './PortfolioSkeleton';
import { usePortfolioRefetch } from './use-portfolio-refetch';
import { usePortfolioState } from './use-portfolio-state';

/** The page of one portfolio, or of all as one. What fails in it stays in it. */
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
  return (
    <ErrorBoundary extraParams={{ uuid }} onReload={forceRefetch} screen_name="Portfolio">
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
    </ErrorBoundary>
  );
};
