import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { ColorScheme } from './color-scheme';
import { DARK_UI_KIT_PALETTE, LIGHT_UI_KIT_PALETTE, type UiKitPalette } from './palettes';

/**
 * What the application adds to the theme of a scheme: pictures, flags, and more colours and
 * gradients. It declares them by merging with this interface.
 */
export interface AppTheme {
  isDark: boolean;
}

type Added<Field extends string> = AppTheme extends Record<Field, infer Entries> ? Entries : object;

export type Theme = Omit<AppTheme, 'palette' | 'gradients' | 'colorScheme'> & {
  palette: UiKitPalette & Added<'palette'>;
  gradients: Added<'gradients'>;
  colorScheme: ColorScheme;
};

type Themes = Partial<Record<ColorScheme, AppTheme>>;

type Props = {
  activeColorScheme: ColorScheme;
  themes: Themes;
  children: ReactNode;
};

/**
 * Sets the theme of its children: the kit's theme for the scheme, overridden by the application's.
 */
export const ThemeProvider = ({ activeColorScheme, themes, children }: Props) => {
  // Memoised, because styles are cached by theme object.
  const built = useMemo(
    () => ({
      light: getOverriddenTheme(ColorScheme.LIGHT, themes, LIGHT_UI_KIT_PALETTE),
      dark: getOverriddenTheme(ColorScheme.DARK, themes, DARK_UI_KIT_PALETTE),
    }),
    [themes],
  );
  return <ThemeContext value={built[activeColorScheme]}>{children}</ThemeContext>;
};

export const useTheme = () => useContext(ThemeContext);

const getOverriddenTheme = (colorScheme: ColorScheme, themes: Themes, palette: UiKitPalette) => {
  const theme: { palette?: object; gradients?: object } = { ...themes[colorScheme] };
  return {
    ...theme,
    palette: { ...palette, ...theme.palette },
    gradients: { ...theme.gradients },
    colorScheme,
  } as Theme;
};

// The default outside of any provider: the kit's light theme, without the application's.
const ThemeContext = createContext(getOverriddenTheme(ColorScheme.LIGHT, {}, LIGHT_UI_KIT_PALETTE));
