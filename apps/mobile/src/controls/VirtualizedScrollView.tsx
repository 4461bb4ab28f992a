import { IS_WEB } from '@korvane/platform';
import { mergeRefs } from '@korvane/utils';
import type { ReactNode, Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type ScrollViewInstance,
  VirtualizedList,
} from 'react-native';

type Props = Partial<FlatListProps<unknown>> & {
  ref?: Ref<FlatList>;
  pageRef?: Ref<FlatList>;
  children?: ReactNode;
};

/**
 * Scrolls its children. Lists among them still only mount their visible rows, because the children
 * are the header of an empty list.
 */
export const VirtualizedScrollView = ({ children, pageRef, ref, ...props }: Props) => (
  <FlatList
    {...props}
    data={NO_ITEMS}
    // An element, because a component created here would be a new one in each render, and text
    // fields inside would lose the focus.
    ListHeaderComponent={<Content>{children}</Content>}
    ref={mergeRefs([correctNestedLists, ref, pageRef])}
    renderItem={renderNothing}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
  />
);

/**
 * react-native-web 0.21 ignores the scroll offset when it measures the position of a list inside
 * another one. Visible rows then stay empty. Measured from the scrolled content, the position is
 * right.
 */
const correctNestedLists = (list: FlatList | null) => {
  const scroller = IS_WEB && (list?.getNativeScrollRef() as ScrollViewInstance | undefined);
  if (scroller) Object.assign(scroller, { getScrollRef: () => scroller.getInnerViewRef() });
};

/**
 * react-native-web 0.21 listens to the wheel for inverted lists, which we don't use. A list inside
 * another one never finds the element to listen to, and searches for it every 50 ms, even after it
 * was unmounted.
 */
if (IS_WEB) Object.assign(VirtualizedList.prototype, { setupWebWheelHandler() {} });

type CellLayout = (event: LayoutChangeEvent, ...cell: unknown[]) => void;

/**
 * The rows of a screen behind another one report a size of 0. react-native-web would store it, and
 * Firefox would then return to a wrong scroll position. So these sizes are ignored.
 */
if (IS_WEB) {
  Object.defineProperty(VirtualizedList.prototype, '_onCellLayout', {
    configurable: true,
    set(measure: CellLayout) {
      const measureVisible: CellLayout = (event, ...cell) => {
        const { height, width } = event.nativeEvent.layout;
        if (height || width) measure(event, ...cell);
      };
      Object.defineProperty(this, '_onCellLayout', { value: measureVisible });
    },
  });
}

const Content = ({ children }: { children: ReactNode }) => children;
const NO_ITEMS: unknown[] = [];
const renderNothing = () => null;
