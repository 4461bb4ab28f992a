import { createContext, type ReactNode, useContext } from 'react';
import { DARK_PALETTE, LIGHT_PALETTE, type Palette } from './palettes';

export type ColorScheme = 'light' | 'dark';
export type Theme = { isDark: boolean; palette: Palette };

const THEMES: Record<ColorScheme, Theme> = {
  light: { isDark: false, palette: LIGHT_PALETTE },
  dark: { isDark: true, palette: DARK_PALETTE },
};

const ThemeContext = createContext(THEMES.light);

type Props = { activeColorScheme: ColorScheme; children: ReactNode };

export const ThemeProvider = ({ activeColorScheme, children }: Props) => (
  <ThemeContext value={THEMES[activeColorScheme]}>{children}</ThemeContext>
);

export const useTheme = () => useContext(ThemeContext);
