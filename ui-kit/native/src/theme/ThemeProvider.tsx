import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { ColorScheme } from './color-scheme';
import { DARK_UI_KIT_PALETTE, LIGHT_UI_KIT_PALETTE, type UiKitPalette } from './palettes';

/**
 * What the application adds to the theme of a scheme: its pictures, flags, and more colours and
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

/** Draws its children in a scheme: the kit's theme with the application's laid over it. */
export const ThemeProvider = ({ activeColorScheme, themes, children }: Props) => {
  // Styles are kept by theme object, so each must stay the same for as long as the themes do.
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

// Outside of every provider there is nothing of the application's.
const ThemeContext = createContext(getOverriddenTheme(ColorScheme.LIGHT, {}, LIGHT_UI_KIT_PALETTE));
