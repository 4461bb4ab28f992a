import { type ColorScheme, ThemeProvider } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { THEMES } from './themes';

type Props = { activeColorScheme: ColorScheme; children: ReactNode };

/** Draws its children in the given scheme, whatever was chosen. */
export const ThemeWrapperView = ({ activeColorScheme, children }: Props) => (
  <ThemeProvider activeColorScheme={activeColorScheme} themes={THEMES}>
    {children}
  </ThemeProvider>
);
