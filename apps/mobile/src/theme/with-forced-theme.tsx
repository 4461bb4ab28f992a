import { NavigationBar } from '@korvane/platform';
import { type ColorScheme, useTheme } from '@korvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { ThemeWrapperView } from './ThemeWrapperView';

type Options = {
  colorScheme: ColorScheme;
  /** Also sets the style of the system's bars. The component must then be part of a screen. */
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
  const { statusBar } = useTheme();
  const isFocused = useIsFocused();
  useEffect(() => {
    setOptions({ statusBarStyle: statusBar });
  }, [setOptions, statusBar]);
  return isFocused && <NavigationBar style={statusBar} />;
};
