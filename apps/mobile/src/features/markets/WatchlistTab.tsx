import { useWatchlist, type WatchlistItem } from '@korvane/markets';
import { useTranslation } from '@korvane/translations';
import { useIsFocused } from '@react-navigation/native';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { useCurrency } from '../../store/selectors/settings';
import { useRenewedList } from './use-renewed-list';
import { Watchlist } from './watchlist/Watchlist';

/** The user's own watchlist, whose rows can be moved and removed. */
export const WatchlistTab = ({ editing }: { editing: boolean }) => {
  // The query's rows go down to the list, and deletions and moves come back up as calls that name
  // the item by its ISIN.
  const { t } = useTranslation();
  const { watchlist, error, initialLoading, refetch, deleteItem, reorderItem } = useWatchlist({
    currency: useCurrency(),
    extended: true,
    notifications: true,
  });
  const renewal = useRenewedList(refetch);
  useRefetchWhenReopened(useIsFocused(), refetch);

  return (
    <Watchlist
      {...renewal}
      edit={editing}
      emptyText={t('tools:markets_empty_watchlist')}
      failed={Boolean(error)}
      list={watchlist.filter(hasInstrument)}
      loading={initialLoading}
      onDelete={({ isin }) => {
        // Called before the deletion, because a layout animation applies to the next change of the
        // layout.
        runListLinearLayoutAnimation();
        deleteItem({ isin });
      }}
      onDragEnd={({ data, to }) => {
        // `data` is already in the new order. If A is dragged to the end of A, B, C, it is B, C, A
        // with `to` 2, so A is sent with order 2.
        const moved = data[to];
        if (moved) reorderItem({ isin: moved.isin, order: to });
      }}
    />
  );
};

/**
 * Drops items without an `instrument` key, whose fields the rows need.
 */
const hasInstrument = (item: object): item is WatchlistItem => 'instrument' in item;
