import { type ColorScheme, useTheme } from '@korvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { ThemeWrapperView } from './ThemeWrapperView';

type Options = {
  colorScheme: ColorScheme;
  /** Also sets the colours of the system's bars. The component must then be part of a screen. */
  includeStatusBar?: boolean;
};

/** Returns the component with a fixed colour scheme. */
export const withForcedTheme =
  <Props extends object>(
    Component: ComponentType<Props>,
    { colorScheme, includeStatusBar = true }: Options,
  ) =>
  (props: Props) => (
    <ThemeWrapperView activeColorScheme={colorScheme}>
      {includeStatusBar && <SystemBars />}
      <Component {...props} />
    </ThemeWrapperView>
  );

const SystemBars = () => {
  const { setOptions } = useNavigation();
  const { statusBar, palette } = useTheme();
  useEffect(() => {
    setOptions({
      statusBarStyle: statusBar,
      statusBarBackgroundColor: palette.backgroundBody,
      navigationBarColor: palette.backgroundBody,
    });
  }, [setOptions, statusBar, palette]);
  return null;
};
