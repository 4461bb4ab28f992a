import { useListRow } from '@korvane/ui-kit';
import {
  type ComponentProps,
  memo,
  type ReactElement,
  type RefObject,
  useLayoutEffect,
  useRef,
} from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { FlatList } from '../FlatList';
import { DragArea } from './DragArea';
import type { Finger } from './finger';
import { RowContext } from './row-context';
import { SlidingFrame } from './SlidingFrame';
import { useDragging } from './use-dragging';
import { useEdgeScroll, useScroll } from './use-edge-scroll';

export type DraggableRow<Item> = {
  item: Item;
  /** Starts to drag the row. Call it while the row is pressed. */
  drag: () => void;
  /** The row is being dragged. */
  isActive: boolean;
};

type RenderRow<Item> = (row: DraggableRow<Item>) => ReactElement;

type Props<Item> = Omit<
  ComponentProps<typeof FlatList<Item>>,
  'data' | 'ItemSeparatorComponent' | 'keyExtractor' | 'pageRef' | 'renderItem'
> & {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: RenderRow<Item>;
  /** Called with the items in their new order. The parent must then pass them as `data`. */
  onDragEnd: (end: { data: Item[]; from: number; to: number }) => void;
};

/**
 * A list whose rows can be put into another order. Rows may have different heights; any space
 * between them must be inside the rows. Put a `DragHandle` into each row: it also works with the
 * keyboard and screen readers, while calling `drag` yourself only works with fingers and mice.
 */
export const DraggableList = <Item,>({
  data,
  keyExtractor,
  renderItem,
  onDragEnd,
  onContentSizeChange,
  onLayout,
  onScroll,
  style,
  ...props
}: Props<Item>) => {
  const Cell = useListRow(SlidingFrame);
  const scroll = useScroll<Item>();
  const keys = data.map(keyExtractor);
  const dragging = useDragging({
    keys,
    getScroll: scroll.getOffset,
    reveal: scroll.reveal,
    onDrop(key, order) {
      const items = arrange(data, keys, order);
      const to = items.findIndex((item) => keyExtractor(item) === key);
      onDragEnd({ data: items, from: keys.indexOf(key), to });
    },
  });
  const { finger, held, order } = dragging;
  const isHolding = held !== null && !held.isReleased;
  useEdgeScroll({
    scroll: scroll as ReturnType<typeof useScroll>,
    fingerRef: dragging.fingerRef,
    isHolding,
    onScrolled: dragging.drag,
  });

  // A ref, so that the props of unchanged rows stay the same and only changed rows render again.
  const actionsRef = useRef<Actions>(dragging);
  useLayoutEffect(() => {
    actionsRef.current = dragging;
  });

  const heldItem = held && data[keys.indexOf(held.key)];
  return (
    <DragArea
      finger={finger}
      frameRef={dragging.frameRef}
      onMove={dragging.drag}
      onRelease={dragging.release}
      style={[styles.frame, style]}
    >
      <FlatList
        {...props}
        {...(isHolding && { scrollEnabled: false })}
        CellRendererComponent={Cell}
        data={arrange(data, keys, order)}
        keyExtractor={keyExtractor}
        onContentSizeChange={(width, height) => {
          scroll.setContentHeight(height);
          onContentSizeChange?.(width, height);
        }}
        onLayout={(event) => {
          scroll.setHeight(event.nativeEvent.layout.height);
          onLayout?.(event);
        }}
        onScroll={(event) => {
          scroll.onScroll(event.nativeEvent);
          onScroll?.(event);
        }}
        pageRef={scroll.listRef}
        renderItem={({ item, index }) => (
          <Row
            actionsRef={actionsRef}
            count={keys.length}
            index={index}
            isTaken={held?.key === keyExtractor(item)}
            item={item}
            renderItem={renderItem as RenderRow<unknown>}
            rowKey={keyExtractor(item)}
          />
        )}
        scrollEventThrottle={16}
      />
      {heldItem && (
        <DraggedCopy finger={finger} top={held.top}>
          {renderItem({ item: heldItem, drag: doNothing, isActive: true })}
        </DraggedCopy>
      )}
    </DragArea>
  );
};

/** Sorts the items by `order`. New items come last, removed ones are left out. */
const arrange = <Item,>(
  data: readonly Item[],
  keys: readonly string[],
  order: readonly string[],
) => {
  const items = new Map(keys.map((key, index) => [key, data[index] as Item]));
  return [...new Set([...order, ...keys])].flatMap((key) =>
    items.has(key) ? [items.get(key) as Item] : [],
  );
};

const doNothing = () => {};

type Actions = Pick<ReturnType<typeof useDragging>, 'measure' | 'step' | 'take' | 'takeArrival'>;

type RowProps = {
  actionsRef: RefObject<Actions>;
  count: number;
  index: number;
  /** The row is being dragged: a copy follows the finger, and the row itself is invisible. */
  isTaken: boolean;
  item: unknown;
  renderItem: RenderRow<unknown>;
  rowKey: string;
};

const Row = memo(({ actionsRef, count, index, isTaken, item, renderItem, rowKey }: RowProps) => {
  const ref = useRef<HostInstance>(null);
  const drag = () => actionsRef.current.take(rowKey, ref.current);
  const step = (places: number) => actionsRef.current.step(rowKey, places);
  const takeArrival = () => actionsRef.current.takeArrival(rowKey);
  return (
    <View
      onLayout={({ nativeEvent }) => actionsRef.current.measure(rowKey, nativeEvent.layout.height)}
      ref={ref}
      style={isTaken && styles.taken}
    >
      <RowContext value={{ index, count, step, takeArrival }}>
        <Content drag={drag} isActive={false} item={item} renderItem={renderItem} />
      </RowContext>
    </View>
  );
});

type ContentProps = DraggableRow<unknown> & Pick<RowProps, 'renderItem'>;

const Content = ({ renderItem, ...row }: ContentProps) => renderItem(row);

type DraggedCopyProps = { finger: Finger; top: number; children: ReactElement };

const DraggedCopy = ({ finger, top, children }: DraggedCopyProps) => {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: finger.shift.get() }] }));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.draggedCopy, { top }, moved]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // As high as its rows, but no higher than the space that is left.
  frame: { flexShrink: 1 },
  taken: { opacity: 0 },
  draggedCopy: { position: 'absolute', left: 0, right: 0 },
});
