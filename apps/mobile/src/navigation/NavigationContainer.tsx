import { useTheme } from '@korvane/ui-kit';
import {
  NavigationContainer as Container,
  DefaultTheme,
  type InitialState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { announceScreen, stopAnnouncing } from './announce-screen';
import { followNavigation, getKeptPlace } from './browser';
import { navigationRef } from './service';

type Props = {
  children: ReactNode;
  initialState?: InitialState;
  /** The first screen is shown. */
  onReady?: () => void;
  /** Another screen is shown. */
  onScreenChange?: () => void;
};

/** The title of the page is that which the screen shows. */
const documentTitle = { enabled: false };

/** Holds every navigator; once it is ready, `navigationRef` leads to it. */
export const NavigationContainer = ({
  children,
  initialState = getKeptPlace(),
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
