import { type ColorScheme, ThemeProvider } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { THEMES } from './themes';

type Props = { activeColorScheme: ColorScheme; children: ReactNode };

/** Shows its children in the given colour scheme, whatever the settings say. */
export const ThemeWrapperView = ({ activeColorScheme, children }: Props) => (
  <ThemeProvider activeColorScheme={activeColorScheme} themes={THEMES}>
    {children}
  </ThemeProvider>
);
