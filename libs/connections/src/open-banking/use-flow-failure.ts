import { type ConnectionFlow, FeatureType } from '@korvane/gql';
import { Logger, Toast } from '@korvane/utils';
import { usePortfolioImportContext } from '../context/import-context';
import { useOpenbankingContext } from '../context/openbanking-context';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';

/**
 * Returns a function that ends a failed connection to a bank and returns to the previous screen.
 */
export const useFlowFailure = () => {
  const { slug } = usePortfolioImportContext();
  const { goBack } = useOpenbankingContext();
  return (flow: ConnectionFlow, error: unknown) => {
    ConnectivityTracker.failedByFlow(flow, slug, error, FeatureType.OPENBANKING);
    Logger.error(error);
    Toast.error();
    goBack();
  };
};
