import type { WatchlistItem } from '@korvane/markets';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { DraggableList, type DraggableRow } from '../../../controls/DraggableList/DraggableList';
import { FlatList } from '../../../controls/FlatList';
import { useRowLayout } from '../../../controls/use-row-layout';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { WATCHLIST_ROW_HEIGHT } from './sizes';
import { WatchlistItemWrapper } from './WatchlistItemWrapper';
import { WatchlistSkeleton } from './WatchlistSkeleton';

type Props = Partial<ComponentProps<typeof DraggableList<WatchlistItem>>> & {
  list?: readonly WatchlistItem[];
  /** Shown instead of rows. */
  emptyText: string;
  onRefresh: () => void;
  loading: boolean;
  /** Whether the last request has failed. */
  failed?: boolean;
  /** Whether rows can be moved and removed. */
  edit?: boolean;
  onDelete?: (item: WatchlistItem) => void;
};

/** A list of instruments. Only visible rows receive live prices. */
export const Watchlist = ({
  list = [],
  emptyText,
  onRefresh,
  loading,
  failed = false,
  edit = false,
  onDelete,
  onDragEnd = () => {},
  ...props
}: Props) => {
  const getItemLayout = useRowLayout(WATCHLIST_ROW_HEIGHT);
  const [viewable, setViewable] = useState<readonly string[]>([]);
  // `FlatList` doesn't allow this handler to change.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { key: string }[] }) =>
        setViewable(viewableItems.map(({ key }) => key)),
  );
  // Editing uses another list component, which starts at the same position.
  const [start, setStart] = useState({ edit, index: 0 });
  if (edit !== start.edit) {
    setStart({
      edit,
      index: Math.max(
        0,
        // A row that was moved may still be listed as visible, so the first visible one in the
        // list's order counts.
        list.findIndex(({ isin }) => viewable.includes(isin)),
      ),
    });
  }

  if (loading) return <WatchlistSkeleton />;
  if (failed && list.length === 0) return <ScreenFailed onRetry={onRefresh} />;

  const settings = {
    ...props,
    ...IN_SMALL_STEPS,
    data: list,
    initialScrollIndex: start.index,
    getItemLayout,
    keyExtractor,
    ListEmptyComponent: (
      <Typography align="center" color="secondary" size="medium" style={styles.nothing}>
        {emptyText}
      </Typography>
    ),
    onRefresh,
    onViewableItemsChanged,
  };
  const renderRow = (row: Partial<DraggableRow<WatchlistItem>> & { item: WatchlistItem }) => (
    <WatchlistItemWrapper
      drag={row.drag}
      edit={edit}
      handleDelete={onDelete}
      isActive={row.isActive}
      isVisible={viewable.includes(row.item.isin)}
      item={row.item}
    />
  );
  return (
    <View style={styles.frame}>
      {edit ? (
        <DraggableList {...settings} onDragEnd={onDragEnd} renderItem={renderRow} />
      ) : (
        <FlatList {...settings} renderItem={({ item }) => renderRow({ item })} />
      )}
    </View>
  );
};

/** Renders a few rows at a time, because charts are slow to render. */
const IN_SMALL_STEPS = { maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16, windowSize: 5 };

const keyExtractor = ({ isin }: WatchlistItem) => isin;

const styles = RStyleSheet.create({
  frame: { flex: 1, marginTop: 8 },
  nothing: { marginTop: 32, paddingHorizontal: 32 },
});
