import { useWatchlist, type WatchlistItem } from '@korvane/markets';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefresh } from '../../hooks/use-refresh';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { useCurrency } from '../../store/selectors/settings';
import { Watchlist } from './watchlist/Watchlist';

/** The person's own watchlist, which can be put into another order. */
export const WatchlistTab = ({ editing }: { editing: boolean }) => {
  const { watchlist, error, initialLoading, refetch, deleteItem, reorderItem } = useWatchlist({
    currency: useCurrency(),
    extended: true,
    notifications: true,
  });
  const [refreshing, refresh] = useRefresh(refetch);
  useRefetchFromBackground(refetch);

  return (
    <Watchlist
      edit={editing}
      failed={Boolean(error)}
      list={watchlist.filter(hasInstrument)}
      loading={initialLoading}
      onDelete={({ isin }) => {
        runListLinearLayoutAnimation();
        deleteItem({ isin });
      }}
      onDragEnd={({ data, to }) => {
        const moved = data[to];
        if (moved) reorderItem({ isin: moved.isin, order: to });
      }}
      onRefresh={refresh}
      refreshing={refreshing}
    />
  );
};

const hasInstrument = (item: object): item is WatchlistItem => 'instrument' in item;
