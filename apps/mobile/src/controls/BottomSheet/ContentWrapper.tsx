import { IS_WEB } from '@korvane/platform';
import { browserStyle, createDynamicStyles } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  children: ReactNode;
  /** The content is a list of options. */
  isMenu: boolean;
  classes?: { content?: StyleProp<ViewStyle> };
};

/** Keeps the last line above the home indicator at the bottom of a phone's screen. */
export const SHEET_PADDING_BOTTOM = 48;

/** Lets long content scroll in browsers. On phones, such content brings its own scrolling list. */
const SCROLLING = browserStyle({ overflow: 'auto' });

/** The area under the header of a sheet. */
export const ContentWrapper = ({ children, classes, isMenu }: Props) => {
  const styles = useStyles();
  return (
    <View
      role={isMenu ? 'menu' : undefined}
      style={[styles.content, IS_WEB && SCROLLING, classes?.content]}
    >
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
