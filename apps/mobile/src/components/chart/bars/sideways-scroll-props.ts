import type { ComponentRef, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type SidewaysScrollProps = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'onContentSizeChange'
> & {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  /** Everything is in sight. */
  isLocked: boolean;
  children: ReactNode;
};
