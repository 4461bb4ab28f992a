import type { ActivityFragment } from '@korvane/activities';
import type { FlatListProps } from 'react-native';
import { LoadFailed } from '../LoadFailed';
import { useActivityIndicator } from '../use-activity-indicator';
import { ActivitiesSkeleton } from './ActivitiesSkeleton';
import {
  useIsActivitiesVisited,
  useViewabilityConfig,
  type ViewedActivities,
} from './use-visited-activities';

/** The next page is loaded when the rest of the list is only this many screens high. */
const SCREENS_AHEAD = 2;

export type ActivityListOptions = {
  /** Undefined until the first answer. */
  data: readonly ActivityFragment[] | null | undefined;
  loading?: boolean;
  /** Whether the next page is loading. */
  isFetchMore?: boolean;
  /** Shown if the list is empty. */
  ListEmptyComponent?: FlatListProps<ActivityFragment>['ListEmptyComponent'];
  /** Called when the visible posts change. */
  onViewableItemsChanged?: (info: ViewedActivities) => void;
  /** Set if the posts couldn't be loaded. */
  onRetry?: () => void;
};

/** Props that all lists of posts share. They override the list's own props. */
export const useSetupActivities = ({
  data,
  loading,
  isFetchMore,
  ListEmptyComponent,
  onViewableItemsChanged,
  onRetry,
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
    ListFooterComponent: indicator ?? undefined,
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
