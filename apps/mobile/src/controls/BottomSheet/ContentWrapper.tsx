import { IS_WEB } from '@korvane/platform';
import { browserStyle, createDynamicStyles } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SheetScrollView } from './sheet-list';

type Props = {
  children: ReactNode;
  /** The content is a list of options. */
  isMenu: boolean;
  /** The content contains something that scrolls, such as a list. */
  hasList: boolean;
  classes?: { content?: StyleProp<ViewStyle> };
};

/** Keeps the last line above the home indicator at the bottom of a phone's screen. */
export const SHEET_PADDING_BOTTOM = 48;

/** Lets long content scroll in browsers. */
const SCROLLING = browserStyle({ overflow: 'auto' });

const WHOLE = { flexGrow: 0, flexShrink: 0 };

/** Sheets without a list fit into every higher window of a phone. */
const LOW_WINDOW = 500;

/** The area under the header of a sheet. */
export const ContentWrapper = ({ children, classes, isMenu, hasList }: Props) => {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  // Stays the same while the sheet is open, because the content would lose its state.
  const [isLow] = useState(!IS_WEB && height < LOW_WINDOW);
  // A scrolling view has no height of its own, but the sheet is as high as its content.
  const [contentHeight, setContentHeight] = useState(0);
  const role = isMenu ? 'menu' : undefined;
  if (isLow && !hasList) {
    return (
      <SheetScrollView
        // Version 5.2.14 of the library takes only the first two styles of a list.
        contentContainerStyle={StyleSheet.flatten([styles.content, classes?.content, WHOLE])}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={(_, size) => setContentHeight(size)}
        role={role}
        style={{ height: contentHeight }}
      >
        {children}
      </SheetScrollView>
    );
  }
  return (
    <View role={role} style={[styles.content, IS_WEB && SCROLLING, classes?.content]}>
      {children}
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  content: {
    flexGrow: 1,
    flexShrink: 1,
    paddingTop: 24,
    paddingHorizontal: 16,
    paddingBottom: SHEET_PADDING_BOTTOM,
    backgroundColor: palette.bottomSheetBackground,
  },
}));
