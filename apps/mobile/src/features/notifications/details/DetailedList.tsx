import type { ComponentProps } from 'react';
import { SearchFailed } from '../../../components/search/NoSearchResults';
import { useRefresh } from '../../../hooks/use-refresh';
import { useRetryWhenOnline } from '../../../hooks/use-retry-when-online';
import { Notifications } from '../Notifications';

type Props = Omit<ComponentProps<typeof Notifications>, 'isLoading' | 'onRefresh'> & {
  /** What the API knows of them, page by page. */
  pages: {
    fetchMore: () => Promise<void>;
    hasFailed: boolean;
    initialLoading: boolean;
    refetch: () => Promise<{ data?: unknown }>;
  };
};

/** The events of one notice. */
export const DetailedList = ({ pages, ...list }: Props) => {
  const { fetchMore, hasFailed, initialLoading, refetch } = pages;
  const [isRefreshing, refresh] = useRefresh(() => refetch());
  useRetryWhenOnline(refetch, hasFailed);
  if (hasFailed) return <SearchFailed onRetry={refetch} />;
  return (
    <Notifications
      {...list}
      isLoading={initialLoading}
      onEndReached={fetchMore}
      onRefresh={refresh}
      refreshing={isRefreshing}
    />
  );
};
