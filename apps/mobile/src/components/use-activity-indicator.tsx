import type { ComponentProps } from 'react';
import { ActivityIndicator } from './ActivityIndicator';

type Options = {
  loading?: boolean;
  props?: Partial<ComponentProps<typeof ActivityIndicator>>;
  /** Whether the indicator takes up no space while nothing is loading. */
  withDestroy?: boolean;
};

/** Footer of a list that loads more rows. An element, so that its animation isn't restarted. */
export const useActivityIndicator = ({ loading = false, props, withDestroy }: Options = {}) => [
  withDestroy && !loading ? null : <ActivityIndicator key="footer" {...props} active={loading} />,
];
