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
import { Cell } from './Cell';
import { DragArea } from './DragArea';
import type { Finger } from './finger';
import { RowContext } from './row-context';
import { useDragging } from './use-dragging';
import { useEdgeScroll, useScroll } from './use-edge-scroll';

export type DraggableRow<Item> = {
  item: Item;
  /** Takes the row; to be called while it is pressed. */
  drag: () => void;
  /** The row is being carried. */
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
  /** Hands over the items in their new order; `data` are to follow at once. */
  onDragEnd: (end: { data: Item[]; from: number; to: number }) => void;
};

/**
 * A list whose rows can be put into another order. Rows may have different heights; space between
 * them belongs inside. A `DragHandle` in each serves everybody; whatever else calls `drag` serves
 * fingers and mice.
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
    onScrolled: dragging.carry,
  });

  // Rows keep what they are given, so that only those are drawn anew that have changed.
  const actionsRef = useRef<Actions>(dragging);
  useLayoutEffect(() => {
    actionsRef.current = dragging;
  });

  const heldItem = held && data[keys.indexOf(held.key)];
  return (
    <DragArea
      finger={finger}
      frameRef={dragging.frameRef}
      onMove={dragging.carry}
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
        <Carried finger={finger} top={held.top}>
          {renderItem({ item: heldItem, drag: doNothing, isActive: true })}
        </Carried>
      )}
    </DragArea>
  );
};

/** Those that came meanwhile stand at the end, and those that went are left out. */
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
  /** A row that is carried is seen there, and leaves its place empty. */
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

type CarriedProps = { finger: Finger; top: number; children: ReactElement };

const Carried = ({ finger, top, children }: CarriedProps) => {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: finger.shift.get() }] }));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.carried, { top }, moved]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // The list takes the room that is left, and no more than its rows need.
  frame: { flexShrink: 1 },
  taken: { opacity: 0 },
  carried: { position: 'absolute', left: 0, right: 0 },
});
