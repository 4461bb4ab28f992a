import type { WatchlistItem } from '@korvane/markets';
import { RStyleSheet } from '@korvane/ui-kit';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { ScreenFailed } from '../../../navigation/ScreenFailed';
import { DraggableList, type DraggableRow } from '../../../ui-kit/DraggableList/DraggableList';
import { FlatList } from '../../../ui-kit/FlatList';
import { useRowLayout } from '../../../ui-kit/use-row-layout';
import { ROW_HEIGHT } from './sizes';
import { WatchlistItemWrapper } from './WatchlistItemWrapper';
import { WatchlistSkeleton } from './WatchlistSkeleton';

type Props = Partial<ComponentProps<typeof DraggableList<WatchlistItem>>> & {
  list?: readonly WatchlistItem[];
  onRefresh: () => void;
  loading: boolean;
  /** The last question had no answer. */
  failed?: boolean;
  /** Rows can be moved and removed. */
  edit?: boolean;
  onDelete?: (item: WatchlistItem) => void;
};

/** Instruments with their live prices, of which only those are followed that can be seen. */
export const Watchlist = ({
  list = [],
  onRefresh,
  loading,
  failed = false,
  edit = false,
  onDelete,
  onDragEnd = () => {},
  ...props
}: Props) => {
  const getItemLayout = useRowLayout(ROW_HEIGHT);
  const [viewable, setViewable] = useState<readonly string[]>([]);
  // A list takes no other one later.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { key: string }[] }) =>
        setViewable(viewableItems.map(({ key }) => key)),
  );
  // The list for editing is another one, which begins where the first one was.
  const [start, setStart] = useState({ edit, index: 0 });
  if (edit !== start.edit) {
    setStart({
      edit,
      index: Math.max(
        0,
        // Whoever was moved meanwhile still counts as seen, and may stand anywhere.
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

/** Rows with charts are heavy: more at once would keep a finger waiting. */
const IN_SMALL_STEPS = { maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16, windowSize: 5 };

const keyExtractor = ({ isin }: WatchlistItem) => isin;

const styles = RStyleSheet.create({ frame: { flex: 1, marginTop: 8 } });
