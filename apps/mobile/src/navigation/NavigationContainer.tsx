import { useTheme } from '@korvane/ui-kit';
import {
  NavigationContainer as Container,
  DefaultTheme,
  type InitialState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { announceScreen, stopAnnouncing } from './announce-screen';
import { followNavigation, getScreensBeforeReload } from './browser';
import { navigationRef } from './service';

type Props = {
  children: ReactNode;
  initialState?: InitialState;
  /** Called when the first screen is shown. */
  onReady?: () => void;
  /** Called when another screen may be shown. */
  onScreenChange?: () => void;
};

/** `announceScreen` sets the title of the page. */
const documentTitle = { enabled: false };

/** Contains all navigators. Once it is ready, `navigationRef` refers to it. */
export const NavigationContainer = ({
  children,
  initialState = getScreensBeforeReload(),
  onReady,
  onScreenChange,
}: Props) => {
  const container = useNavigationContainerRef();
  const { isDark, navigation } = useTheme();
  useEffect(() => stopAnnouncing, []);

  return (
    <Container
      ref={container}
      documentTitle={documentTitle}
      initialState={initialState}
      onReady={() => {
        navigationRef.current = container.current;
        followNavigation();
        announceScreen();
        onReady?.();
      }}
      onStateChange={() => {
        followNavigation();
        announceScreen();
        onScreenChange?.();
      }}
      theme={{ fonts: DefaultTheme.fonts, dark: isDark, colors: navigation }}
    >
      {children}
    </Container>
  );
};
