import { type ConnectionFlow, FeatureType } from '@korvane/gql';
import { Logger, Toast } from '@korvane/utils';
import { usePortfolioImportContext } from '../context/import-context';
import { useOpenbankingContext } from '../context/openbanking-context';
import { ConnectivityTracker } from '../tracker/connectivity-tracker';

/** Ends a connection to a bank that can't be finished, on the screen before. */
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
