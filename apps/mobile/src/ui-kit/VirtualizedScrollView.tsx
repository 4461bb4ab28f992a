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
 * Scrolls its children, among them lists, which here still mount only the rows in sight. The
 * children are the header of an empty list.
 */
export const VirtualizedScrollView = ({ children, pageRef, ref, ...props }: Props) => (
  <FlatList
    {...props}
    data={NO_ITEMS}
    // An element: a component made here would be a new one each time, and inputs lose the focus.
    ListHeaderComponent={<Content>{children}</Content>}
    ref={mergeRefs([correctNestedLists, ref, pageRef])}
    renderItem={renderNothing}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
  />
);

/**
 * react-native-web 0.21 measures how far a list is from the top of the one around it without what
 * has been scrolled, and then leaves rows in sight empty. Measured from the content, it is right.
 */
const correctNestedLists = (list: FlatList | null) => {
  const scroller = IS_WEB && (list?.getNativeScrollRef() as ScrollViewInstance | undefined);
  if (scroller) Object.assign(scroller, { getScrollRef: () => scroller.getInnerViewRef() });
};

/**
 * react-native-web 0.21 listens to the wheel for the sake of lists that stand on their head, which
 * none of ours does. A list within another never finds where to listen, and looks for it every 50 ms,
 * even when it has long gone.
 */
if (IS_WEB) Object.assign(VirtualizedList.prototype, { setupWebWheelHandler() {} });

type CellLayout = (event: LayoutChangeEvent, ...cell: unknown[]) => void;

/**
 * Nor does it know that the rows of a screen behind another one have no size for a while. It would
 * forget how high they are, and Firefox then finds another place on the way back.
 */
if (IS_WEB) {
  Object.defineProperty(VirtualizedList.prototype, '_onCellLayout', {
    configurable: true,
    set(measure: CellLayout) {
      const measureSeen: CellLayout = (event, ...cell) => {
        const { height, width } = event.nativeEvent.layout;
        if (height || width) measure(event, ...cell);
      };
      Object.defineProperty(this, '_onCellLayout', { value: measureSeen });
    },
  });
}

const Content = ({ children }: { children: ReactNode }) => children;
const NO_ITEMS: unknown[] = [];
const renderNothing = () => null;
