import { IS_ANDROID } from '@korvane/platform';
import { createDynamicStyles, RStyleSheet } from '@korvane/ui-kit';
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS } from '../test-ids';
import { BackButton } from './BackButton';
import { OwnHeaderContext } from './HeaderPart';

type ContainerProps = {
  children?: ReactNode;
  /** In pixels of the layout (dp). */
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type HeaderProps = {
  left?: ReactNode;
  center?: ReactNode;
  right?: ReactNode;
  style?: Partial<Record<'container' | 'left' | 'center' | 'right', StyleProp<ViewStyle>>>;
};

/** The height that the system's status bar covers at the top. */
export const useJsHeaderPadding = () => {
  const { top } = useSafeAreaInsets();
  // Some versions of Android include the status bar in the inset, others don't.
  return { paddingTop: Math.max(top, (IS_ANDROID && StatusBar.currentHeight) || 0) };
};

/** The row of a header that a screen draws itself, without the navigator. */
export const JsHeaderContainer = ({ children, height, style }: ContainerProps) => {
  const styles = useStyles();
  return (
    <View
      role="banner"
      style={[styles.container, useJsHeaderPadding(), { height }, style]}
      testID={TEST_IDS.SCREEN_HEADER}
    >
      <OwnHeaderContext value={true}>{children}</OwnHeaderContext>
    </View>
  );
};

/** The left and the right side share the free width, so that the centre is in the middle. */
export const JsHeader = ({ left, center, right, style }: HeaderProps) => (
  <JsHeaderContainer style={style?.container}>
    <View style={[slots.left, style?.left]}>{left}</View>
    <View style={style?.center}>{center}</View>
    <View style={[slots.right, style?.right]}>{right}</View>
  </JsHeaderContainer>
);

/** As high as a navigator's own header, so that the back button doesn't move when that appears. */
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
