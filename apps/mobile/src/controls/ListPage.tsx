import { IS_WEB } from '@korvane/platform';
import { browserStyle, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/**
 * Holds a list and fixed content above it, such as a chart. In a low browser window both scroll as
 * one page, so that there is always space for some rows. Phones don't need this, because they are
 * held upright.
 */
export const ListPage = ({ children }: { children: ReactNode }) =>
  IS_WEB ? (
    <View style={[styles.page, SCROLLING]}>
      <View style={styles.content}>{children}</View>
    </View>
  ) : (
    children
  );

const SCROLLING = browserStyle({ overflowY: 'auto', scrollbarWidth: 'none' });

const styles = RStyleSheet.create({
  page: { flex: 1 },
  // At least this high; higher if the page has more space.
  content: { flexBasis: 500, flexGrow: 1, flexShrink: 0 },
});
