import type { ComponentRef, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type SidewaysScrollProps = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'onContentSizeChange'
> & {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  /** All content fits, so there is nothing to scroll. */
  isLocked: boolean;
  children: ReactNode;
};
