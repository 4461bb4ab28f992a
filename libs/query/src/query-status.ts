import { NetworkStatus } from '@apollo/client';

export const isLoading = (status: NetworkStatus) => status === NetworkStatus.loading;
export const isFetchingMore = (status: NetworkStatus) => status === NetworkStatus.fetchMore;
export const isRefetching = (status: NetworkStatus) => status === NetworkStatus.refetch;
export const isPolling = (status: NetworkStatus) => status === NetworkStatus.poll;
