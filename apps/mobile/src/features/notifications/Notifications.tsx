/*
 * Draws notification rows in a paged list, or a skeleton while the first page loads. Raw records
 * pass through getNotificationProps just before their row is drawn, so callers needn't prepare
 * them. Props from the caller can replace the divider and the empty text, but not the key and row
 * functions, which are set after the spread.
 */
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PagedList } from '../../components/PagedList';
import { Notification } from './Notification';
import { NotificationsSkeleton } from './NotificationsSkeleton';
import { getNotificationProps, type NotificationItem } from './notification-item';

type Props = Omit<
  ComponentProps<typeof PagedList<NotificationItem>>,
  'keyExtractor' | 'renderItem'
> & {
  /** Whether the first page is loading. */
  isLoading?: boolean;
  /** Whether the rows are the events of one notification. */
  isDetailed?: boolean;
};

/**
 * The empty text needs `data`, even if it is an empty array.
 */
export const Notifications = ({ isLoading, isDetailed, ...list }: Props) =>
  isLoading ? (
    <NotificationsSkeleton />
  ) : (
    <PagedList
      ItemSeparatorComponent={ItemDivider}
      ListEmptyComponent={list.data ? NothingNew : undefined}
      {...list}
      keyExtractor={getKey}
      renderItem={({ item }) => (
        <Notification isDetailed={isDetailed} item={getNotificationProps(item)} />
      )}
    />
  );

/**
 * A row without `key` uses its `id`, and one without both uses its index.
 */
const getKey = ({ id, key = id }: NotificationItem, index: number) => String(key ?? index);

const ItemDivider = () => <View style={styles.divider} />;

const NothingNew = () => {
  const { t } = useTranslation();
  return <Typography align="center">{t('notifications:empty')}</Typography>;
};

const styles = RStyleSheet.create({ divider: { height: 10 } });
