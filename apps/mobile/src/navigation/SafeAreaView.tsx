import { createDynamicStyles } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const EDGES = { top: 'top', bottom: 'bottom' } as const;
type Edge = (typeof EDGES)[keyof typeof EDGES];

export type SafeAreaViewProps = { children?: ReactNode; edges?: readonly Edge[] | null };

/** The area of a screen that the system's bars and notches don't cover on the given sides. */
export const SafeAreaView = ({ children, edges = [EDGES.bottom] }: SafeAreaViewProps) => {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const spaces = {
    paddingTop: edges?.includes(EDGES.top) ? top : 0,
    paddingBottom: edges?.includes(EDGES.bottom) ? bottom : 0,
  };
  return <View style={[styles.page, spaces]}>{children}</View>;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.backgroundBody },
}));
