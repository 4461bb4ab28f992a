import { IS_ANDROID, IS_IOS, IS_WEB } from '@korvane/platform';
import { Font, px2dp } from '@korvane/ui-kit';
import { HeaderTitle } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { BackButton } from './BackButton';

/**
 * Adds the space at both ends of a header that devices have by default. Without a title, it draws
 * no heading, which screen readers would announce.
 */
const WEB_HEADER = {
  headerTitle: (props: ComponentProps<typeof HeaderTitle>) =>
    props.children !== '' && <HeaderTitle {...props} />,
  headerLeftContainerStyle: { minWidth: 'fit-content', paddingLeft: px2dp(16) },
  // A long title is shortened, so that the buttons beside it fit.
  headerTitleContainerStyle: { flexShrink: 1, marginHorizontal: px2dp(8) },
  headerRightContainerStyle: { minWidth: 'fit-content', paddingRight: px2dp(16) },
};

export const NATIVE_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  title: '',
  headerShadowVisible: false,
  headerTitleStyle: { fontFamily: Font.BOLD, fontSize: 15 },
  headerTitleAlign: 'center',
  headerLeft: () => <BackButton />,
  headerBackVisible: false,
  // Since iOS 26, the system draws a capsule of glass behind the buttons of a header.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  headerBackTitle: '',
  headerBackButtonMenuEnabled: false,
  gestureEnabled: IS_IOS,
  fullScreenGestureEnabled: true,
  presentation: 'card',
  animation: IS_ANDROID ? 'slide_from_right' : 'default',
  animationDuration: 300,
  ...(IS_WEB && WEB_HEADER),
};

export const NATIVE_MODAL_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  ...NATIVE_SCREEN_OPTIONS,
  presentation: 'modal',
  animation: IS_ANDROID ? 'fade_from_bottom' : 'default',
};
