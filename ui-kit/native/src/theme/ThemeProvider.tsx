import {
  createContext,
  type ReactNode,
  startTransition,
  use,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { ColorScheme } from './color-scheme';
import { doInTurn } from './do-in-turn';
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
 * Passes the theme on to a screen. A new theme reaches the screens that aren't in sight later, one
 * after the other, so that the application reacts to touches in between.
 */
export const ScreenTheme = ({ isInSight, children }: ScreenThemeProps) => {
  const theme = useTheme();
  const [shownTheme, setShownTheme] = useState(theme);
  const isOld = shownTheme !== theme;
  if (isOld && isInSight) setShownTheme(theme);
  useEffect(
    () => (isOld ? doInTurn(() => startTransition(() => setShownTheme(theme))) : undefined),
    [isOld, theme],
  );
  return <ScreenThemeContext value={shownTheme}>{children}</ScreenThemeContext>;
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
