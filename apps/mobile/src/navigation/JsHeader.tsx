import { IS_ANDROID } from '@korvane/platform';
import { createDynamicStyles, RStyleSheet } from '@korvane/ui-kit';
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS } from '../test-ids';
import { BackButton } from './BackButton';

type ContainerProps = {
  children?: ReactNode;
  /** In lengths of the device. */
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type HeaderProps = {
  left?: ReactNode;
  center?: ReactNode;
  right?: ReactNode;
  style?: Partial<Record<'container' | 'left' | 'center' | 'right', StyleProp<ViewStyle>>>;
};

/** What the system's bars cover at the top, in lengths of the device. */
export const useJsHeaderPadding = () => {
  const { top } = useSafeAreaInsets();
  // Where screens reach below Android's status bar, the inset has it already.
  return { paddingTop: Math.max(top, (IS_ANDROID && StatusBar.currentHeight) || 0) };
};

/** The row of a header that a screen draws itself. */
export const JsHeaderContainer = ({ children, height, style }: ContainerProps) => {
  const styles = useStyles();
  return (
    <View
      role="banner"
      style={[styles.container, useJsHeaderPadding(), { height }, style]}
      testID={TEST_IDS.SCREEN_HEADER}
    >
      {children}
    </View>
  );
};

/** Its sides share the free width, so that the centre is in the middle. */
export const JsHeader = ({ left, center, right, style }: HeaderProps) => (
  <JsHeaderContainer style={style?.container}>
    <View style={[slots.left, style?.left]}>{left}</View>
    <View style={style?.center}>{center}</View>
    <View style={[slots.right, style?.right]}>{right}</View>
  </JsHeaderContainer>
);

/** As high as the header that a stack brings with it, so that the way back stays in its place. */
export const JsHeaderPlaceholder = () => {
  const height = getDefaultHeaderHeight(useWindowDimensions(), false, useSafeAreaInsets().top);
  return <JsHeader left={<BackButton />} style={{ container: { height, paddingBottom: 0 } }} />;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 20,
    backgroundColor: palette.backgroundBody,
  },
}));

const slots = RStyleSheet.create({
  left: { flex: 1, minHeight: 24, alignItems: 'flex-start' },
  right: { flex: 1, alignItems: 'flex-end' },
});
