import { useRetryWhenOnline } from '../hooks/use-retry-when-online';
import { SearchFailed } from './search/NoSearchResults';

/**
 * Shown in place of a list or another part of a screen that could not be loaded. Offers to try
 * again, and does so by itself when the network is back or the user returns.
 */
export const LoadFailed = ({ onRetry }: { onRetry: () => void }) => {
  useRetryWhenOnline(onRetry);
  return <SearchFailed onRetry={onRetry} />;
};
