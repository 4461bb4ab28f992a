import { network } from '@korvane/platform';
import { GET_DASHBOARDS } from '@korvane/portfolio';
import { askUntilAnswered, lookUp, type QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';

const FURTHER_TRIES = 5;

/**
 * Reloads the list of portfolios, because the server may have created or deleted a connection
 * without an answer. If its portfolio were missing, users would connect the same account again.
 */
export const lookForConnected = (queryClient: QueryClient) => {
  const ask = () => queryClient.query(GET_DASHBOARDS, lookUp());
  askUntilAnswered(ask, { isWanted: () => true, limit: FURTHER_TRIES }).catch((error) => {
    // An offline device is no error to report.
    if (network.isOnline()) Logger.error(error);
  });
};
