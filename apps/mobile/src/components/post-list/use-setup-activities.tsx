import type { ActivityFragment } from '@korvane/activities';
import type { FlatListProps } from 'react-native';
import { LoadFailed, NextPageFailed } from '../LoadFailed';
import { useActivityIndicator } from '../use-activity-indicator';
import { ActivitiesSkeleton } from './ActivitiesSkeleton';
import {
  useIsActivitiesVisited,
  useViewabilityConfig,
  type ViewedActivities,
} from './use-visited-activities';

/** So many heights of the list are left when the next page is asked for. */
const SCREENS_AHEAD = 2;

export type ActivityListOptions = {
  /** Missing until there is an answer. */
  data: readonly ActivityFragment[] | null | undefined;
  loading?: boolean;
  /** The next page is on its way. */
  isFetchMore?: boolean;
  /** For a list that has nothing to show. */
  ListEmptyComponent?: FlatListProps<ActivityFragment>['ListEmptyComponent'];
  /** Hears what is in view whenever that changes. */
  onViewableItemsChanged?: (info: ViewedActivities) => void;
  /** Given when the posts could not be loaded. */
  onRetry?: () => void;
  /** Given when the next page could not be loaded. */
  onRetryPage?: () => void;
};

/** What every list of posts has in common; its result goes over the list's own properties. */
export const useSetupActivities = ({
  data,
  loading,
  isFetchMore,
  ListEmptyComponent,
  onViewableItemsChanged,
  onRetry,
  onRetryPage,
}: ActivityListOptions) => {
  const [indicator] = useActivityIndicator({ loading: isFetchMore });
  const onViewed = useIsActivitiesVisited({ onViewableItemsChanged });
  return {
    data: data ?? undefined,
    onEndReachedThreshold: SCREENS_AHEAD,
    ListEmptyComponent: onRetry ? (
      <LoadFailed onRetry={onRetry} />
    ) : (
      getActivityListEmptyComponent({ data, loading, ListEmptyComponent })
    ),
    ListFooterComponent: onRetryPage ? (
      <NextPageFailed onRetry={onRetryPage} />
    ) : (
      (indicator ?? undefined)
    ),
    viewabilityConfigCallbackPairs: useViewabilityConfig(onViewed),
  };
};

type EmptyOptions = Pick<ActivityListOptions, 'data' | 'loading' | 'ListEmptyComponent'>;

export const getActivityListEmptyComponent = ({
  data,
  loading,
  ListEmptyComponent,
}: EmptyOptions): ActivityListOptions['ListEmptyComponent'] => {
  if (data === undefined || loading) return <ActivitiesSkeleton />;
  return data?.length ? undefined : ListEmptyComponent;
};
