import { ColorScheme } from '@korvane/ui-kit';
import { useSettingsTheme } from '../start/store/selectors/settings';
import { ThemeType } from './theme-type';
import { useSystemColorScheme } from './use-system-color-scheme';

/** The scheme that a person chose, or else the device's. */
export const useActiveColorScheme = (): ColorScheme => {
  const chosen = useSettingsTheme();
  const system = useSystemColorScheme();
  const scheme = chosen === ThemeType.SYSTEM ? system : chosen;
  return scheme === ColorScheme.DARK ? ColorScheme.DARK : ColorScheme.LIGHT;
};
