import { NetworkStatus, ObservableQuery } from '@apollo/client';

interface Internals {
  /** Returns the status of the newest request under way, or else the given one. */
  calculateNetworkStatus(status: NetworkStatus): NetworkStatus;
}

/**
 * If a page arrives while the list shows a change that the API hasn't confirmed yet, Apollo Client
 * 4.3 repeats the status from before the page. The list would be loading for ever, and request no
 * more pages. Remove this once the test of `useQuery` for such a page succeeds without it.
 */
export const endLoadingOfPages = () => {
  const query = ObservableQuery.prototype as unknown as Internals;
  const { calculateNetworkStatus } = query;
  query.calculateNetworkStatus = function (status) {
    const isPage = status === NetworkStatus.fetchMore;
    return calculateNetworkStatus.call(this, isPage ? NetworkStatus.ready : status);
  };
};
