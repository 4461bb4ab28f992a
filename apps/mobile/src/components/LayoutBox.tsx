import { transformRules } from '@korvane/ui-kit';
import type { ComponentRef, ReactNode, Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewStyle &
  Pick<ViewProps, 'onLayout' | 'testID'> & {
    ref?: Ref<ComponentRef<typeof View>>;
    /** Keeps the size but doesn't render the children. */
    isEmpty?: boolean;
    children?: ReactNode;
  };

/** A view with its style as props, in lengths of the design screen. */
export const LayoutBox = ({
  ref,
  isEmpty = false,
  children,
  onLayout,
  testID,
  ...style
}: Props) => (
  <View onLayout={onLayout} ref={ref} style={transformRules(style)} testID={testID}>
    {!isEmpty && children}
  </View>
);
