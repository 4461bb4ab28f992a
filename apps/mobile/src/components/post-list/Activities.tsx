import type { ActivityFragment } from '@korvane/activities';
import type { ComponentProps } from 'react';
import { PagedList } from '../PagedList';
import { PostDivider } from './PostDivider';
import { type ActivityListOptions, useSetupActivities } from './use-setup-activities';

type ListProps = ComponentProps<typeof PagedList<ActivityFragment>>;
type Props = Omit<ListProps, keyof ActivityListOptions> & ActivityListOptions;

const activityKeyExtractor = ({ code, id }: ActivityFragment, index: number) =>
  code || String(id ?? index);

/** A list of posts. */
export const Activities = ({
  data,
  loading,
  isFetchMore = false,
  ListEmptyComponent,
  onViewableItemsChanged,
  onRetry,
  ...props
}: Props) => {
  const settings = useSetupActivities({
    data,
    loading,
    isFetchMore,
    ListEmptyComponent,
    onViewableItemsChanged,
    onRetry,
  });
  return (
    <PagedList
      ItemSeparatorComponent={PostDivider}
      keyExtractor={activityKeyExtractor}
      {...props}
      {...settings}
      // Posts are high, so a few fill the screen, and small batches keep the list responsive.
      initialNumToRender={3}
      maxToRenderPerBatch={3}
    />
  );
};
