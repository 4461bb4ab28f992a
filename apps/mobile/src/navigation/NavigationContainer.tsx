import { useTheme } from '@korvane/ui-kit';
import {
  NavigationContainer as Container,
  DefaultTheme,
  type InitialState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { followNavigation, getKeptPlace } from './browser';
import { returnFocus } from './return-focus';
import { navigationRef } from './service';

type Props = {
  children: ReactNode;
  initialState?: InitialState;
  /** Another screen is shown. */
  onScreenChange?: () => void;
};

const documentTitle = { formatter: () => 'Korvane' };

/** Holds every navigator; once it is ready, `navigationRef` leads to it. */
export const NavigationContainer = ({
  children,
  initialState = getKeptPlace(),
  onScreenChange,
}: Props) => {
  const container = useNavigationContainerRef();
  const { isDark, navigation } = useTheme();

  return (
    <Container
      ref={container}
      documentTitle={documentTitle}
      initialState={initialState}
      onReady={() => {
        navigationRef.current = container.current;
        followNavigation();
      }}
      onStateChange={() => {
        followNavigation();
        returnFocus();
        onScreenChange?.();
      }}
      theme={{ fonts: DefaultTheme.fonts, dark: isDark, colors: navigation }}
    >
      {children}
    </Container>
  );
};
