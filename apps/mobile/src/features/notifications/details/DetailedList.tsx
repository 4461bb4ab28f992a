/*
 * Connects the state of a paged query to the list of notifications. A missing notification or a
 * failure replaces the whole list. `isGone` is checked first, so a notification that no longer
 * exists offers no retry.
 */
import type { ComponentProps } from 'react';
import { LoadFailed } from '../../../components/LoadFailed';
import { NotFoundScreen } from '../../../components/NotFoundScreen';
import { useRefresh } from '../../../hooks/use-refresh';
import { Notifications } from '../Notifications';

/**
 * Both omitted props are derived from `pages`, so a caller can't contradict the query.
 */
type Props = Omit<ComponentProps<typeof Notifications>, 'isLoading' | 'onRefresh'> & {
  /** The events as the API returns them, page by page. */
  pages: {
    fetchMore: () => Promise<void>;
    hasFailed: boolean;
    initialLoading: boolean;
    isGone: boolean;
    refetch: () => Promise<{ data?: unknown }>;
    retryPage?: () => Promise<void>;
  };
};

/** The events of one notification. */
export const DetailedList = ({ pages, ...list }: Props) => {
  const { fetchMore, hasFailed, initialLoading, isGone, refetch, retryPage } = pages;
  // Only pulling the list goes through useRefresh; a retry after a failure calls `refetch`
  // directly.
  const [isRefreshing, refresh] = useRefresh(() => refetch());
  if (isGone) return <NotFoundScreen />;
  if (hasFailed) return <LoadFailed onRetry={refetch} />;
  return (
    <Notifications
      {...list}
      isLoading={initialLoading}
      onEndReached={fetchMore}
      onRefresh={refresh}
      onRetryPage={retryPage}
      refreshing={isRefreshing}
    />
  );
};
