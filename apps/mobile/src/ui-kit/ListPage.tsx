import { IS_WEB } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

/**
 * Holds a list and what stays in place beside it, such as a chart. In a low window both scroll as one
 * page, so that the list always has room for some rows. Phones are held upright.
 */
export const ListPage = ({ children }: { children: ReactNode }) =>
  IS_WEB ? (
    <View style={[styles.page, SCROLLING]}>
      <View style={styles.content}>{children}</View>
    </View>
  ) : (
    children
  );

const SCROLLING = { overflowY: 'auto', scrollbarWidth: 'none' } as unknown as ViewStyle;

const styles = RStyleSheet.create({
  page: { flex: 1 },
  // At least so high, and as high as the page where that has more.
  content: { flexBasis: 500, flexGrow: 1, flexShrink: 0 },
});
