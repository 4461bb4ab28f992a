import { createDynamicStyles, px2dp } from '@korvane/ui-kit';
import { TabBar } from './TabBar';
import type { TabBarProps, TabRoute } from './tabs';

/**
 * The space before every tab, and after the last.
 * @public
 */
export const SEPARATOR_SIZE = px2dp(16);

/** A tab bar whose line is exactly as wide as the text above it. */
export const TextWidthTabBar = <Route extends TabRoute>({
  style,
  tabStyle,
  indicatorStyle,
  ...props
}: TabBarProps<Route>) => {
  const styles = useStyles();
  return (
    <TabBar
      {...props}
      contentContainerStyle={styles.row}
      indicatorStyle={[styles.indicator, indicatorStyle]}
      scrollEnabled={props.navigationState.routes.length > 1}
      style={[styles.bar, style]}
      tabStyle={[styles.tab, tabStyle]}
    />
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  bar: { width: '100%', backgroundColor: palette.backgroundBody },
  // The line lies over this border.
  row: { paddingRight: 16, borderBottomWidth: 1, borderColor: palette.switcherBorder },
  tab: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginLeft: 16, paddingHorizontal: 0 },
  indicator: { bottom: -1, height: 1, backgroundColor: palette.switcherActive },
}));
