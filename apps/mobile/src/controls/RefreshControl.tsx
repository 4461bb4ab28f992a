/*
 * Gives `PullToRefresh` the theme's colours, which the caller's props can replace, and leaves it
 * out where there is nothing to refresh.
 */
import { useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

type Props = Omit<RefreshControlProps, 'onRefresh'> & {
  onRefresh?: () => void;
  /** The list itself, which Android and browsers draw inside the control. */
  children?: ReactNode;
};

export const RefreshControl = ({ onRefresh, ...props }: Props) => {
  const { palette } = useTheme();
  // The list is passed as a child, so it has to be returned here or it would disappear.
  if (!onRefresh) return props.children;
  return (
    <PullToRefresh
      colors={[palette.progressBackgroundDefault]}
      onRefresh={onRefresh}
      progressBackgroundColor={palette.progressBar}
      tintColor={palette.progressBackgroundDefault}
      {...props}
    />
  );
};

type Options = { refreshing?: boolean; onRefresh?: () => void; horizontal?: boolean | null };

/**
 * A horizontal list gets no control, and a missing `refreshing` counts as false.
 */
export const useRefreshControl = ({ refreshing, onRefresh, horizontal }: Options) =>
  horizontal || !onRefresh ? undefined : (
    <RefreshControl onRefresh={onRefresh} refreshing={Boolean(refreshing)} />
  );
