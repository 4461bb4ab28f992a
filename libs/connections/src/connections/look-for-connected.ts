import { GET_DASHBOARDS } from '@korvane/portfolio';
import { askUntilAnswered, type QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';

const FURTHER_TRIES = 5;

/**
 * Shows a connection that nobody here has heard of: its portfolio is among the others. Whoever doesn't
 * see it there connects the same account again.
 */
export const lookForConnected = (queryClient: QueryClient) => {
  const ask = () => queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  askUntilAnswered(ask, { isWanted: () => true, limit: FURTHER_TRIES }).catch(Logger.error);
};
