/*
 * Shows one instrument of the watchlist either as a row to open or as a row to edit. Outside
 * editing, a press leads to the details of the instrument, found by its symbol. While editing, the
 * row gets a delete button and a drag handle, and both only call back to the list, so nothing here
 * changes the list itself.
 */
import type { WatchlistItem as Item } from '@korvane/markets';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable } from '@korvane/ui-kit';
import { memo } from 'react';
import { View } from 'react-native';
import { useInstrument } from '../../../components/Instrument/use-instrument';
import { DragHandle } from '../../../controls/DraggableList/DragHandle';
import { MinusCircled } from '../../../controls/MinusCircled';
import { SHADOWS } from '../../../controls/page-layout';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { triggerHapticEffect } from '../../../store/haptic';
import { TEST_IDS } from '../../../test-ids';
import { WatchlistItem } from './WatchlistItem';

type Props = {
  item: Item;
  edit: boolean;
  /**
   * Passed on as `subscribe` outside editing. The editing row never receives it.
   */
  isVisible: boolean;
  /**
   * Receives the whole list item, not just its instrument. Without it, a press on the delete
   * button does nothing.
   */
  handleDelete?: (item: Item) => void;
  /** Starts dragging the row. */
  drag?: () => void;
  /** Whether the row is being dragged. */
  isActive?: boolean;
};

/** A row that opens its instrument, or can be moved and removed while editing. */
export const WatchlistItemWrapper = memo(({ item, edit, isVisible, ...actions }: Props) => {
  const { navigate } = useNavigation();
  const { instrument } = item;
  // The editing row is a component of its own, so its hooks run only while editing and `edit` can
  // change without breaking the order of hooks here.
  if (edit) return <EditableItem item={item} {...actions} />;
  return (
    <WatchlistItem
      {...instrument}
      onPress={() =>
        navigate(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol: instrument.symbol })
      }
      subscribe={isVisible}
    />
  );
});

const EditableItem = ({
  item,
  handleDelete,
  drag,
  isActive = false,
}: Omit<Props, 'edit' | 'isVisible'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { name } = useInstrument(item.instrument);
  return (
    <View style={[styles.row, isActive && styles.carried]}>
      {isActive ? (
        <View style={styles.placeholder} />
      ) : (
        <Touchable
          accessibilityLabel={`${t('shared:delete')}: ${name}`}
          accessibilityRole="button"
          activeOpacity={1}
          hitSlop={12}
          onPress={() => handleDelete?.(item)}
          style={styles.delete}
          testID={TEST_IDS.WATCHLIST.DELETE_WATCHLIST_ICON}
        >
          <MinusCircled />
        </Touchable>
      )}
      <View style={styles.content}>
        <DragHandle
          drag={() => {
            // The haptic effect confirms the grip before the drag begins, and occurs even if no
            // `drag` was given.
            triggerHapticEffect();
            drag?.();
          }}
          label={name}
        >
          <WatchlistItem {...item.instrument} edit />
        </DragHandle>
      </View>
    </View>
  );
};

/**
 * The placeholder's 40 include the button's margin of 16, which leaves 24 for the button. Change
 * these sizes together, or the content will jump sideways when a drag starts.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  carried: { ...SHADOWS.HIGH, backgroundColor: palette.backgroundBody, opacity: 0.4 },
  delete: { marginLeft: 16, borderRadius: 12 },
  // As wide as the delete button with its margin.
  placeholder: { width: 40 },
  content: { flex: 1 },
}));
