import { ErrorBoundary } from '../../../navigation/ErrorBoundary';
import { PortfolioContent, type PortfolioProps } from './PortfolioContent';
import { usePortfolioRefetch } from './use-portfolio-refetch';
import { usePortfolioState } from './use-portfolio-state';

/** The page of one portfolio, or of all as one. What fails in it stays in it. */
export const Portfolio = ({ uuid, active = true, subscribe }: PortfolioProps) => {
  const state = usePortfolioState(uuid);
  const { forceRefetch } = usePortfolioRefetch(uuid, state);
  return (
    <ErrorBoundary extraParams={{ uuid }} onReload={forceRefetch} screen_name="Portfolio">
      <PortfolioContent
        active={active}
        portfolioState={state}
        refetch={forceRefetch}
        subscribe={subscribe}
        uuid={uuid}
      />
    </ErrorBoundary>
  );
};
