import { createContext, type ReactNode, use, useDeferredValue, useMemo } from 'react';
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
  const Context = use(ScreenThemeContext) ? ScreenThemeContext : ThemeContext;
  return <Context value={built[activeColorScheme]}>{children}</Context>;
};

export const useTheme = () => use(ScreenThemeContext) ?? use(ThemeContext);

type ScreenThemeProps = { isInSight: boolean; children: ReactNode };

/**
 * Passes the theme on to a screen. While the screen isn't in sight, a new theme reaches it later, in
 * a rendering that React interrupts when the user presses something.
 */
export const ScreenTheme = ({ isInSight, children }: ScreenThemeProps) => {
  const theme = useTheme();
  const laterTheme = useDeferredValue(theme);
  return <ScreenThemeContext value={isInSight ? theme : laterTheme}>{children}</ScreenThemeContext>;
};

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

// Screens have a context of their own. If a context changes, React calls each component again that
// reads it, even if a provider in between still has the old value.
const ScreenThemeContext = createContext<Theme | undefined>(undefined);
