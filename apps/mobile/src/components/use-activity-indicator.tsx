import type { ComponentProps } from 'react';
import { ActivityIndicator } from './ActivityIndicator';

type Options = {
  loading?: boolean;
  props?: Partial<ComponentProps<typeof ActivityIndicator>>;
  /** The end of the list takes no room while nothing loads. */
  withDestroy?: boolean;
};

/** The footer of a list that fetches more rows; an element, so that it goes on turning. */
export const useActivityIndicator = ({ loading = false, props, withDestroy }: Options = {}) => [
  withDestroy && !loading ? null : <ActivityIndicator key="footer" {...props} active={loading} />,
];
