import { ColorScheme } from '@korvane/ui-kit';
import { ThemeType } from '../theme/theme-type';
import { useSystemColorScheme } from '../theme/use-system-color-scheme';
import { useSettingsTheme } from './selectors/settings';

/** The color scheme that the user has chosen, or else that of the device. */
export const useActiveColorScheme = (): ColorScheme => {
  const chosen = useSettingsTheme();
  const system = useSystemColorScheme();
  const scheme = chosen === ThemeType.SYSTEM ? system : chosen;
  return scheme === ColorScheme.DARK ? ColorScheme.DARK : ColorScheme.LIGHT;
};
